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

/** The slash comes with the third digit, and goes with it. */
export const expiryText = (typed: string) =>
  digitsOf(typed)
    .slice(0, 4)
    .replace(/^(\d\d)(?=\d)/, '$1/')

const asked = [
  ['number', 'pleaseEnterDebit'],
  ['holder', 'pleaseEnterCardholder'],
  ['expiry', 'pleaseEnterDueDate'],
  ['code', 'pleaseEnterSafeCode'],
] satisfies [keyof ForeignCard, TextKey][]

/** What to ask for first, if anything is missing. */
export const missingOf = (card: ForeignCard) => asked.find(([field]) => !card[field])?.[1]
