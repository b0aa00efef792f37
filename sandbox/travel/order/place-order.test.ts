/*
 * Checks orders for trips and combos, which share their rules for guests, days and contact
 * details. Two small helpers start from a valid wish and override single fields, so each case
 * differs from a good order in one point.
 */
import { beforeEach, expect, it } from 'vitest'
import { addDays, dayText, today } from '@/service/days'
import { askCombo } from '@/travel/combo/service'
import { askTravel } from '@/travel/service'
import { askTrip } from '@/travel/trip/service'
import { comboWish, reachSandbox, tripWish } from '../../for-tests'
import { holidayOf } from '../catalogue'
import { depositOf } from '../trip/terms'

beforeEach(() => reachSandbox())

const orderTrip = (changes: object) => askTrip('CREATE_TRIP_ORDER', { ...tripWish(), order_from: 1, ...changes })
const orderCombo = (changes: object) =>
  askCombo('COMBO_SUBMIT_ORDER', { ...comboWish(), special_buy: 1, order_from: 1, ...changes })

it('takes the price of an order from the catalogue', async () => {
  const { data: trip } = await askTravel('TRIP_ORDER_INFO', (await orderTrip({ adult_num: 3 })).data)
  const sold = holidayOf(tripWish().tourism_id)!
  // Both price and deposit are per person, so three adults owe three times each.
  expect([trip.total_amount, trip.due_amount]).toEqual([3 * sold.price, 3 * depositOf(sold)])
  const { data: combo } = await askTravel('LIMIT_COMBO_ORDER_INFO', (await orderCombo({ quantity: 4 })).data)
  // A combo has no deposit: the full price is due for each of the four.
  expect(combo.due_amount).toBe(4 * holidayOf(comboWish().combo_id)!.price)
})

// The orders are wrapped in functions, because the table is built before `beforeEach` has made the
// sandbox reachable.
it.each([
  ['a day that has passed', () => orderTrip({ begin_date: dayText(addDays(today(), -1)) })],
  ['no guests', () => orderTrip({ adult_num: 0 })],
  ['no phone number', () => orderTrip({ player_phone: '' })],
  ['a combo instead of a package', () => orderTrip({ tourism_id: comboWish().combo_id })],
  ['less than the minimum quantity', () => orderCombo({ quantity: 1 })],
  ['no name', () => orderCombo({ linker_name: '' })],
])('refuses an order with %s', async (_, order) => {
  // The pattern asks for at least one letter, digit or underscore, so an empty reason fails.
  expect(await order()).toMatchObject({ succeed: 0, reason: expect.stringMatching(/\w/) })
})
