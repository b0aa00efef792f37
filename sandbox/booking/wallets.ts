/*
 * Keeps a member's money, points and coupons in step with an order by changing the member's
 * finance record in place. returnMoney and giveBack undo takeMoney and spend when they get the
 * same values.
 */
import { hundredths } from '@/service/money'
import type { Member } from '../members'
import type { Order, Paid } from './order'

/** Charges and refunds members' wallets, points and coupons. Money is in hundredths of CNY. */

export const heldBy = ({ finance: { user_money, qlm } }: Member) => ({
  balance: hundredths(user_money),
  card: hundredths(qlm.qmx_balance),
})

const move = ({ finance }: Member, { from, yuan }: Paid) => {
  // `yuan` holds hundredths: a part of -250 on a balance of 10 gives (1000 - 250) / 100 = 7.5.
  if (from === 'balance') finance.user_money = (hundredths(finance.user_money) + yuan) / 100
  if (from === 'card') finance.qlm.qmx_balance = (hundredths(finance.qlm.qmx_balance) + yuan) / 100
}

export const takeMoney = (member: Member, parts: Paid[]) =>
  parts.forEach(({ from, yuan }) => move(member, { from, yuan: -yuan }))
export const returnMoney = (member: Member, parts: Paid[]) => parts.forEach(part => move(member, part))

export const spend = ({ finance }: Member, { coupon, points }: Order['spent']) => {
  finance.total_points -= points
  if (!coupon) return
  finance.coupon_list = finance.coupon_list.filter(other => other !== coupon)
  finance.coupon_use_yes.push(coupon)
}

/**
 * A returned coupon goes to the end of the list, not to its former place.
 */
export const giveBack = ({ finance }: Member, { coupon, points }: Order['spent']) => {
  finance.total_points += points
  if (!coupon) return
  finance.coupon_use_yes = finance.coupon_use_yes.filter(other => other !== coupon)
  finance.coupon_list.push(coupon)
}
