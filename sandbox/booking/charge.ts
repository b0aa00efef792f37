import type { PaymentSecret } from '@/booking/pay/payment-secret'
import type { Consume } from '@/booking/pay/service'
import { hundredths } from '@/service/money'
import { convert } from '../money'
import { accept, orderByNumber, acceptPart } from './lifecycle'
import { dueOnline, type Order, type Paid } from './order'
import { heldBy } from './wallets'
import type { reasons } from './words'
import { openPayment, ordersFor } from './payments'
import { openCashier } from './cashier'
import { checkPayPassword } from './pay-password'
import { openSecret } from './trade-keys'

/** A payment, whatever request it came with. */
export interface Charge {
  order: Order
  /** The maximum to charge from the balance and from the prepaid card, in hundredths. */
  balance: number
  card: number
  password: string
  method: 'WECHAT' | 'ALIPAY' | 'CHINAPAY' | 'LAKALA' | 'ALLINPAY'
  foreignCard?: PaymentSecret
  /** Charges a foreign card at once, as the answer has no field for the bank's page. */
  withoutBankPage?: true
}

export type Charged =
  | { paid: true }
  | { consume: Consume }
  | { bankPage: string }
  | { refused: keyof typeof reasons | 'paidAlready' | 'badCard' }

/** In percent. */
export const surcharges = { ALLINPAY: 3, LAKALAPAY: 0.6 }

const inYuan = (order: Order) => hundredths(convert(dueOnline(order), order.currency, 'CNY'))

/** The balance pays first, then the card, and another payment method pays the rest. */
const split = ({ order, balance, card }: Charge) => {
  const held = heldBy(order.member)
  const due = inYuan(order)
  const fromBalance = Math.min(due, balance, held.balance)
  const fromCard = Math.min(due - fromBalance, card, held.card)
  const parts: Paid[] = [
    { from: 'balance', yuan: fromBalance },
    { from: 'card', yuan: fromCard },
    { from: 'outside', yuan: due - fromBalance - fromCard },
  ]
  return parts.filter(({ yuan }) => yuan > 0)
}

const sumOf = (parts: Paid[]) => parts.reduce((sum, { yuan }) => sum + yuan, 0)

/** Accepts the payment when it arrives, unless the order was paid or cancelled meanwhile, or a wallet is empty. */
const taker = (order: Order, parts: Paid[]) => {
  const { stage } = order
  return () => {
    const held = heldBy(order.member)
    const covered = parts.every(({ from, yuan }) => from === 'outside' || held[from] >= yuan)
    if (sumOf(parts) !== inYuan(order)) return false
    if (orderByNumber(order.id)?.stage !== stage || !dueOnline(order) || !covered) return false
    accept(order, parts)
    return true
  }
}

/** Checks the number, the expiry date and the security code. */
const isGoodCard = ([, number = '', month = '', year = '', code = '']: string[]) =>
  /^\d{14,16}$/.test(number) &&
  /^\d\d$/.test(year) &&
  /^(0[1-9]|1[0-2])$/.test(month) &&
  /^\d{3,4}$/.test(code) &&
  new Date(2000 + Number(year), Number(month)) > new Date()

const faultOf = (
  { order, balance, card, password, method, foreignCard }: Charge,
  rest: number,
): Charged | undefined => {
  if (order.stage === 'cancelled') return { refused: 'overdue' }
  if (!dueOnline(order)) return { refused: 'paidAlready' }
  if (order.currency !== 'CNY' && (balance || card)) return { refused: 'yuanOnly' }
  if (card) {
    const checked = checkPayPassword(order.member, password)
    if (checked !== 'right') return { refused: checked === 'wrong' ? 'wrongPassword' : 'locked' }
  }
  if (!rest || method !== 'ALLINPAY') return
  const lines = foreignCard && openSecret(foreignCard, order.id)
  if (!lines || !isGoodCard(lines)) return { refused: 'badCard' }
}

/** In the order's currency. The surcharge is rounded up to whole units. Goods and plans have none. */
const withSurcharge = (order: Order, rest: number, usual: number) => {
  const { currency, vertical, brings } = order
  const percent = vertical === 'mall' || brings?.money.length === 0 ? 0 : usual
  const due = currency === 'CNY' ? rest : hundredths(dueOnline(order))
  return `${currency} ${(due / 100 + Math.ceil((due * hundredths(percent)) / 1_000_000)).toFixed(2)}`
}

export const charge = (wanted: Charge): Charged => {
  const { order, method } = wanted
  let parts = split(wanted)
  const rest = parts.find(({ from }) => from === 'outside')?.yuan ?? 0
  const fault = faultOf(wanted, rest)
  if (fault) return fault
  // Wallets are charged at once, and the order stays unpaid until the rest arrives.
  if (rest && order.stage === 'unpaid') {
    acceptPart(
      order,
      parts.filter(({ from }) => from !== 'outside'),
    )
    parts = parts.filter(({ from }) => from === 'outside')
  }
  const take = taker(order, parts)
  const isCharged = !rest || (method === 'ALLINPAY' && wanted.withoutBankPage)
  if (isCharged) return take() ? { paid: true } : { refused: 'overdue' }
  const inYuan = `CNY ${(rest / 100).toFixed(2)}`
  if (method === 'ALLINPAY') return { bankPage: openCashier(withSurcharge(order, rest, surcharges.ALLINPAY), take) }
  if (method === 'LAKALA')
    return { consume: { pay_url: openCashier(withSurcharge(order, rest, surcharges.LAKALAPAY), take) } }
  if (method === 'CHINAPAY') return { consume: { mUrl: openCashier(inYuan, take) } }
  const { wechat, alipay } = ordersFor(openPayment(take))
  return { consume: method === 'WECHAT' ? wechat : { pay_info: alipay } }
}
