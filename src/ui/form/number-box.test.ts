import { describe, expect, it } from 'vitest'
import { stepped, typed, type Direction } from './number-box'

const usual = { min: 1, max: 100, step: 1 }

describe('a step', () => {
  const cases: [string, number, Direction, Partial<typeof usual>, number | undefined][] = [
    ['is refused below the lower bound', 0, 'minus', {}, undefined],
    ['increases from zero', 0, 'plus', {}, 1],
    ['is refused, not shortened, at the upper bound', 9, 'plus', { step: 2, max: 10 }, undefined],
    ['is refused, not shortened, at the lower bound', 5, 'minus', { step: 2, min: 4 }, undefined],
    ['returns to an upper bound that was lowered', 50, 'minus', { max: 20 }, 20],
    ['returns to the lower bound', -5, 'plus', {}, 1],
    ['adds decimals exactly', 0.2, 'plus', { step: 0.1, min: 0 }, 0.3],
    ['subtracts decimals exactly', 1.1, 'minus', { step: 0.25, min: 0 }, 0.85],
  ]
  it.each(cases)('%s', (_, shown, direction, bounds, result) => {
    expect(stepped(shown, direction, { ...usual, ...bounds })).toBe(result)
  })
})

it.each([
  ['0', 1],
  ['250', 100],
  ['7', 7],
  ['2.5', 2.5],
  ['', undefined],
  [' ', undefined],
  ['two', undefined],
])('typed "%s" gives %s', (text, result) => {
  expect(typed(text, usual)).toBe(result)
})
