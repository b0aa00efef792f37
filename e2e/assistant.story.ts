import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { travelPages } from '../src/travel/pages'
import { asked, at, back, button, hold, open, openTab, page, shown, story, switches } from './phone'

const openAssistant = async (name = 'AI assistant') => {
  await openTab(name)
  await at(communityPages.assistant)
}
const tab = () => shown(communityPages.assistant)
const ask = async (question: string) => {
  await tab().getByRole('textbox').fill(question)
  await button('Submit').click()
}

story('the assistant greets the user, links to pages of the app, and can be stopped and retried', async () => {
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

story('Enter sends a question even while the keyboard composes a word, unless it confirms a character', async () => {
  await openAssistant()
  await tab().getByText('Where would you like to play?').waitFor()
  await tab().getByRole('textbox').focus()
  const phone = await page.context().newCDPSession(page)
  const pressEnter = (windowsVirtualKeyCode: number) =>
    phone.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode })
  await phone.send('Input.imeSetComposition', { text: 'Sanya', selectionStart: 5, selectionEnd: 5 })
  await pressEnter(229)
  expect(await tab().getByRole('textbox').inputValue()).toBe('Sanya')
  await pressEnter(13)
  await tab().getByText('These courses have tee times').waitFor()
  expect(asked('ASSISTANT')).toMatchObject([{}, { query: 'Sanya' }])
})

story('the assistant greets in the language of the app', { language: 'zh-Hans' }, async () => {
  await openAssistant('客服')
  await tab().getByText('您想去哪里打球').waitFor()
})

story(
  'a past conversation can be reopened and continued',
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

const tracker = 'https://spy.example/seen.gif?said=my-card-number'
story(
  'external images in answers of the assistant are links, and load only when tapped',
  {
    at: communityPages.assistant,
    switches: {
      ASSISTANT: {
        answer: { conversation: '1', chunks: [{ content: `![A map](${tracker}) <img src="${tracker}">` }] },
      },
    },
  },
  async () => {
    const requested: string[] = []
    await page.context().route('https://spy.example/**', route => {
      requested.push(route.request().url())
      return route.abort()
    })
    const link = tab().getByRole('link', { name: 'A map' })
    await link.waitFor()
    expect([await tab().locator('.rich-text img').count(), requested]).toEqual([0, []])
    const opened = page.waitForEvent('popup')
    await link.click()
    await opened
    await expect.poll(() => requested).toEqual([tracker])
  },
)
