import { expect, it } from 'vitest'
import { groupOf } from './cars'
import type { Quote } from './service'

const quote = (daily_price: number): Quote => ({
  vehicle_info: { vehicle_name: 'Hatchback' },
  quote_info: {},
  package_info: [],
  price_info: { currency: 'USD', daily_price },
  location_info: {},
  reference_info: { book_reference: String(daily_price) },
})

it('features the quote of the car itself, and compares suppliers if there are several', () => {
  const several = groupOf({ quote: quote(20), list: [quote(30), quote(20), quote(40)] })
  expect([several.featured, ...several.offers].map(({ price }) => price.amount)).toEqual([20, 30, 20, 40])
  expect(groupOf({ quote: quote(20), list: [quote(30)] }).offers.map(({ price }) => price.amount)).toEqual([30])
  expect(
    [[], [quote(30)], [quote(30), quote(20)]].map(list => !!groupOf({ quote: quote(20), list }).singleSupplier),
  ).toEqual([true, true, false])
})
