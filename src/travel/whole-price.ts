import type { PriceLine } from '@/booking/form/price-line'
import { amountText, readAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'

/** The total price in CNY, or "???" for packages priced on request. */
export const wholePrice = (amount: Amount | undefined) => `CNY\u00a0${readAmount(amount) ? amountText(amount) : '???'}`

export const wholePriceLine = (label: string, amount: Amount): PriceLine =>
  readAmount(amount) ? { label, money: { code: 'CNY', amount } } : { label, text: wholePrice(amount) }
