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

/** An amount of money as the current language writes it: 1,280 or 1.280,50. The service sends numbers, or numbers as texts. */
export const amountText = (amount: number | string) => writer(htmlLanguage()).format(Number(amount))

/** Its fraction is cut off, not rounded. */
export const wholeAmount = (amount: number | string) => amountText(Math.trunc(Number(amount)))
