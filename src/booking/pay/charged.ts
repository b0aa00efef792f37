import { hundredths, type Amount, type Money } from '@/service/money'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill, Choice } from './pay-page'
import { surchargeOn } from './surcharges'

/** What a payment has taken. */
export interface Charged extends Money {
  /** Per cent that the method asks for on top of the price. */
  percent?: Amount
  /** That surcharge, which is part of the sum. Nothing where a wallet pays some of the price: the service reckons it then. */
  surcharge?: number
}

const takingYuan: MethodName[] = ['WECHAT', 'ALIPAY', 'ALIPAY-17']

/** These methods charge CNY, whatever the order's currency is. */
export const isChargedInYuan = ({ currency }: Bill, { string }: PayMethod) =>
  currency !== 'CNY' && takingYuan.includes(string)

/** Nothing where the service has not told it. */
export const chargedFor = (bill: Bill, { method, wallets }: Choice, percent: Amount = 0): Charged | undefined => {
  if (isChargedInYuan(bill, method)) return hundredths(bill.inYuan) ? { code: 'CNY', amount: bill.inYuan! } : undefined
  const due = { code: bill.currency, amount: bill.due }
  const held = Object.values(wallets).reduce<number>((sum, amount) => sum + hundredths(amount), 0)
  if (!hundredths(percent) || held >= hundredths(bill.due)) return due
  if (held) return { ...due, percent }
  const surcharge = surchargeOn(bill.due, percent)
  return { ...due, amount: (hundredths(bill.due) + surcharge * 100) / 100, percent, surcharge }
}
