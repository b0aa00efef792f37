import { $t } from '@/locales'
import { amountText, readAmount, wholeAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'

/** The price, or else the number of days that can be booked. Without either, cards show a default text. */
export const priceOrDays = (currency: string, price: Amount | undefined, bookableDays: Amount | undefined) => {
  if (readAmount(price)) return { currency, price: amountText(price), whole: wholeAmount(price) }
  const days = Number(bookableDays) || 0
  return { instead: days > 0 ? $t('BookableDays', days) : '' }
}
