import { htmlLanguage } from './languages'

type Marks = [thousands: string, fraction: string]
const points: Marks = ['.', ',']

/**
 * What parts the thousands, and the fraction from them. It stands here because a browser takes long to load its own
 * tables, and it would just when the first price is to be seen.
 */
const marks: Partial<Record<string, Marks>> = {
  de: points,
  es: points,
  id: points,
  nl: points,
  vi: points,
  fr: ['\u202f', ','],
  sv: ['\u00a0', ','],
}

type Told = number | string | null | undefined

/** A number of the service, which writes it as such or as text, at times with marks for thousands: "1,200.00". NaN where it sends none. */
export const readAmount = (told: Told) => {
  const text = String(told ?? '').replace(/,(?=\d{3}(?!\d))/g, '')
  return text.trim() ? Number(text) : NaN
}

/** Writes numbers as the current language does. Where the service sends none there is no text. */
const writer =
  ({ places, even }: { places: number; even: boolean }) =>
  (amount: Told) => {
    const number = readAmount(amount)
    if (!Number.isFinite(number)) return ''
    const language = htmlLanguage()
    const [thousands, fraction] = marks[language] ?? [',', '.']
    // Moved as text, the point brings no error into what is rounded. Of the smallest numbers nothing is left.
    const units = Math.round(Number(`${Math.abs(number)}e${places}`)) || 0
    const whole = String(Math.trunc(units / 10 ** places))
    // Spanish does not part four digits.
    const parted = language === 'es' && whole.length < 5 ? whole : whole.replace(/\B(?=(\d{3})+$)/g, thousands)
    const rest = units % 10 ** places
    const end = rest || even ? fraction + String(rest).padStart(places, '0') : ''
    return (number < 0 && units ? '-' : '') + parted + end
  }

/** An amount of money: 1,280 or 1.280,50. */
export const amountText = writer({ places: 2, even: false })

/** Its fraction is cut off, not rounded. */
export const wholeAmount = (amount: Told) => amountText(Math.trunc(readAmount(amount)))

/** How something is liked, from 0 to 5: 4.8 or 4,8. */
export const scoreText = writer({ places: 1, even: true })

/** For columns of amounts: always with two places. */
export const exactAmount = writer({ places: 2, even: true })
