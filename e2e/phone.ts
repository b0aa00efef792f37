import type { Locator } from 'playwright-core'
import { vi } from 'vitest'
import type {} from '../src/phone/play'
import { $apiurl } from '../src/service/endpoints'
import type { AnyPage } from '../src/phone/pages'
import { reachSandbox } from '../sandbox/for-tests'
import { requests, setSwitch, setSwitches, type Switch, type SwitchKey } from '../sandbox/switches'
import { placeText, type Place } from './start'
import { page } from './story'

/** What people do with a phone and see on it, and what the world around it does. */

export { addressOf } from '../src/phone/pages'
export { anotherPhone, app, page, story } from './story'

/** A page while it is the one that shows. */
export const shown = ({ address }: AnyPage) => page.locator(`[data-page="${address}"]:not([aria-hidden])`)
export const at = (row: AnyPage) => shown(row).waitFor()
/** A page has closed, not only been covered. */
export const closed = ({ address }: AnyPage) => page.locator(`[data-page="${address}"]`).waitFor({ state: 'detached' })

/**
 * What people can reach: nothing of the pages below, which stay alive and may be alike. The browser's driver waits for ever
 * on a thing that it has found there.
 */
const reachable = (found: Locator) => found.and(page.locator(':not([inert] *, .pages > [aria-hidden] *)')).last()

/** The uppermost button that is called so. */
export const button = (name: string | RegExp, { exact = false } = {}) =>
  reachable(page.getByRole('button', { name, exact }))
/** The uppermost field with exactly this label. */
export const field = (label: string | RegExp) => reachable(page.getByLabel(label, { exact: true }))

/** A day in a calendar. */
export const dayButton = (day: Date) =>
  page
    .getByRole('group', { name: `${day.getFullYear()}/${day.getMonth() + 1}`, exact: true })
    .getByRole('button', { name: new RegExp(`^${day.getDate()}(?!\\d)`) })

/** The phone's back key. The app has heard it before the next press, which would else leave the app. */
export const back = async () => {
  await page.goBack()
  await page.evaluate(() => {})
}

/** Opens a page above the one that shows, wherever the story is. */
export const open = (place: Place) =>
  page.evaluate(address => {
    window.phone.open(address)
  }, placeText(place))

/** The app is closed and started again, with what it has stored. */
export const restart = async () => {
  await page.reload()
  await page.locator('.screen').first().waitFor({ state: 'attached' })
}

/** The network goes, and comes again with `offline(false)`. */
export const offline = (gone = true) => page.context().setOffline(gone)

/** Makes the service slow, refuse or fall silent, until it is told otherwise: `switches({ GOLF_LIST: { drop: true } })`. */
export const switches = setSwitches

const addressFor = (key: SwitchKey) => (key === 'ASSISTANT' ? '/sandbox/assistant/api/chat' : $apiurl[key])

/** Keeps the next answer back until the story lets it go: `const late = hold('LOGIN')`, and then `await late()`. */
export const hold = (key: SwitchKey, how: Switch = {}) => {
  let letGo = () => {}
  const until = new Promise<void>(resolve => (letGo = resolve))
  setSwitch(key, { ...how, until, times: 1 })
  return async () => {
    const arrived = page.waitForResponse(answer => answer.url().includes(addressFor(key)))
    letGo()
    await (await arrived).finished()
    // The app has had time to make something of it.
    await page.evaluate(() => new Promise(resolve => setTimeout(resolve, 100)))
  }
}

/** The fields of every request of this kind that has reached the service. */
export const asked = (key: SwitchKey) => requests.filter(request => request.key === key).map(({ fields }) => fields)

/** Asks the service as the app of a member would, to prepare a story: `await atService(() => askGolf('GOLF_LIST', { … }))`. */
export const atService = async <T>(ask: () => Promise<T>) => {
  reachSandbox()
  return ask().finally(() => vi.unstubAllGlobals())
}

/** What the phone keeps under this key. */
export const stored = (key: string) => page.evaluate(name => JSON.parse(localStorage[name] ?? 'null') as unknown, key)
