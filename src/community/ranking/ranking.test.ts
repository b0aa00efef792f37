import { expect, it } from 'vitest'
import { columnOf, rankText, scoreOf } from './ranking'
import type { RankedCourse } from './service'

it.each([
  ['', 'world'],
  ['-1', 'continent'],
  [0, 'country'],
  ['1', 'province'],
  [2, 'city'],
] as const)('sorts regions of type "%s" by %s, and shows that rank', (type, column) => {
  expect(columnOf({ type })).toBe(column)
})

it('formats ranks with two digits, and gives courses without reviews a good score', () => {
  const course = { world: 7, country: '10' } as RankedCourse
  expect([rankText(course, 'world'), rankText(course, 'country'), rankText(course, 'city')]).toEqual(['07', '10', ''])
  expect([scoreOf('4.56'), scoreOf(0), scoreOf(undefined)]).toEqual([4.56, 4, 4])
})
