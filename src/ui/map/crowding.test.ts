import { expect, it } from 'vitest'
import { findCrowded } from './crowding'

it('leaves room to the first, and to those that touch only what gave way', () => {
  const boxes = [0, 60, 110, 300].map(x => ({ x, y: 0, width: 80, height: 44 }))
  expect(findCrowded([...boxes, { x: 0, y: 50, width: 80, height: 44 }])).toEqual([false, true, false, false, false])
})
