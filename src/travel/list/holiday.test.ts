/*
 * Checks how a holiday's row becomes a price per guest, a place in the sorted list and a badge.
 */
import { expect, it } from 'vitest'
import { badgeOf, byPrice, guestPrice, type FoundHoliday } from './holiday'

const holiday = (combo_type: string, play_ball_price?: number | string, price?: number | string): FoundHoliday => ({
  id: 1,
  img: '',
  title: '',
  vice_title: '',
  trip_label_name_arr: [],
  combo_type,
  play_ball_price,
  price,
})

// For TRAVEL the second price is ignored, so 0 and 2500 cost 0, while BALL_AND_HOTEL falls back to
// it. '1999.90' is cut to 1999, not rounded.
it.each([
  ['TRAVEL', '1999.90', 0, 1999],
  ['TRAVEL', 0, 2500, 0],
  ['BALL_AND_HOTEL', 0, '2500', 2500],
  ['LIMIT_COMBO', 980, 1200, 980],
  ['BALL_AND_HOTEL', '', undefined, 0],
])('%s with %s and %s costs each guest %s', (kind, own, other, cost) => {
  expect(guestPrice(holiday(kind, own, other))).toBe(cost)
})

it('keeps the decimals of an exact price', () => {
  expect(guestPrice(holiday('BALL_AND_HOTEL', '2,980.90'), true)).toBe(2980.9)
})

it('sorts by the displayed price, with unpriced holidays at the end', () => {
  // The unpriced holiday starts first, so a plain ascending sort would leave it there.
  const list = [0, 300, 100, 200].map(price => holiday('TRAVEL', price))
  const prices = (descending: boolean) => byPrice(list, descending).map(found => guestPrice(found))
  expect([prices(false), prices(true)]).toEqual([
    [100, 200, 300, 0],
    [300, 200, 100, 0],
  ])
})

it('has badges for known codes, as numbers or texts', () => {
  // Number('') is 0, which has no badge, just like 5.
  expect([2, '3', '4', 5, ''].map(tag_id => badgeOf({ tag_id }))).toEqual([
    'recommended',
    'preferential',
    'SellLikeHotCakes',
    undefined,
    undefined,
  ])
})
