// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, type Component } from 'vue'
import { carServicePages, chosenCarDay } from '@/car-service/pages'
import { chosenPlayDate, golfPages } from '@/golf/pages'
import { alivePages, livePageKey, openPage } from '@/phone/pages'
import { readDay, secondsOf } from '@/service/days'
import { chosenSkiDay, skiPages } from '@/ski/pages'
import { chosenPackageDay, chosenTravelDay, travelPages } from '@/travel/pages'

const price = { currency_code: 'CNY', price: '380.00', result: '380.00' }
const ofCourse = { combo_list: [{ ...price, bdate: secondsOf(readDay('2027-02-05')!) }] }
const byDate = { '2027-02-05': price }

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2027, 1, 1), toFake: ['Date'] })
  vi.stubGlobal('fetch', async (address: string) =>
    Response.json({ succeed: 1, data: address.includes('COURSE_PRICE') ? ofCourse : byDate }),
  )
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it.each([
  ['golf', () => openPage(golfPages.playDay), chosenPlayDate, '2027-2-5'],
  ['a golf course', () => openPage(golfPages.priceDay, { id: 1 }), chosenPlayDate, '2027-2-5'],
  ['skiing', () => openPage(skiPages.day), chosenSkiDay, '2027-2-5'],
  ['a ski resort', () => openPage(skiPages.priceDay, { id: 1 }), chosenSkiDay, '2027-02-05'],
  ['a car', () => openPage(carServicePages.priceDay, { id: 1 }), chosenCarDay, '2027-02-05'],
  ['a plain package', () => openPage(travelPages.day), chosenTravelDay, '2027-2-5'],
  ['a golf package', () => openPage(travelPages.priceDay), chosenPackageDay, '2027-02-05'],
])('the calendar of %s stores its day in the form that its pages know', async (_, open, key, text) => {
  key.remove()
  open()
  await Promise.resolve()
  const live = alivePages.value.at(-1)!
  const { default: view } = (await live.row.view!()) as { default: Component }
  const root = document.createElement('div')
  const app = createApp(view).provide(livePageKey, live)
  app.mount(root)
  const fifth = await vi.waitUntil(() =>
    root.querySelector<HTMLButtonElement>('.month > button:nth-child(5):not([disabled])'),
  )
  fifth.click()
  expect(key.get()).toBe(text)
  app.unmount()
})
