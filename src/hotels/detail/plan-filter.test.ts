/*
 * Covers the plan filter and the texts derived from a plan. The fixtures mix numbers, strings,
 * booleans and missing values on purpose, because the code under test has to read them all alike.
 */
import { expect, it } from 'vitest'
import type { RoomPlan, RoomType } from '../hotel'
import { cardPrice, roomsLeftText, taxText } from './plan-facts'
import { filterPlans, toggled, type PlanFilter } from './plan-filter'

const plan = (
  booking_plan_id: string,
  is_offer_meal: unknown,
  room_bed_category: unknown,
  is_able_to_cancel: unknown,
) => ({ booking_plan_id, is_offer_meal, room_bed_category, is_able_to_cancel }) as RoomPlan
/**
 * "b" has its meal flag as the string "0" and "c" has none: both count as without a meal. "d" has
 * no bed category and so falls under OTHER.
 */
const rooms = [
  { room_type_id: 1, plan_list: [plan('a', 1, 'DOUBLE', '1'), plan('b', '0', 'DOUBLE', 0)] },
  { room_type_id: 2, plan_list: [plan('c', undefined, 'TWIN', 1), plan('d', true, undefined, 0)] },
] as RoomType[]

it.each<[PlanFilter, string]>([
  [{}, 'abcd'],
  [{ meal: 'with' }, 'ad'],
  [{ meal: 'without' }, 'bc'],
  [{ bed: 'TWIN' }, 'c'],
  [{ bed: 'OTHER' }, 'd'],
  [{ cancel: 'free', meal: 'with' }, 'a'],
  [{ cancel: 'free', bed: 'OTHER' }, ''],
])('%j leaves the plans "%s"', (filter, left) => {
  const found = filterPlans(rooms, filter)
  // The identifiers are joined in order, so this also checks that filtering keeps the order of
  // rooms and plans.
  expect(found.flatMap(({ plan_list }) => plan_list.map(one => one.booking_plan_id)).join('')).toBe(left)
  // A room whose plans are all filtered out must disappear instead of staying with an empty list.
  expect(found.every(({ plan_list }) => plan_list.length)).toBe(true)
})

it('clears a filter that is chosen again, and replaces it by another of its kind', () => {
  const twin = toggled({ meal: 'with' }, { kind: 'bed', value: 'TWIN' })
  expect(toggled(twin, { kind: 'bed', value: 'OTHER' })).toEqual({ meal: 'with', bed: 'OTHER' })
  // The key itself remains with the value undefined, which the filter treats as not chosen.
  expect(toggled(twin, { kind: 'bed', value: 'TWIN' }).bed).toBeUndefined()
})

it('shows taxes, rooms left and the card price only if the service sends them', () => {
  const planWith = (facts: object) => facts as RoomPlan
  // In hundredths: 128050 - 6400 = 121650, which is 1216.5.
  expect(cardPrice(planWith({ prepay_price: '1280.5', qlm_discount_amount: 64 }))).toBe(1216.5)
  expect(cardPrice(planWith({ prepay_price: 100 }))).toBeUndefined()
  // An empty or missing tax must not be read as 0, since 0 has a text of its own.
  const texts = [{ tax_fee: '0' }, { tax_fee: 12, show_tax_fee: 'CNY 12' }, { tax_fee: '' }, { tax_fee: null }, {}]
  expect(texts.map(planWith).map(taxText).map(Boolean)).toEqual([true, true, false, false, false])
  // Nine rooms are the most that get a text; 10 and unknown numbers get none.
  const left = [0, 9, '9', 10, '', null, undefined].map(surplus_room =>
    Boolean(roomsLeftText(planWith({ surplus_room }))),
  )
  expect(left).toEqual([true, true, true, false, false, false, false])
})
