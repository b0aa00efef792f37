import type { PaymentSecret } from '@/booking/pay/payment-secret'
import type { Consume } from '@/booking/pay/service'
import { hundredths } from '@/service/money'
import { convert } from '../money'
import { accept, orderNamed, takePart } from './life'
import { dueOnline, type Order, type Paid } from './order'
import { heldBy } from './purse'
import type { reasons } from './words'
import { openPayment, ordersFor } from './payments'
import { openCashier } from './cashier'
import { checkPayPassword } from './pay-password'
import { openSecret } from './trade-keys'

/** A payment as every request comes to it. */
export interface Charge {
  order: Order
  /** How much of the balance and of the prepaid card may be used, in hundredths. */
  balance: number
  card: number
  password: string
  method: 'WECHAT' | 'ALIPAY' | 'CHINAPAY' | 'LAKALA' | 'ALLINPAY'
  foreignCard?: PaymentSecret
  /** The answer has no field for a bank's page, so a card from abroad is charged at once. */
  withoutBankPage?: true
}

export type Charged =
  | { paid: true }
  | { consume: Consume }
  | { bankPage: string }
  | { refused: keyof typeof reasons | 'paidAlready' | 'badCard' }

/** Per cent on top of the price. */
export const surcharges = { ALLINPAY: 3, LAKALAPAY: 0.6 }

const inYuan = (order: Order) => hundredths(convert(dueOnline(order), order.currency, 'CNY'))

/** The balance pays first, then the card, and the rest comes from outside. */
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

/** Takes the money when it comes, unless the order was paid or cancelled meanwhile, or a wallet has been emptied. */
const taker = (order: Order, parts: Paid[]) => {
  const { stage } = order
  return () => {
    const held = heldBy(order.member)
    const covered = parts.every(({ from, yuan }) => from === 'outside' || held[from] >= yuan)
    if (sumOf(parts) !== inYuan(order)) return false
    if (orderNamed(order.id)?.stage !== stage || !dueOnline(order) || !covered) return false
    accept(order, parts)
    return true
  }
}

/** Sixteen digits, a month to come, and three or four digits from the back. */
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

/** Charged in the order's own currency, and on top of it begun units count whole. */
const withSurcharge = (order: Order, rest: number, percent: number) => {
  const { currency } = order
  const due = currency === 'CNY' ? rest : hundredths(dueOnline(order))
  return `${currency} ${(due / 100 + Math.ceil((due * hundredths(percent)) / 1_000_000)).toFixed(2)}`
}

export const charge = (wanted: Charge): Charged => {
  const { order, method } = wanted
  let parts = split(wanted)
  const rest = parts.find(({ from }) => from === 'outside')?.yuan ?? 0
  const fault = faultOf(wanted, rest)
  if (fault) return fault
  // What a wallet has is taken at once, and the order waits for the rest.
  if (rest && order.stage === 'unpaid') {
    takePart(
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
