/*
 * Checks a member's request for ski tickets and turns it into an order. The ticket is checked
 * first, then the wish is read and priced, and the request is tested against both. Only when no
 * fault is found is the order kept and the coupon and points spent, so a refused request leaves
 * neither an order nor a change in the wallet.
 */
import { dayText, readDay } from '@/service/days'
import type { SkiOrderRequest } from '@/ski/service'
import { accept } from '../../booking/lifecycle'
import { keepOrder } from '../../booking/order'
import { spend } from '../../booking/wallets'
import { reasons } from '../../booking/words'
import { refuse, type Arrived, type Caller } from '../../commands'
import type { Member } from '../../members'
import { sayIn, type Words } from '../../words'
import { ticketOf, type Ticket } from '../tickets'
import { quote, type SkiBooking } from './booking'
import { skiOrderAnswers } from './row'

type Request = Arrived<SkiOrderRequest>

const maxTickets = 100
/**
 * Points are spent in multiples of this. As a point is worth one hundredth, a step is worth 10
 * yuan.
 */
const step = 1000
const wrongCount: Words = [
  `Please order between 1 and ${maxTickets} tickets.`,
  `每单可购 1 至 ${maxTickets} 张。`,
  `Bitte bestellen Sie 1 bis ${maxTickets} Karten.`,
  `1〜${maxTickets}枚の範囲でご注文ください。`,
  `1~${maxTickets}장까지 주문할 수 있습니다.`,
]

const soldOut = 20009
/**
 * Returns a refusal, or undefined if the ticket can be booked on that date.
 */
export const faultOfTicket = (ticket: Ticket | undefined, { language }: Pick<Caller, 'language'>, date: string) => {
  const say = sayIn(language)
  // Days are compared as text, which leaves out the time of day. A date that cannot be read
  // becomes the start of 1970 and so matches no ticket on sale.
  if (!ticket || dayText(ticket.day) !== dayText(readDay(date) ?? new Date(0))) return refuse(say(reasons.noPlan))
  if (ticket.soldOut) return refuse(say(reasons.soldOut), soldOut)
}

/**
 * Returns the reason as Words, or undefined if all is well. The last step of points may go beyond
 * the price: with 2500 hundredths left to pay, 3000 points pass because 500 are in excess, but
 * 4000 are refused because 1500 are.
 */
const faultOf = (request: Request, { finance }: Member, wish: ReturnType<typeof wishIn>, { off }: Sum) => {
  const [count, points] = [Number(request.booking_count), Number(request.points)]
  // An empty count becomes 0 and a text becomes NaN; both are refused here.
  if (!Number.isInteger(count) || count < 1 || count > maxTickets) return wrongCount
  if (!request.contact_name || !request.contact_phone) return reasons.contact
  const isMisused = wish.coupon?.type === 1 && wish.coupon.currency_code !== 'CNY'
  // A number that is not among the member's coupons has left wish.coupon undefined.
  if (request.coupon_no && (!wish.coupon || isMisused)) return reasons.coupon
  // Only whole steps, limited by the member's points and by the price.
  if (points % step || points < 0 || points > finance.total_points || points - off.points >= step) return reasons.points
}
type Sum = ReturnType<typeof quote>

const wishIn = ({ booking_count, coupon_no, points }: Request, { finance }: Member) => ({
  count: Number(booking_count),
  coupon: finance.coupon_list.find(({ serial_num }) => serial_num === coupon_no),
  points: Number(points),
})

const halfAnHour = 30 * 60_000

export const takeTickets = (request: Request, member: Member, caller: Caller) => {
  const ticket = ticketOf(request.price_id)
  const gone = faultOfTicket(ticket, caller, request.booking_date)
  if (gone || !ticket) return gone!
  const wish = wishIn(request, member)
  const sum = quote(ticket, wish)
  const fault = faultOf(request, member, wish, sum)
  if (fault) return refuse(sayIn(caller.language)(fault))
  const made = Date.now()
  // The quote is in hundredths, the order in yuan, hence the divisions. Each setHours works on a
  // copy of the day, so the ticket's own date stays untouched. The points in spent are those
  // requested, while off holds those that counted towards the price.
  const order = keepOrder<SkiBooking>({
    member,
    vertical: 'ski',
    made,
    payUntil: made + halfAnHour,
    begins: new Date(ticket.day).setHours(8, 30),
    ends: new Date(ticket.day).setHours(16, 30),
    currency: 'CNY',
    total: sum.total / 100,
    price: sum.due / 100,
    cancelTerms: ticket.kind.cancel,
    spent: { coupon: wish.coupon, points: wish.points },
    earns: 0,
    answers: skiOrderAnswers,
    ticket,
    count: wish.count,
    off: sum.off,
    contact: { name: request.contact_name, phone: request.contact_phone, email: request.contact_email },
  })
  spend(member, order.spent)
  // If coupon and points cover the whole price, no payment will follow, so the order is accepted
  // at once.
  if (!sum.due) accept(order, [])
  return { succeed: 1, data: { order_id: order.id } }
}
