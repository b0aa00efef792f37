import { htmlLanguage } from './languages'

const writers = new Map<string, Intl.NumberFormat>()
const writer = (language: string) => {
  if (!writers.has(language))
    writers.set(
      language,
      new Intl.NumberFormat(language, {
        minimumFractionDigits: 2,
        maximumFractionDigits: 2,
        trailingZeroDisplay: 'stripIfInteger',
      }),
    )
  return writers.get(language)!
}

type Told = number | string | null | undefined
const numberOf = (amount: Told) => (amount === '' || amount === null ? NaN : Number(amount))

/**
 * An amount of money as the current language writes it: 1,280 or 1.280,50. The service sends numbers, or numbers as
 * texts; where it sends none there is no text.
 */
export const amountText = (amount: Told) => {
  const number = numberOf(amount)
  return Number.isFinite(number) ? writer(htmlLanguage()).format(number) : ''
}

/** Its fraction is cut off, not rounded. */
export const wholeAmount = (amount: Told) => amountText(Math.trunc(numberOf(amount)))
