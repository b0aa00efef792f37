/*
 * Makes a price line in CNY; `more` can add fields or replace these.
 */
import type { PriceLine } from '@/booking/form/price-line'

export const yuanLine = (label: string, amount: number | string, more?: Partial<PriceLine>): PriceLine => ({
  label,
  money: { code: 'CNY', amount },
  ...more,
})
