import { expect, it } from 'vitest'
import { findCrowded } from './crowding'

const price = (x: number, y = 0) => ({ x, y, width: 80, height: 44 })

it('keeps the first box at full size, and those that only overlap a dot', () => {
  const dots = findCrowded([price(100), price(160), price(210), price(400), price(100, 50)])
  expect(dots.map(Boolean)).toEqual([false, true, false, false, false])
  expect(findCrowded([price(100), { ...price(160), fixed: true }]).map(Boolean)).toEqual([true, false])
})

it('moves dots out from under a price, to different positions, and replaces a price that the edge would cut', () => {
  const dots = findCrowded([price(200, 100), price(200, 110), price(200, 112), price(270, 100), price(390, 300)], 400)
  expect(dots).toEqual([undefined, { x: 200, y: 130 }, { x: 200, y: 70 }, { x: 270, y: 100 }, { x: 390, y: 300 }])
  const atEdges = findCrowded([price(-30), price(-90), price(430), price(490), price(200)], 400)
  expect(atEdges.map(Boolean)).toEqual([true, false, true, false, false])
})
