import { hundredths, type Amount, type Money } from '@/service/money'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill, Choice } from './pay-page'
import { surchargeOn } from './surcharges'

/** The sum charged by a payment. */
export interface Charged extends Money {
  /** The method's surcharge in percent. */
  percent?: Amount
  /** The surcharge included in the sum. Undefined if a wallet pays a part: the service calculates it then. */
  surcharge?: number
}

const methodsInYuan: MethodName[] = ['WECHAT', 'ALIPAY', 'ALIPAY-17']

/** Whether the method charges CNY although the order is in another currency. */
export const isChargedInYuan = ({ currency }: Bill, { string }: PayMethod) =>
  currency !== 'CNY' && methodsInYuan.includes(string)

/** Undefined if the service hasn't sent the amount in CNY, or the surcharge. */
export const chargedFor = (bill: Bill, { method, wallets }: Choice, percent?: Amount): Charged | undefined => {
  if (isChargedInYuan(bill, method)) return hundredths(bill.inYuan) ? { code: 'CNY', amount: bill.inYuan! } : undefined
  const due = { code: bill.currency, amount: bill.due }
  const held = Object.values(wallets).reduce<number>((sum, amount) => sum + hundredths(amount), 0)
  if (held >= hundredths(bill.due)) return due
  if (percent === undefined) return
  if (!hundredths(percent)) return due
  if (held) return { ...due, percent }
  const surcharge = surchargeOn(bill.due, percent)
  return { ...due, amount: (hundredths(bill.due) + surcharge * 100) / 100, percent, surcharge }
}
