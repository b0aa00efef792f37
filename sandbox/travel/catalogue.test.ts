/*
 * Checks every holiday in the catalogue for matching hotels, courses, texts and prices, as they
 * are built on import.
 */
import { expect, it } from 'vitest'
import { flashSales, golfPackages, holidayOf, holidays, plainPackages } from './catalogue'

it('has complete holidays of every kind in many countries, each found by its ID', () => {
  expect(holidays.length).toBeGreaterThanOrEqual(120)
  expect(new Set(holidays.map(({ place }) => place.country)).size).toBeGreaterThanOrEqual(15)
  for (const kind of [golfPackages, plainPackages, flashSales]) expect(kind.length).toBeGreaterThan(20)
  for (const holiday of holidays) {
    // Also proves that IDs are unique: the index keeps the last of two equal IDs, so the first
    // would not find itself.
    expect(holidayOf(String(holiday.id))).toBe(holiday)
    expect(holiday.hotels.length > 0).toBe(holiday.nights > 0)
    expect(holiday.courses.every(({ country }) => country === holiday.place.country)).toBe(true)
    // `~` is the placeholder for a number in texts.
    expect(holiday.name.join() + holiday.subtitle.join()).not.toMatch(/~|undefined/)
  }
})

it('has plausible prices', () => {
  // Holidays priced on request have 0 and are skipped. For two nights, the upper limit is 12,000.
  const implausible = holidays.filter(({ price, nights }) => price && (price < 200 || price > 5000 + nights * 3500))
  expect(implausible.map(({ name, price }) => [name[0], price])).toEqual([])
  expect(flashSales.filter(({ price, priceBefore }) => price >= priceBefore)).toEqual([])
})
