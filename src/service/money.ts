import { readAmount } from '@/locales/amounts'

/** The service sends amounts as numbers or as strings. */
export type Amount = number | string

export interface Money {
  /** The currency. */
  code: string
  amount: Amount
}

/** Calculate in whole hundredths to avoid rounding errors: 599.9 − 50 is 549.9. A missing amount counts as 0. */
export const hundredths = (amount: Amount | undefined) => Math.round((amount ? readAmount(amount) : 0) * 100)

/** False for a missing amount, which is unknown. */
export const isZero = (amount: Amount | undefined) => readAmount(amount) === 0

/** Turns a record of hundredths back into amounts to show and send. */
export const fromHundredths = <Sums extends Record<string, number>>(sums: Sums) =>
  Object.fromEntries(Object.entries(sums).map(([name, count]) => [name, count / 100])) as {
    [Name in keyof Sums]: number
  }

/** Exact to the hundredth: 3 × 19.9 is 59.7. */
export const priceFor = (count: number, each: Amount) => (hundredths(each) * count) / 100

/** The price for card holders, who get 5% off, rounded down to whole units. */
export const priceOnCard = (amount: number) => (hundredths(amount) - Math.trunc(amount * 0.05) * 100) / 100

/** Takes and returns hundredths: 1999 becomes 1900. */
export const dropFraction = (amount: number) => Math.trunc(amount / 100) * 100
