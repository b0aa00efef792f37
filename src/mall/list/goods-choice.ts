import type { TextKey } from '@/locales'

interface Way {
  text: TextKey
  /** The service's word for it. */
  code: string
}

/** How goods are sorted. The last goes by what was sold, whatever its name says. */
export const goodsSorts: Way[] = [
  { text: 'recommended', code: 'DEFAULT' },
  { text: 'priceForHihtTolow', code: 'PRICE_DESC' },
  { text: 'priceForLowToHiht', code: 'PRICE_ASC' },
  { text: 'evalForHihtTolow', code: 'SALES_DESC' },
]

/** What goods take. */
export const payKinds: Way[] = [
  { text: 'all', code: 'ALL' },
  { text: 'OnlyTheIntegral', code: 'POINTS' },
  { text: 'OnlyRMB', code: 'CURRENCY' },
  { text: 'IntegralPoints', code: 'COMBO' },
]
