/*
 * Checks a purchase request and turns it into a kept order. partsOf splits the price into what is
 * due now and the balance, and takePurchase either refuses in the caller's language or keeps the
 * order and returns its number. Amounts are calculated in hundredths and divided by 100 only when
 * they enter the order.
 */
import { payModes, type ClubMarketCommands } from '@/club-market/service'
import { hundredths } from '@/service/money'
import { accept } from '../../booking/lifecycle'
import { keepOrder } from '../../booking/order'
import { reasons } from '../../booking/words'
import { refuse, type Arrived, type Caller } from '../../commands'
import type { Member } from '../../members'
import { sayIn } from '../../words'
import { offerOf, type Plan } from '../memberships'
import { refusals } from '../words'
import { clubOrderAnswers } from './row'
import { left, type ClubBooking } from './stock'

type Request = Arrived<ClubMarketCommands['M_SUBMIT_MEMBERSHIP_ORDER']['sends']>

const day = 24 * 3600_000
const depositShare = 0.2

/** The total, the amount due now and the balance, in hundredths. */
export const partsOf = ({ price, payMode }: Plan, quantity: number) => {
  const total = hundredths(price) * quantity
  // This needs ?? and not ||, because 0 is a real result for payment at the club; modes not listed
  // fall back to the total. Two at 150,000 with a deposit give a first part of 6,000,000 and a
  // balance of 24,000,000.
  const first = { [payModes.deposit]: Math.round(total * depositShare), [payModes.later]: 0 }[payMode] ?? total
  return { total, first, balance: payMode === payModes.deposit ? total - first : 0 }
}

/** Places an order if it is valid. The price is the service's own, not the request's. */
export const takePurchase = (request: Request, member: Member, { language }: Caller) => {
  const say = sayIn(language)
  const offer = offerOf(request.price_id)
  const quantity = Number(request.quantity)
  // A price id is accepted only together with the id of its own membership.
  if (!offer || offer.membership.id !== Number(request.membership_id)) return refuse(say(refusals.gone))
  // A missing quantity becomes NaN and fails isInteger. Nothing is awaited between this check and
  // keepOrder, so no other order can take the stock in between.
  if (!Number.isInteger(quantity) || quantity < offer.membership.kind.minQuantity || quantity > left(offer.plan))
    return refuse(say(refusals.quantity))
  if (!request.contact_name || !request.contact_phone) return refuse(say(reasons.contact))
  const { total, first, balance } = partsOf(offer.plan, quantity)
  const made = Date.now()
  const order = keepOrder<ClubBooking>({
    member,
    vertical: 'club',
    made,
    payUntil: made + 3 * day,
    begins: made + 14 * day,
    ends: made + 15 * day,
    currency: offer.membership.club.country.currency,
    total: total / 100,
    price: first / 100,
    balance: balance / 100 || undefined,
    cancelTerms: 'FREE_CANCEL',
    spent: { points: 0 },
    earns: 0,
    answers: clubOrderAnswers,
    offer,
    quantity,
    contact: { name: request.contact_name, phone: request.contact_phone, email: request.contact_email },
  })
  // With nothing to pay, no payment would move the order on, so it is accepted at once.
  if (!first) accept(order, [])
  return { succeed: 1, data: { order_id: order.sn, paid: 0 } }
}
