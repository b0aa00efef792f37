import { amountText, readAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'

/** The total price in CNY, or "???" for packages priced on request. */
export const wholePrice = (amount: Amount | undefined) => `CNY\u00a0${readAmount(amount) ? amountText(amount) : '???'}`
