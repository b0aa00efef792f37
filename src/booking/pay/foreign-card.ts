import type { TextKey } from '@/locales'
import { digitsIn } from '@/ui/form/digits'

/** A bank card issued outside mainland China, as typed. It is only sent encrypted, in a `PaymentSecret`. */
export interface ForeignCard {
  /** Without spaces. */
  number: string
  holder: string
  /** MM/YY. */
  expiry: string
  code: string
}

/** In groups of four digits, 16 at most. */
export const cardNumberText = (typed: string) =>
  digitsIn(typed)
    .slice(0, 16)
    .replace(/(\d{4})(?=\d)/g, '$1 ')

/** Turns "3/29" and "03/2029" into "0329". */
export const shortExpiry = (entry: string) => {
  const [, month, year] = /^\s*(\d{1,2})\s*[/.-]\s*(?:20(?=\d))?(\d\d?)?\s*$/.exec(entry) ?? []
  return month ? month.padStart(2, '0') + (year ?? '') : entry
}

/** The slash is only there from the third digit on, so that it can be deleted. */
export const expiryText = (typed: string) =>
  digitsIn(typed)
    .slice(0, 4)
    .replace(/^(\d\d)(?=\d)/, '$1/')

/** Messages for empty fields. */
export const cardFaults = {
  number: 'pleaseEnterDebit',
  holder: 'pleaseEnterCardholder',
  expiry: 'pleaseEnterDueDate',
  code: 'pleaseEnterSafeCode',
} satisfies Record<keyof ForeignCard, TextKey>

const fields = Object.keys(cardFaults) as (keyof ForeignCard)[]
export const missingIn = (card: ForeignCard) => fields.filter(field => !card[field])
