/*
 * Checks how a golf order record turns into what its pages show: price lines, progress, tee times,
 * calendar entry, allowed actions and payment status. Most cases start from order, which builds an
 * unpaid record of payment type 1, and override the fields they are about. Price lines pass
 * through texts, which flattens them to strings for comparison.
 */
import { beforeAll, expect, it } from 'vitest'
import { setUpTexts } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { appointmentOf } from './calendar'
import type { GolfOrder } from './golf-order'
import { golfOrders, type GolfRow } from './listed'
import { priceLinesOf, sumsOf } from './ordered-prices'
import { headOf, remarksOf, teeTimesOf } from './ordered-round'
import { roundPay } from './pay'

// The language is chosen before the texts are set up, because the expectations contain translated
// labels. Returning the result lets Vitest wait for it if it is a promise.
beforeAll(() => {
  changeSystemInfo({ language: '4' })
  return setUpTexts()
})

/**
 * teeTimesOf shows the fourth part of tee_time, here 07:20.
 */
const reservation = {
  current_unit_price: 1500,
  number_of_players: 2,
  surcharge_info: [],
  deposit: 0,
  price_adv: 0,
  tee_time: '07:00/11:30/2027-1-17/07:20',
}
/**
 * The reservation is merged from more, but fields is spread last, so a reservation passed in
 * fields would replace the merged one whole. The cast allows missing fields and a mix of numbers
 * and text, such as order_status '1' and 6.
 */
const order = (fields: object, more: object = {}) =>
  ({
    order_status: '1',
    payment_type: '1',
    currency_code: 'CNY',
    total_amount: 3000,
    due_amount: 0,
    local_due_amount: 0,
    online_paid_amount: 0,
    cash_amount: 0,
    participator: 'Ann,Bo',
    player_list_addition: [],
    remark: [],
    share: {},
    reservation: { ...reservation, ...more },
    ...fields,
  }) as unknown as GolfOrder

/**
 * Drops lines without an amount, such as the surcharge heading. Multipliers are not compared: a
 * fee of 1500 for 2 players reads CNY 1500.
 */
const texts = (lines: ReturnType<typeof sumsOf>) =>
  lines
    .filter(({ money }) => money)
    .map(({ label, money, taken }) => `${label}: ${taken ? '-' : ''}${money!.code} ${money!.amount}`)

// In the first row due_amount is 0 in status 1, so dueOf falls back to 85.5. In the last, payment
// type 3 turns only the amount due at the course into yen.
it.each<[string, GolfOrder, string[]]>([
  [
    'the amount due in the local currency if the other is missing',
    order({ local_due_amount: '85.5' }),
    ['Amount due: CNY 85.5'],
  ],
  ['the whole price once it is paid', order({ order_status: 6, online_paid_amount: 3000 }), ['Total: CNY 3000']],
  [
    'what is due at the course after the payment',
    order({ order_status: 6, online_paid_amount: 2700, cash_amount: 300 }),
    ['Total: CNY 3000', 'Due at course: CNY 300'],
  ],
  [
    'the amounts due online and at the course',
    order({ payment_type: 2, due_amount: 500, cash_amount: 2500 }),
    ['Due online: CNY 500', 'Due at course: CNY 2500'],
  ],
  [
    'yen for groups',
    order({ payment_type: '3', order_status: '2', online_paid_amount: 48.6, cash_amount: 15000 }),
    ['Paid online: CNY 48.6', 'Due at course: JPY 15000'],
  ],
])('shows %s', (_, found, sums) => {
  expect(texts(sumsOf(found))).toEqual(sums)
})

it('lists the parts of a price, without empty ones', () => {
  const { worth, payment } = priceLinesOf(
    order(
      { payment_type: 2, total_amount: 3500, online_paid_amount: 500, cash_amount: 3000, money_qlm: '20' },
      { deposit: 400, price_adv: 100 },
    ),
  )
  expect(texts(worth)).toEqual(['Playing fee: CNY 1500', 'Total: CNY 3500'])
  expect(texts(payment)).toEqual([
    'Q.L.M discount: -CNY 20',
    'Paid: CNY 500',
    'Security deposit: CNY 400',
    'Handling fee: CNY 100',
    'Due at course: CNY 3000',
  ])
})

// The two lists treat zero differently: sumsOf keeps the paid line even at CNY 0, while the
// payment list drops it.
it.each([
  ['never paid', {}, ['Total: CNY 3000', 'Paid online: CNY 0'], []],
  ['paid', { online_paid_amount: 500 }, ['Total: CNY 3000', 'Paid online: CNY 500'], ['Paid: CNY 500']],
])('shows no sum due for a cancelled round that was %s, whatever the service reports', (_, fields, sums, payment) => {
  const cancelled = { order_status: 5, due_amount: 500, local_due_amount: 500, cash_amount: 2500, ...fields }
  expect(texts(sumsOf(order(cancelled)))).toEqual(sums)
  expect(texts(priceLinesOf(order(cancelled)).payment)).toEqual(payment)
  // If nothing was paid, the deposit of 400 and the fee of 100 must not appear as paid or owed.
  // The pattern also rejects 2500, the amount due at the course.
  const guaranteed = order({ ...cancelled, payment_type: 2 }, { deposit: 400, price_adv: 100 })
  expect(texts(priceLinesOf(guaranteed, true).payment).join()).not.toMatch(/Due|CNY (0|2500)/)
})

it('shows nothing due online once a round is paid, even if the record keeps the sum in the local currency', () => {
  // Only status 1 falls back to local_due_amount, so in status 6 the due_amount of 0 counts.
  const paid = { order_status: 6, online_paid_amount: 3000, local_due_amount: 3000 }
  expect(texts(priceLinesOf(order(paid)).payment)).toEqual(['Paid: CNY 3000'])
})

it('calls a round paid only if nothing is due at the course', () => {
  const first = (cash_amount: number) =>
    headOf(order({ order_status: 6, online_paid_amount: 500, cash_amount })).steps![0]!.text
  expect([first(0), first(2500)]).toEqual(['Paid', 'Booked'])
})

it('shows the deposit and its fee on the page opened by code, even if nothing is due any more', () => {
  // Nothing is paid or due online, so by code the sum is worked out in hundredths: (200000 +
  // 50000) / 100 = 2500. Otherwise deposit and fee stay separate lines.
  const booked = order({ payment_type: '2', cash_amount: 3000 }, { deposit: 2000, price_adv: '500' })
  expect(texts(priceLinesOf(booked, true).payment)).toContain('Online payment: CNY 2500')
  expect(texts(priceLinesOf(booked).payment).join()).not.toContain('2500')
})

it('reads tee times, the payment deadline and remarks', () => {
  // In seconds, a little over two hours ahead; soon - 7400 is then about 100 seconds past, so
  // headOf leaves that deadline out.
  const soon = Math.ceil(Date.now() / 1000) + 7300
  expect(teeTimesOf(order({}))).toEqual([{ time: '07:20', count: 2, players: ['Ann', 'Bo'] }])
  expect(teeTimesOf(order({ participator: 'Ann,, ' }))[0]!.players).toEqual(['Ann'])
  const group = { tee_time: 'West-07:00', count: 1, player_list: [{ name: ['Li', 'Wei'], name_c: '李伟' }] }
  expect(teeTimesOf(order({ player_list_addition: [group] }))).toEqual([
    { time: 'West-07:00', count: 1, players: ['李伟(Li Wei)'] },
  ])
  expect([soon, soon - 7400].map(pay_final_time => headOf(order({ pay_final_time })).payUntil)).toEqual([
    soon * 1000,
    undefined,
  ])
  expect(headOf(order({ order_status: 2, pay_final_time: soon })).payUntil).toBeUndefined()
  expect(remarksOf(order({ remark: [{ remark_detail: '2 carts' }, { remark_detail: '' }] }))).toEqual(['2 carts'])
})

it('makes a calendar entry from the first tee time, with the length of a round', () => {
  // bdate is midnight UTC in seconds, while the expected entry is in local time: 07:20 plus four
  // and a half hours gives 11:50.
  const day = { bdate: Date.UTC(2027, 0, 17) / 1000, golf_course_name: 'Moon Bay', address: 'Sanya' }
  const whole = { title: 'Moon Bay', location: 'Sanya' }
  expect(appointmentOf(order({}, day))).toEqual({
    ...whole,
    from: new Date(2027, 0, 17, 7, 20),
    until: new Date(2027, 0, 17, 11, 50),
  })
  const groups = [{ tee_time: '13:08-13:16', count: 1, player_list: [] }]
  expect(appointmentOf(order({ player_list_addition: groups }, day))?.from).toEqual(new Date(2027, 0, 17, 13, 8))
  expect(appointmentOf(order({}, { ...day, tee_time: undefined }))).toBeUndefined()
})

it('allows cancelling orders without a customer, but not those of customer 0', () => {
  const can = [null, '0', 12].map(customer_id => golfOrders.cardOf({ cancel: 1, customer_id } as GolfRow).can?.cancel)
  expect(can).toEqual([true, false, true])
})

// With payment type 1, points or a coupon count as paid, also when written with a thousands
// separator. With type 2 only online_paid_amount counts, so 100 points leave the round booked. In
// the last row the 2900 still due outweigh the points.
it.each([
  ['paid', { money_point: 3000 }],
  ['paid', { money_preferential: '3,000.00' }],
  ['booked', { payment_type: '2', money_point: 100, cash_amount: 2900 }],
  ['due', { money_point: 100, due_amount: 2900 }],
])('is %s if its record has %o', (status, fields) => {
  expect(roundPay.paymentStatus(order(fields))).toBe(status)
})
