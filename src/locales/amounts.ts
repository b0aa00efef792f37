import { shownLanguage } from '.'
import type { CatalogueName } from './languages'

type Separators = [thousands: string, decimal: string]
const points: Separators = ['.', ',']

/** Separators by language. `Intl.NumberFormat` is slow on first use, which would delay the first price on the screen. */
const separators: Partial<Record<CatalogueName, Separators>> = {
  german: points,
  spain: points,
  indo: points,
  dutch: points,
  vietnamese: points,
  french: ['\u202f', ','],
  swedish: ['\u00a0', ','],
}

type SentAmount = number | string | null | undefined

/** Parses an amount, which the service sends as a number or as a string such as "1,200.00". NaN if there is none. */
export const readAmount = (amount: SentAmount) => {
  const text = String(amount ?? '').replace(/,(?=\d{3}(?!\d))/g, '')
  return text.trim() ? Number(text) : NaN
}

/** Formats amounts in the current language; a missing amount gives an empty text. `padded` keeps zeros: "5.00". */
const formatter =
  ({ places, padded }: { places: number; padded: boolean }) =>
  (amount: SentAmount) => {
    const number = readAmount(amount)
    if (!Number.isFinite(number)) return ''
    const language = shownLanguage()
    const [thousands, decimal] = separators[language] ?? [',', '.']
    // An exponent avoids the rounding error of a multiplication. Tiny numbers, already written with one, give NaN: 0.
    const units = Math.round(Number(`${Math.abs(number)}e${places}`)) || 0
    const whole = String(Math.trunc(units / 10 ** places))
    // Spanish has no separator in numbers of four digits.
    const grouped = language === 'spain' && whole.length < 5 ? whole : whole.replace(/\B(?=(\d{3})+$)/g, thousands)
    const rest = units % 10 ** places
    const end = rest || padded ? decimal + String(rest).padStart(places, '0') : ''
    return (number < 0 && units ? '-' : '') + grouped + end
  }

/** An amount of money: 1,280 or 1.280,50. */
export const amountText = formatter({ places: 2, padded: false })

/** A number that isn't money: 8.5 instead of 8.50. */
export const numberText = (number: SentAmount) => amountText(number).replace(/([.,]\d)0$/, '$1')

/** Cuts off the fraction instead of rounding. */
export const wholeAmount = (amount: SentAmount) => amountText(Math.trunc(readAmount(amount)))

/** A rating from 0 to 5: 4.8 or 4,8. */
export const scoreText = formatter({ places: 1, padded: true })

/** Always with two decimal places, for columns of amounts. */
export const exactAmount = formatter({ places: 2, padded: true })
