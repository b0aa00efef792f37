/*
 * Runs and operates the app for tests that have no browser. `startApp` mounts it once and
 * `resetApp` brings it back to a known state, after which the other helpers open pages, press
 * buttons and fill in fields by the words a user would read or hear. They share `until`, which
 * keeps looking until the app has caught up, and `onTop`, which limits the search to what is in
 * front.
 */
import { vi } from 'vitest'
import { createApp } from 'vue'
import App from '@/App.vue'
import { homePages } from '@/home/pages'
import { launch } from '@/launch'
import { setUpTexts } from '@/locales'
import { writeAddress } from '@/phone/address'
import { openAddress, relaunch, topPage, type AnyPage, type PageRow } from '@/phone/pages'
import { endSession, loginStatus, userInfo } from '@/service/session'
import { preventReClick } from '@/ui/prevent-re-click'
import { reachSandbox } from './for-tests'
import { resetSandbox } from './reset'
import { clearSwitches, setSwitch } from './switches'

/** Runs the whole app without a browser, in the environment `happy-dom`. For `beforeAll`, which calls the result at the end. */

export const startApp = async () => {
  reachSandbox()
  setSwitch('GET_RECOMMENT_ACTIVITY', { answer: { status: false } })
  await setUpTexts()
  launch()
  const app = createApp(App).directive('preventReClick', preventReClick)
  app.config.warnHandler = () => {}
  app.mount(document.body.appendChild(document.createElement('div')))
  return () => app.unmount()
}

/** Resets the sandbox, and opens the home tab with a member signed in. */
export const resetApp = async () => {
  resetSandbox()
  clearSwitches()
  endSession()
  reachSandbox()
  // The member is set after the old session has ended and before the relaunch, so that the home
  // page already starts with the new one.
  userInfo.set({ nick_name: 'Lin' })
  loginStatus.set(1)
  relaunch(homePages.home)
  await at(homePages.home)
}

export const open = <Query extends object, Given>(row: PageRow<Query, Given>, query: Query) =>
  openAddress(writeAddress(row.address, query))

/**
 * Pages marked `aria-hidden` are left out. A page under a dialog is still searched unless it has
 * that mark.
 */
const onTop = () => [...document.querySelectorAll('[role=dialog], .toast, .refusal, [data-page]:not([aria-hidden])')]
/**
 * The `aria-label` comes before the text, and runs of white space become one space, so line breaks
 * in a template don't matter.
 */
const labelOf = (element: Element) =>
  `${element.getAttribute('aria-label') ?? ''} ${element.textContent}`.replace(/\s+/g, ' ').trim()

/** Waits for an element. The error lists what was there instead. */
const until = <Found>(what: string, find: () => Found | undefined | false) =>
  vi.waitFor(
    () => {
      // Throwing makes `vi.waitFor` try again, and the last error is the one reported after 20
      // seconds.
      const found = find()
      if (!found) throw new Error(`${what} is not there, but: ${onTop().map(labelOf).join(' | ').slice(0, 1000)}`)
      return found
    },
    { timeout: 20_000, interval: 20 },
  )

/**
 * The address alone would be too early, as the page may still be loading.
 */
export const at = (row: AnyPage) =>
  until(row.address, () => topPage.value?.row.address === row.address && topPage.value.loaded)
export const see = (text: string) => until(text, () => onTop().some(part => labelOf(part).includes(text)))

const choices = 'button, [role=radio], [role=checkbox]'
/**
 * The beginning of the label is enough, and the first match in the document wins: "Delete" would
 * also find "Delete all".
 */
export const buttonNamed = (name: string) =>
  until(name, () =>
    onTop()
      .flatMap(part => [...part.querySelectorAll<HTMLElement>(choices)])
      .find(button => labelOf(button).startsWith(name)),
  )
export const tap = async (name: string) => (await buttonNamed(name)).click()

/** Types into all fields with this label. */
export const type = async (label: string, text: string) => {
  const labels = await until(label, () => {
    // Here the whole label must match. An empty array would count as found, hence `undefined`.
    const found = onTop().flatMap(part => [...part.querySelectorAll('label')].filter(one => labelOf(one) === label))
    return found.length ? found : undefined
  })
  for (const { htmlFor } of labels) {
    const field = document.getElementById(htmlFor) as HTMLInputElement
    field.value = text
    // Setting `value` from a script raises no event, and Vue's `v-model` learns of the text
    // through `input`.
    field.dispatchEvent(new Event('input', { bubbles: true }))
  }
}
