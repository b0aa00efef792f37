import { hundredths, type Money } from '@/service/money'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill } from './pay-page'

const takingYuan: MethodName[] = ['WECHAT', 'ALIPAY', 'ALIPAY-17']

/** These methods charge CNY, whatever the order's currency is. */
export const isChargedInYuan = ({ currency }: Bill, { string }: PayMethod) =>
  currency !== 'CNY' && takingYuan.includes(string)

/** What a payment takes, as the service has told it. Nothing where it has not. */
export const chargedFor = (bill: Bill, method: PayMethod): Money | undefined => {
  if (!isChargedInYuan(bill, method)) return { code: bill.currency, amount: bill.due }
  return hundredths(bill.inYuan) ? { code: 'CNY', amount: bill.inYuan! } : undefined
}
