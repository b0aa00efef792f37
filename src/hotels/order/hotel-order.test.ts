/*
 * Tests how hotel orders are paid, found again and shown, with a sandbox in place of the service.
 * Switches set the sandbox's answers, and `requests` records what was sent. The tests of the texts
 * and steps need no request and work on a partial order made by hand.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { filledStay } from '../../../sandbox/hotels/order/for-tests'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { payMethods } from '@/booking/pay/pay-methods'
import type { Bill, Choice } from '@/booking/pay/pay-page'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { latestOrders } from '@/booking/order/service'
import { stayForm } from '../order-form/submit/stay-form'
import type { HotelOrder } from './hotel-order'
import { headOf, priceLinesOf, sumsOf } from './ordered-stay'
import { stayPay } from './pay'
import { payHotel, payHotelByCard } from './payment'

// Switches are shared by the tests, so an answer set in one would otherwise still apply in the
// next.
beforeEach(() => {
  clearSwitches()
  reachSandbox()
})
// The last test changes the time zone and the clock, which would otherwise leak into whatever runs
// after it.
afterEach(() => {
  vi.unstubAllEnvs()
  vi.useRealTimers()
})

const bill: Bill = { orderId: '7', due: 100, currency: 'CNY' }
const [method] = payMethods(1) as [Choice['method']]
/**
 * Sent by every kind of payment below; the table adds what is particular to each.
 */
const commonFields = ['lan_type', 'order_id', 'payment_method', 'payment_mode', 'token', 'use_balance']
const walletFields = ['currency_code', 'language', 'qlm_pwd', 'use_qlm']

it.each<[string, () => Promise<unknown>, string[]]>([
  ['an app', () => payHotel(bill, { method, wallets: {} }), ['extra_param', 'is_uniapp']],
  ['the balance', () => payHotel(bill, { method, wallets: { BALANCE: 500 } }), ['is_uniapp', ...walletFields]],
  ['the card', () => payHotelByCard(bill, { method, wallets: {}, password: '202700' }), walletFields],
])('a payment from %s sends no more than its own fields', async (_, pay, fields) => {
  // A code of 1 without anything to hand to a payment app means that the order is paid.
  setSwitch('HOTEL_PAYMENT', { answer: { code: 1, data: null } })
  expect(await pay()).toEqual({ paid: true })
  // Compares the names of the fields exactly, so one field too many fails as well. Sorting makes
  // their order irrelevant.
  expect(Object.keys(requests.at(-1)!.fields).sort()).toEqual([...commonFields, ...fields].sort())
})

it('finds a lost order by its stay even if the list has no readable date', async () => {
  const wish = await filledStay()
  const made = await stayForm.make(wish)
  // With an unreadable date the row must stay a candidate, and the details of the order decide.
  const list = (await latestOrders('HOTEL_ORDER')).map(row => ({ ...row, diff_night: '2 nights' }))
  setSwitch('GET_ORDER_LISTS', { answer: { succeed: 1, data: { list } } })
  // `() => true` lets every order pass as new.
  expect({ id: await stayForm.find(stayForm.whatOf(wish), () => true) }).toEqual(made)
  // The same hotel and days but another number of rooms, which shows only in the details.
  const other = { ...wish, request: { ...wish.request, room_count: 2 } }
  expect(await stayForm.find(stayForm.whatOf(other), () => true)).not.toBe((made as { id: string }).id)
})

/** In Sanya, where the hotel is. */
const midnight = (day: string) => Date.parse(`${day}T00:00+08:00`) / 1000
/**
 * Has just the fields that the tested functions read, hence the cast.
 */
const order = {
  hotel_order_status: '3',
  booking_start_time: midnight('2027-04-02'),
  booking_end_time: midnight('2027-04-04'),
  diff_number: 2,
} as LoadedOrder<HotelOrder>

// Amounts come as numbers or as texts with separators, and are passed on as they are. No discount
// is given, so the price lines have no third entry.
it('says what part of the price is paid online, even of a cancelled order', () => {
  const cancelled = { ...order, hotel_order_status: 4, total_amount: '1,588.50', total_amount_online: 1288.5 }
  const amounts = [sumsOf, priceLinesOf].map(lines => lines(cancelled).map(({ money }) => money!.amount))
  expect(amounts).toEqual([
    ['1,588.50', 1288.5],
    ['1,588.50', 1288.5],
  ])
})

it.each(['America/Los_Angeles', 'Asia/Shanghai', 'Pacific/Auckland'])(
  'shows the days in the time zone of the hotel, and marks arrival on the first, on a phone in %s',
  zone => {
    vi.stubEnv('TZ', zone)
    // Arrival at midnight in Sanya is still 1 April in Los Angeles, so reading the date in the
    // phone's time zone would show a day too early. The dot in the pattern stands for whatever
    // character separates month and day.
    expect(stayPay.about(order).facts[0]).toMatch(/^Apr.2–4 /)
    // Sets the phone to 9 a.m. of a day in April, in its own time zone.
    const reached = (day: number) => {
      vi.useFakeTimers({ now: new Date(2027, 3, day, 9), toFake: ['Date'] })
      return headOf(order).steps!.filter(step => step.reached).length
    }
    // The day before arrival has two steps, the day of arrival three, and after departure it stays
    // at three. In Los Angeles, 9 a.m. on 1 April is already 2 April in Sanya, but the phone's
    // date counts.
    expect([1, 2, 5].map(reached)).toEqual([2, 3, 3])
  },
)
