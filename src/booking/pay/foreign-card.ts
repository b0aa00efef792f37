import type { TextKey } from '@/locales'

/** A bank card from abroad, as it is typed. It leaves the page inside a payment secret only. */
export interface ForeignCard {
  /** Digits alone. */
  number: string
  holder: string
  /** MM/YY. */
  expiry: string
  code: string
}

export const digitsOf = (typed: string) => typed.replace(/\D/g, '')

/** Groups of four, up to 16 digits. */
export const cardNumberText = (typed: string) =>
  digitsOf(typed)
    .slice(0, 16)
    .replace(/(\d{4})(?=\d)/g, '$1 ')

/** Some people write the month with one digit, or the year with four. */
export const shortExpiry = (entry: string) => {
  const [, month, year] = /^\s*(\d{1,2})\s*[/.-]\s*(?:20(?=\d))?(\d\d?)?\s*$/.exec(entry) ?? []
  return month ? month.padStart(2, '0') + (year ?? '') : entry
}

/** The slash comes with the third digit, and goes with it. */
export const expiryText = (typed: string) =>
  digitsOf(typed)
    .slice(0, 4)
    .replace(/^(\d\d)(?=\d)/, '$1/')

/** What to ask for where a field is empty. */
export const cardFaults = {
  number: 'pleaseEnterDebit',
  holder: 'pleaseEnterCardholder',
  expiry: 'pleaseEnterDueDate',
  code: 'pleaseEnterSafeCode',
} satisfies Record<keyof ForeignCard, TextKey>

const fields = Object.keys(cardFaults) as (keyof ForeignCard)[]
export const missingIn = (card: ForeignCard) => fields.filter(field => !card[field])
