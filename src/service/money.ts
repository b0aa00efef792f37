import { readAmount } from '@/locales/amounts'

/** An amount as the service writes it: now as a number, now as text. */
export type Amount = number | string

/** A sum with the code of the currency that it is in. */
export interface Money {
  code: string
  amount: Amount
}

/** Money is worked out in whole hundredths, so that 599.9 − 50 is 549.9. What is missing counts nothing. */
export const hundredths = (amount: Amount | undefined) => Math.round((amount ? readAmount(amount) : 0) * 100)

/** Back from hundredths to what is shown and sent. */
export const fromHundredths = <Sums extends Record<string, number>>(sums: Sums) =>
  Object.fromEntries(Object.entries(sums).map(([name, count]) => [name, count / 100])) as {
    [Name in keyof Sums]: number
  }

/** What so many cost, to the hundredth: 3 at 19.9 are 59.7. */
export const priceFor = (count: number, each: Amount) => (hundredths(each) * count) / 100

/** For holders of the card, who pay a twentieth less, in whole units. */
export const priceOnCard = (amount: number) => (hundredths(amount) - Math.trunc(amount * 0.05) * 100) / 100

/** Without its fraction, in hundredths like what it is given. */
export const dropFraction = (count: number) => Math.trunc(count / 100) * 100
