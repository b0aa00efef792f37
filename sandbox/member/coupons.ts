import type { Coupon } from '@/service/finance'
import { addDays, dayText, today } from '@/service/days'
import type { Member } from '../members'
import type { Words } from '../words'
import { registerText } from './finance-texts'

const cashTitle = (amount: number): Words => [
  `CNY ${amount} off`,
  `立减 CNY ${amount}`,
  `CNY ${amount} Rabatt`,
  `CNY ${amount} 割引`,
  `CNY ${amount} 할인`,
]
const until = (day: string): Words => [`until ${day}`, `有效期至 ${day}`, `bis ${day}`, `${day}まで`, `${day}까지`]

let count = 0

/** A discount on one booking, valid for half a year. */
export const cashCoupon = (amount: number): Coupon => {
  const serial_num = `8802${String(++count).padStart(8, '0')}`
  const title = registerText(cashTitle(amount))
  return {
    serial_num,
    serial_str: `No. ${serial_num}`,
    type: 1,
    amount_show: amount,
    precent_amount: 10,
    currency_code: 'CNY',
    max_deduction_amount: 0,
    max_deduction_amount_str: '',
    title_str: title,
    title_str_pc: title,
    date_str: registerText(until(dayText(addDays(today(), 183)))),
    apply_lan: 'Golf, hotels and travel packages',
  }
}

export const giveCoupon = ({ finance }: Member, coupon: Coupon) => {
  finance.coupon_list.unshift(coupon)
}

/** Each member can use a code once. Returns the code's amount, or why it was refused. */
const useCode = (kind: RegExp) => (member: Member, typed: string) => {
  const code = typed.trim().toUpperCase()
  const amount = Number(kind.exec(code)?.[1])
  if (!amount) return 'unknown'
  if (member.codes.has(code)) return 'used'
  member.codes.add(code)
  return amount
}

/** GOLF50 is a coupon for CNY 50. */
export const useCouponCode = useCode(/^GOLF([1-9]0|1\d0)$/)
/** GIFT-500-AB12 is a gift card with CNY 500. */
export const useGiftCard = useCode(/^GIFT-([1-9]\d{2,3})-[A-Z0-9]{4}$/)
