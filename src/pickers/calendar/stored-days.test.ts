// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, type Component } from 'vue'
import { choiceDate, choiceDateArr, dayCount } from '@/car-service/chosen-days'
import { carServicePages, chosenCarDay } from '@/car-service/pages'
import { chosenPlayDate, golfPages } from '@/golf/pages'
import { hotelsPages } from '@/hotels/pages'
import { chosenStay } from '@/hotels/stay'
import { alivePages, livePageKey, openPage } from '@/phone/pages'
import { chosenSkiDay, skiPages } from '@/ski/pages'
import { chosenPackageDay, chosenTravelDay, travelPages } from '@/travel/pages'

/**
 * Carries both `price` and `result`, so one record fits the table by date and the course list.
 */
const price = { currency_code: 'CNY', price: '380.00', result: '380.00' }
/**
 * Hour -8 rolls back to 16:00 UTC on 4 February, which is midnight on the 5th at UTC+8. The field
 * is in seconds, hence the division.
 */
const ofCourse = { combo_list: [{ ...price, bdate: Date.UTC(2027, 1, 5, -8) / 1000 }] }
const byDate = { '2027-02-05': price }

beforeEach(() => {
  // Only `Date` is frozen. Timers stay real, so the polling in `show` can go on.
  vi.useFakeTimers({ now: new Date(2027, 1, 1), toFake: ['Date'] })
  vi.stubGlobal('fetch', async (address: string) =>
    Response.json({ succeed: 1, data: address.includes('COURSE_PRICE') ? ofCourse : byDate }),
  )
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** Opens a calendar. `tap` chooses a day of its first month. */
const show = async (open: () => void) => {
  open()
  await Promise.resolve()
  // The page just opened is the last one alive. Its view is mounted directly and receives the page
  // through `livePageKey`.
  const live = alivePages.value.at(-1)!
  const { default: view } = (await live.row.view!()) as { default: Component }
  const root = document.createElement('div')
  const app = createApp(view).provide(livePageKey, live)
  app.mount(root)
  // Polls until the element exists, because views and prices arrive asynchronously.
  const find = (selector: string) => vi.waitUntil(() => root.querySelector<HTMLButtonElement>(selector))
  return {
    // The position counts all children of the month, so day 5 must be its fifth child, with no
    // elements for blank cells. Excluding disabled buttons makes the tap wait until the day can be
    // chosen.
    tap: async (day: number) => (await find(`.month > button:nth-child(${day}):not([disabled])`)).click(),
    confirm: async () => (await find('.paybar > button')).click(),
    close: () => app.unmount(),
  }
}

// Calendars that share a key may differ in format: skiing stores 2027-2-5, a ski resort
// 2027-02-05.
it.each([
  ['golf', () => openPage(golfPages.playDay), chosenPlayDate, '2027-2-5'],
  ['a golf course', () => openPage(golfPages.priceDay, { id: 1 }), chosenPlayDate, '2027-2-5'],
  ['skiing', () => openPage(skiPages.day), chosenSkiDay, '2027-2-5'],
  ['a ski resort', () => openPage(skiPages.priceDay, { id: 1 }), chosenSkiDay, '2027-02-05'],
  ['a car', () => openPage(carServicePages.priceDay, { id: 1 }), chosenCarDay, '2027-02-05'],
  ['a plain package', () => openPage(travelPages.day), chosenTravelDay, '2027-2-5'],
  ['a golf package', () => openPage(travelPages.priceDay), chosenPackageDay, '2027-02-05'],
])('the calendar of %s stores its day in the format that its pages read', async (_, open, key, text) => {
  // Some cases share a key, so a value left by the previous one could otherwise pass for this
  // one's.
  key.remove()
  const { tap, close } = await show(open)
  await tap(5)
  expect(key.get()).toBe(text)
  close()
})

it('a stay is handed back before it is stored', async () => {
  chosenStay.remove()
  const query = { startDate: '2027-02-03', endDate: '2027-2-4' }
  let handedBack: unknown
  const { tap, confirm, close } = await show(() =>
    openPage(hotelsPages.stayDays, query, stay => {
      // Reading the key inside the callback reveals the order: a stay stored earlier would already
      // show up here.
      handedBack = [stay.selday, chosenStay.get()]
    }),
  )
  // The query already gives a complete range, so the 5th starts over and the 8th ends it: three
  // nights.
  await tap(5)
  await tap(8)
  await confirm()
  expect(handedBack).toEqual([3, ''])
  // Comparing JSON text also fixes the order of the fields. `start` and `end` have no leading
  // zeros, while `hotel_date` has them.
  expect(JSON.stringify(chosenStay.get())).toBe(
    '{"start":"2027-2-5","end":"2027-2-8","selday":3,"hotel_date":[' +
      '{"year":"2027","month":"02","week":"Friday","day":"05"},{"year":"2027","month":"02","week":"Monday","day":"08"}]}',
  )
  close()
})

it('a car can be booked for a single day, which is stored under three keys', async () => {
  // No second tap is needed: the tapped day serves as both ends and counts as 1 day.
  const { tap, confirm, close } = await show(() => openPage(carServicePages.days))
  await tap(5)
  await confirm()
  const day = '2027-2-5'
  expect([choiceDate.get(), dayCount.get(), choiceDateArr.get()]).toEqual([
    { start_date: day, end_date: day, startDate: day, endDate: day },
    1,
    [day, day],
  ])
  close()
})
