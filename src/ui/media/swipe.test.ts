import { expect, it } from 'vitest'
import { turnOf } from './swipe'

it.each([
  ['a long slow drag to the left goes on', -160, 900, 1],
  ['a long slow drag to the right goes back', 160, 900, -1],
  ['a short slow drag stays', -90, 900, 0],
  ['a short flick goes on', -40, 80, 1],
  ['a tremble stays', -12, 10, 0],
])('%s', (_, way, time, turn) => {
  expect(turnOf(way, 390, time) + 0).toBe(turn)
})
