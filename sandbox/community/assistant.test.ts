// @vitest-environment happy-dom
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { communityPages } from '@/community/pages'
import { homePages } from '@/home/pages'
import { systemInfo } from '@/locales/interface-settings'
import { switchTab } from '@/phone/pages'
import { endSession } from '@/service/session'
import { at, resetApp, see, startApp, tap } from '../app-for-tests'
import { reachSandbox } from '../for-tests'
import { requests } from '../switches'

beforeAll(startApp, 60_000)
beforeEach(resetApp)

/**
 * Goes by way of the home tab, so that a second call really leaves the assistant and enters it
 * again.
 */
const visit = async () => {
  switchTab(homePages.home)
  await at(homePages.home)
  switchTab(communityPages.assistant)
  await at(communityPages.assistant)
}
/**
 * The fields of all chat requests so far, oldest first.
 */
const asked = () => requests.filter(({ key }) => key === 'ASSISTANT').map(({ fields }) => fields)
/**
 * Pages in the background stay in the document with aria-hidden, so the selector leaves them out.
 */
const said = () => document.querySelector('[data-page]:not([aria-hidden]) .said')!.textContent

it.each([
  [
    'another member',
    () => {
      endSession()
      reachSandbox('member-2')
    },
  ],
  ['another language', () => systemInfo.set({ language: '7', currency: '', currency_val: '' })],
])('starts a new conversation for %s, and otherwise keeps the last one', async (_, change) => {
  // The first visit sends a request that brings the greeting.
  await visit()
  await see('Where would you like to play?')
  const field = document.querySelector<HTMLTextAreaElement>('[data-page]:not([aria-hidden]) .ask textarea')!
  field.value = 'My secret course'
  // Setting the value from a script fires no event, so the page has to be told of the input.
  field.dispatchEvent(new Event('input', { bubbles: true }))
  await tap('Submit')
  await see('My secret course')
  await visit()
  // Two requests, the greeting and the question: coming back sent no third one.
  expect([said()?.includes('My secret course'), asked().length]).toEqual([true, 2])
  change()
  await visit()
  // The new request may go out after the page is shown, so the test waits for it.
  await expect.poll(() => asked().length).toBe(3)
  expect(said()).not.toContain('My secret course')
  // An empty conversation makes the service open a new one.
  expect(asked()[2]).toMatchObject({ conversation: '' })
})
