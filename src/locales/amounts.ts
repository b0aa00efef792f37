import { htmlLanguage } from './languages'

type Told = number | string | null | undefined
const numberOf = (amount: Told) => (amount === '' || amount === null ? NaN : Number(amount))

/** Writes numbers as the current language does. The service sends them as such or as texts; where it sends none there is no text. */
const writer = (ways: Intl.NumberFormatOptions) => {
  const writers = new Map<string, Intl.NumberFormat>()
  return (amount: Told) => {
    const language = htmlLanguage()
    if (!writers.has(language)) writers.set(language, new Intl.NumberFormat(language, ways))
    const number = numberOf(amount)
    return Number.isFinite(number) ? writers.get(language)!.format(number) : ''
  }
}

/** An amount of money: 1,280 or 1.280,50. */
export const amountText = writer({
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
  trailingZeroDisplay: 'stripIfInteger',
})

/** Its fraction is cut off, not rounded. */
export const wholeAmount = (amount: Told) => amountText(Math.trunc(numberOf(amount)))

/** How something is liked, from 0 to 5: 4.8 or 4,8. */
export const scoreText = writer({ minimumFractionDigits: 1, maximumFractionDigits: 1 })
