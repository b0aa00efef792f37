import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { travelPages } from '../src/travel/pages'
import { asked, at, back, button, hold, open, page, shown, story, switches } from './phone'

const openAssistant = async (name = 'AI assistant') => {
  await page.getByRole('navigation').getByRole('button', { name }).click()
  await at(communityPages.assistant)
}
const tab = () => shown(communityPages.assistant)
const ask = async (question: string) => {
  await tab().getByRole('textbox').fill(question)
  await button('Submit').click()
}

story('the assistant greets, finds courses that open in the app, can be stopped and asked again', async () => {
  await openAssistant()
  await tab().getByText('Where would you like to play?').waitFor()
  expect(asked('ASSISTANT')).toMatchObject([{ conversation: '', user: 'vantoro0001', stream: false }])
  const late = hold('ASSISTANT')
  await ask('Something in Sanya?')
  await button('Stop').click()
  await late()
  switches({ ASSISTANT: { status: 502, answer: {}, times: 1 } })
  await ask('What about Sanya on Saturday?')
  await button('Try again').click()
  const links = () => tab().getByRole('link')
  await links().first().click()
  await at(golfPages.courseDetail)
  await back()
  expect(await tab().getByText('These courses have tee times').count()).toBe(1)
  await links().last().click()
  await at(communityPages.articleDetail)
  await back()
  await links().nth(1).click()
  await at(travelPages.golfPackage)
})

story('each language has its own bot', { language: 'zh-Hans' }, async () => {
  await openAssistant('客服')
  await tab().getByText('您想去哪里打球').waitFor()
})

story(
  'an earlier conversation opens again, and its next answer types itself',
  { member: 'Lin', at: communityPages.chatHistory },
  async () => {
    await shown(communityPages.chatHistory).getByRole('button', { name: '小岚' }).click()
    await shown(communityPages.pastChat).getByText('您想去哪里打球').waitFor()
    await shown(communityPages.pastChat).getByRole('textbox').fill('Sanya')
    await button('Submit').click()
    await shown(communityPages.pastChat).getByText('那里有以下球场可以预订').waitFor()
    await back()
    await open(communityPages.chatHistory)
    await shown(communityPages.chatHistory).getByRole('button', { name: 'Sanya Just now' }).click()
    await shown(communityPages.pastChat).getByText('那里有以下球场可以预订').waitFor()
    expect(asked('ASSISTANT')).toMatchObject([{ query: ' ' }, { query: 'Sanya' }])
  },
)
