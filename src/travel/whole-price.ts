import { amountText, readAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'

/** What a package costs in all, in CNY. Some prices have to be asked for. */
export const wholePrice = (amount: Amount | undefined) => `CNY\u00a0${readAmount(amount) ? amountText(amount) : '???'}`
