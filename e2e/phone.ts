import type { Locator } from 'playwright-core'
import { vi } from 'vitest'
import type {} from '../src/phone/simulator'
import { $apiurl } from '../src/service/endpoints'
import type { AnyPage } from '../src/phone/pages'
import { reachSandbox } from '../sandbox/for-tests'
import { requests, setSwitch, setSwitches, type Switch, type SwitchKey } from '../sandbox/switches'
import { placeText, type Place } from './start'
import { page, started } from './story'

/** What stories do with the app, the phone, the network and the service. */

export { addressOf } from '../src/phone/pages'
export { anotherPhone, app, page, story } from './story'

/** The element of a page while no other page covers it. */
export const shown = ({ address }: AnyPage) => page.locator(`[data-page="${address}"]:not([aria-hidden])`)
export const at = (row: AnyPage) => shown(row).waitFor()
/** Waits until a page has closed; a covered page is still open. */
export const closed = ({ address }: AnyPage) => page.locator(`[data-page="${address}"]`).waitFor({ state: 'detached' })

/** Skips covered pages and what lies below dialogs: they stay rendered, and clicks on them would time out. */
const reachable = (found: Locator) => found.and(page.locator(':not([inert] *, .pages > [aria-hidden] *)')).last()

/** The topmost button with this name. */
export const button = (name: string | RegExp, { exact = false } = {}) =>
  reachable(page.getByRole('button', { name, exact }))
/** The topmost field with exactly this label. */
export const field = (label: string | RegExp) => reachable(page.getByLabel(label, { exact: true }))

export const dayButton = (day: Date) =>
  page
    .getByRole('group', { name: `${day.getFullYear()}/${day.getMonth() + 1}`, exact: true })
    .getByRole('button', { name: new RegExp(`^${day.getDate()}(?!\\d)`) })

/** Presses the back key, and waits until the app has handled it: a second press before that would leave the app. */
export const back = async () => {
  await page.goBack()
  await page.evaluate(() => {})
}

export const openTab = (name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true }).click()

/** Loads the next page of a list that grows at its end. */
export const scrollToEnd = (row: AnyPage) =>
  shown(row)
    .locator('.scroller')
    .first()
    .evaluate(scroller => {
      scroller.scrollTop = scroller.scrollHeight
    })

/** Opens a page above the current one. */
export const open = (place: Place) =>
  page.evaluate(address => {
    window.phone.open(address)
  }, placeText(place))

/** Closes the app and starts it again with its stored data. */
export const restart = async () => {
  await page.reload()
  await started()
}

/** Disconnects the network; `offline(false)` reconnects it. */
export const offline = (disconnected = true) => page.context().setOffline(disconnected)

/** Makes the service slow, or makes it refuse or drop requests, until it is switched back: `switches({ GOLF_LIST: {} })`. */
export const switches = setSwitches

const addressFor = (key: SwitchKey) => (key === 'ASSISTANT' ? '/sandbox/assistant/api/chat' : $apiurl[key])

/** Delays the next answer until the story releases it: `const late = hold('LOGIN')`, and then `await late()`. */
export const hold = (key: SwitchKey, how: Switch = {}) => {
  let release = () => {}
  const until = new Promise<void>(resolve => (release = resolve))
  setSwitch(key, { ...how, until, times: 1 })
  return async () => {
    const arrived = page.waitForResponse(answer => answer.url().includes(addressFor(key)))
    release()
    await (await arrived).finished()
    // Gives the app time to handle the answer.
    await page.evaluate(() => new Promise(resolve => setTimeout(resolve, 100)))
  }
}

/** The fields of all requests with this command so far. */
export const asked = (key: SwitchKey) => requests.filter(request => request.key === key).map(({ fields }) => fields)

/** Sends requests as Lin without the app, to prepare or check a story: `await atService(() => askGolf('GOLF_LIST', { … }))`. */
export const atService = async <T>(ask: () => Promise<T>) => {
  reachSandbox()
  return ask().finally(() => vi.unstubAllGlobals())
}

/** The value that the app has stored under this key. */
export const stored = (key: string) => page.evaluate(name => JSON.parse(localStorage[name] ?? 'null') as unknown, key)
