/*
 * Checks ski tickets by sending commands to the sandbox through the app's own service and order
 * form. Expected prices mostly come from a second answer or from the form, not from fixed numbers,
 * so the tests hold for whichever ticket `nextTicket` picks. Data, session and switches are set up
 * anew before each test, because orders spend points and are recorded.
 */
import { beforeEach, expect, it } from 'vitest'
import { reactive } from 'vue'
import { dayText, readDay } from '@/service/days'
import { endSession } from '@/service/session'
import { newEntries, useNewOrder } from '@/ski/order-form/new-order'
import { ticketsForm } from '@/ski/order-form/tickets-form'
import { askSki, resortSearch } from '@/ski/service'
import { resetSandbox } from '../reset'
import { members } from '../members'
import { reachSandbox } from '../for-tests'
import { clearSwitches, requests } from '../switches'
import { nextTicket, planOf, ticketWish } from './for-tests'
import { resortOf } from './resorts'
import { isInSeason } from './season'

beforeEach(() => {
  resetSandbox()
  endSession()
  reachSandbox('member-1', 'EUR')
  // Also empties `requests`. The last test counts the submitted orders in it and would otherwise
  // find those of earlier tests.
  clearSwitches()
})

const search = async (id: string, type: string, booking_date: string, sort_name = '', sort_order = '') => {
  const answer = await askSki('GET_SKIING_LIST', resortSearch({ id, type, booking_date, sort_name, sort_order }, 1))
  return answer.data.skiing_list
}

it('shows the same price for a day in the calendar, in the list, on the map and at the resort', async () => {
  const { resort, day } = nextTicket()
  const [id, date] = [String(resort.id), dayText(day)]
  const { data: calendar } = await askSki('GET_SKIING_DATE_PRICE', { skiing_id: id })
  const [listed] = await search(id, 'skiing', date)
  const { data: detail } = await askSki('GET_SKIING_INFO', { skiing_id: id, booking_date: date })
  const lowest = Number(calendar[date]!.price)
  // The session is set up with EUR, but ticket prices stay in CNY.
  expect(calendar[date]!.currency_code).toBe('CNY')
  expect(Number(listed!.low_price)).toBe(lowest)
  // The list and the resort's page each carry their own plans, and the cheapest plan in both must
  // cost what the calendar says.
  for (const { plan_list } of [listed!, detail])
    expect(Math.min(...plan_list.map(({ show_price }) => Number(show_price)))).toBe(lowest)
  expect(Number(listed!.days_of_setting_price)).toBe(Object.keys(calendar).length)
})

it('sorts by price in both directions, with resorts without a price last', async () => {
  const { resort, day } = nextTicket()
  const country = String(resort.town.country.id)
  const pricesBy = async (order: string) =>
    (await search(country, 'region', dayText(day), 'prcie', order)).map(({ low_price }) => Number(low_price || 0))
  const [up, down] = [await pricesBy('asc'), await pricesBy('desc')]
  const priced = up.filter(Boolean)
  // Compares with a sorted copy, since `sort` works in place and would otherwise compare the array
  // with itself.
  expect(priced).toEqual([...priced].sort((one, other) => one - other))
  // Fails if a 0 stands before a price: 0, 300, 400 would give 0, 300 here instead of 300, 400.
  expect(up.slice(0, priced.length)).toEqual(priced)
  // Not strictly equal, because the list is paged: the dearest resort can be missing from the
  // first page of the ascending order.
  expect(down[0]).toBeGreaterThanOrEqual(priced.at(-1)!)
})

it('has winter in January in the north and in July in the south', () => {
  const [niseko, queenstown] = [resortOf(1)!, resortOf(7)!]
  // Both days lie well inside one season and outside the other, whatever start and end are drawn
  // for a resort. As numbers they are 115 and 715: the north ends no earlier than 320, and the
  // south runs from June to late September.
  const seasons = ['2027-01-15', '2027-07-15'].map(day =>
    [niseko, queenstown].map(resort => isInSeason(resort, readDay(day)!)),
  )
  // One row per day, one column per resort.
  expect(seasons).toEqual([
    [true, false],
    [false, true],
  ])
})

it('charges what the order form showed, and spends the coupon and the points', async () => {
  const { finance } = members[0]!
  const coupon = finance.coupon_list.find(({ type }) => type === 2)!
  const { data: preview } = await askSki('BEFORE_SKIING_ORDER', planOf(nextTicket()))
  const form = useNewOrder(
    reactive(newEntries()),
    () => preview,
    () => finance,
  )
  form.count = 3
  form.coupon = { ...coupon, coupon }
  form.points = 2000
  // Sends the form's count and points and the same coupon, so that form and sandbox calculate the
  // same order separately.
  const wish = ticketWish({ count: 3, coupon_no: coupon.serial_num, points: form.points })
  const made = await ticketsForm.make(wish)
  // `make` gives either an `id` or a refusal. After a refusal, the empty ID makes the test fail
  // further down.
  const order_id = 'id' in made ? made.id : ''
  const { data: order } = await askSki('ORDER_DETAIL', { order_id })
  // 100 points are worth 1 CNY, so 2000 points take off 20.
  expect([order.total_amount, order.coupon_amount, order.point_amount, order.due_amount].map(Number)).toEqual([
    form.money.total,
    form.money.coupon,
    20,
    form.money.due,
  ])
  // `finance` was read before the order, so this also requires that the order changes the member's
  // own object and doesn't replace it.
  expect(finance.total_points).toBe(11450)
})

it('is booked without a payment if points cover the whole price', async () => {
  members[0]!.finance.total_points = 900_000
  // Rounds up to whole steps of 1000 points, worth 10 CNY each: a price of 249.9 needs 25 steps,
  // or 25,000 points.
  const points = Math.ceil(nextTicket().price / 10) * 1000
  const made = await ticketsForm.make(ticketWish({ count: 1, points }))
  const { data } = await ticketsForm.order.load({ order_id: 'id' in made ? made.id : '', order_sn: '' })
  expect(ticketsForm.order.paymentStatus(data)).toBe('booked')
})

// Each row spoils one thing in an otherwise valid wish and names a part of the expected reason.
// The table is built when the file loads, before `beforeEach` has run, so its `nextTicket` can't
// depend on that setup.
it.each([
  ['more points than there are', { points: 14000 }, 'points'],
  ['points that are not whole steps', { points: 1500 }, 'points'],
  ['no tickets', { count: 0 }, 'between 1 and 100'],
  ['an unknown coupon', { coupon_no: '1' }, 'coupon'],
  ['another day than the price is for', { plan: { ...planOf(nextTicket()), booking_date: '2026-01-05' } }, 'no longer'],
])('refuses %s', async (_, wrong, reason) => {
  expect(await ticketsForm.make(ticketWish(wrong))).toMatchObject({
    refused: { reason: expect.stringContaining(reason) },
  })
})

it('receives foreign dialling codes in the remark, and the number as typed', async () => {
  const { contact } = ticketWish()
  await ticketsForm.make(ticketWish())
  await ticketsForm.make(ticketWish({ contact: { ...contact, phoneCode: '49' } }))
  const sent = requests.filter(({ key }) => key === 'SUBMIT_SKIING_ORDER').map(({ fields }) => fields)
  // `toMatchObject` also compares the length of arrays, so there must be exactly two submissions.
  expect(sent).toMatchObject([
    { customer_remark: '', contact_phone: '13800000001' },
    { customer_remark: '+49 13800000001', contact_phone: '13800000001' },
  ])
})
