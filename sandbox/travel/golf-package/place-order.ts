/*
 * Turns a request for a customised package into an order, or into the reason for refusing it. The
 * amount due is worked out here from the package, coupon and points, and the total in the request
 * must equal it. Only after these checks is the order booked and the coupon and points spent, so a
 * refusal leaves the member's wallet as it was.
 */
import { hundredths } from '@/service/money'
import type { PackageRequest } from '@/travel/golf-package/service'
import { accept } from '../../booking/lifecycle'
import { spend } from '../../booking/wallets'
import { reasons as orderReasons } from '../../booking/words'
import type { Arrived } from '../../commands'
import { couponOff } from '../../booking/coupon-off'
import type { Member } from '../../members'
import type { Text } from '../../words'
import { bookPackage } from './booking'
import type { Customised } from './customised'
import { reasons } from './texts'

type Request = Arrived<PackageRequest>
const chinese = '1'

/** The price after coupon and points, in hundredths (a point is worth one), or why they are refused. */
const dueFor = ({ price }: Customised, { serial_num, use_points }: Request, { finance }: Member): number | Text => {
  const coupon = finance.coupon_list.find(other => other.serial_num === serial_num)
  // A serial number that matches none of the member's coupons leaves `coupon` undefined and is
  // refused here too.
  if (serial_num && coupon?.currency_code !== 'CNY') return orderReasons.coupon
  // A coupon worth more than the package brings the price to zero, not below.
  const left = Math.max(0, price - (coupon ? couponOff(coupon, price) : 0))
  const points = Number(use_points)
  // The negated comparison also catches NaN. With 500000 left, 1000 points give 499000 due, while
  // 1500 are refused because 500 remain after dividing by 1000.
  if (!(points >= 0) || points % 1000 || points > Math.min(left, finance.total_points)) return orderReasons.points
  return left - points
}

const faultOf = (
  { party }: Customised,
  { names, name, phone, area_code, email }: Request,
  language: string,
): Text | undefined => {
  if (names.length !== party.people || !names.every(Boolean)) return reasons.travellers
  // Only customers using Chinese may leave out the email address.
  if (!name || !phone || !area_code || (!email && language !== chinese)) return orderReasons.contact
}

/** Checks and creates an order for a customised package. */
export const takePackage = (customised: Customised, request: Request, member: Member, language: string) => {
  const due = dueFor(customised, request, member)
  // Missing names or contact details are reported before a problem with coupon or points.
  const fault = faultOf(customised, request, language) ?? (typeof due === 'number' ? undefined : due)
  if (fault || typeof due !== 'number') return { fault: fault! }
  if (hundredths(request.total_price) !== due) return { fault: orderReasons.price }

  const spent = {
    coupon: member.finance.coupon_list.find(({ serial_num }) => serial_num === request.serial_num),
    points: Number(request.use_points),
  }
  const ordered = {
    customised,
    travellers: request.names.map((name, index) => ({ name, nation: request.countrys[index] ?? '' })),
    name: request.name,
    phone: `+${request.area_code} ${request.phone}`,
    email: request.email,
    remark: request.remarks,
  }
  const order = bookPackage(member, ordered, { due, spent })
  spend(member, spent)
  // With nothing to pay, no payment would move the order on, so it is accepted at once.
  if (!due) accept(order, [])
  return { order }
}
