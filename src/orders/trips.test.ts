/*
 * Checks how trips are filtered within and across days.
 */
import { expect, it } from 'vitest'
import type { Trip } from './listed-orders'
import { knownTrips } from './trips'

const trip = (order_types: string) => ({ order_types, order_id: order_types }) as Trip

it('leaves out unknown kinds of orders, and days that have no others', () => {
  const [golf, rental, unknown] = [trip('BALL_ORDER'), trip('CARRENTAL_ORDER'), trip('BOAT_ORDER')]
  // Of four days two remain: the mixed one keeps its rental, and the golf day stays last.
  expect(knownTrips([[unknown], [unknown, rental], [], [golf]])).toEqual([[rental], [golf]])
})
