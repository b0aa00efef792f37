import type { TextKey } from '@/locales'

interface Option {
  text: TextKey
  /** The service's code. */
  code: string
}

/** The last one sorts by sales, despite its name. */
export const goodsSorts: Option[] = [
  { text: 'recommended', code: 'DEFAULT' },
  { text: 'priceForHihtTolow', code: 'PRICE_DESC' },
  { text: 'priceForLowToHiht', code: 'PRICE_ASC' },
  { text: 'evalForHihtTolow', code: 'SALES_DESC' },
]

/** Filters by payment: points, money or both. */
export const payKinds: Option[] = [
  { text: 'all', code: 'ALL' },
  { text: 'OnlyTheIntegral', code: 'POINTS' },
  { text: 'OnlyRMB', code: 'CURRENCY' },
  { text: 'IntegralPoints', code: 'COMBO' },
]
