import { expect, it } from 'vitest'
import { columnOf, rankText, scoreText } from './ranking'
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

it('writes ranks with two digits, and scores with one decimal', () => {
  const course = { world: 7, country: '10' } as RankedCourse
  expect([rankText(course, 'world'), rankText(course, 'country'), rankText(course, 'city')]).toEqual(['07', '10', ''])
  expect([scoreText('4.56'), scoreText(3), scoreText(0), scoreText(undefined)]).toEqual(['4.6', '3.0', '4.0', '4.0'])
})
