import { expect, it } from 'vitest'
import { chosenIn, dayColumns, settle, timeColumns, type WheelColumn, type WheelValue } from './wheels'

const choose = (columns: WheelColumn[], ...wanted: WheelValue[]) => chosenIn(settle(columns, wanted))

const days = dayColumns(new Date(2024, 2, 14), new Date(2026, 1, 10))
it.each([
  [
    [2024, 1, 1],
    [2024, 3, 14],
  ],
  [
    [2024, 4, 1],
    [2024, 4, 1],
  ],
  [
    [2025, 2, 31],
    [2025, 2, 28],
  ],
  [
    [2030, 12, 31],
    [2026, 2, 10],
  ],
  [[], [2024, 3, 14]],
])('a date wheel turned to %j stands at %j', (wanted, day) => {
  expect(choose(days, ...wanted)).toEqual(day)
})

const times = timeColumns('08:45', '20:05', 10)
it.each([
  [
    [8, 0],
    [8, 50],
  ],
  [
    [9, 44],
    [9, 40],
  ],
  [
    [20, 50],
    [20, 0],
  ],
])('a time wheel turned to %j stands at %j', (wanted, time) => {
  expect(choose(times, ...wanted)).toEqual(time)
})

it('offers options for the choices in earlier columns, or none', () => {
  const cities: Record<string, string[]> = { Hainan: ['Sanya', 'Haikou'], Macau: [] }
  const places: WheelColumn[] = [
    { options: () => Object.keys(cities).map(value => ({ value, text: value })) },
    { options: ([province]) => cities[province!]!.map(value => ({ value, text: value })) },
  ]
  expect(choose(places, 'Hainan', 'Haikou')).toEqual(['Hainan', 'Haikou'])
  expect(choose(places, 'Macau', 'Haikou')).toEqual(['Macau', ''])
})
