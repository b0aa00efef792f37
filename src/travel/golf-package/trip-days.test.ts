import { expect, it } from 'vitest'
import type { PackageOffer } from './service'
import { tripDays } from './trip-days'

it.each([
  ['01-02', '2028-01-02'],
  ['1月2日', '2028-01-02'],
  ['Jan 2', '2028-01-02'],
  ['2028-01-02', '2028-01-02'],
  ['soon', '2028-01-06'],
])('reads the last day of a trip from "%s"', (check_out_date_m, to) => {
  const offer = { travel_date: '2027-12-30', hotel_list: { hotel: [{ check_out_date_m }] }, course_list: [] }
  expect(tripDays(offer as unknown as PackageOffer)).toEqual({ from: '2027-12-30', to })
})
