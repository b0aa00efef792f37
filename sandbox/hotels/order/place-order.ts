/*
 * Checks an order request against the sandbox's own offers and creates the order. `findOffer`
 * resolves the plan and the stay, and serves the price request as well. `takeHotelOrder` goes on
 * to the hotel, the names, the contact, the price and the coupon, and stops at the first that
 * fails. The booking is made and the coupon spent only after these checks, so a refusal changes
 * nothing.
 */
import type { HotelOrderRequest } from '@/hotels/order-form/submit/stay-request'
import { hundredths } from '@/service/money'
import { accept } from '../../booking/lifecycle'
import { spend } from '../../booking/wallets'
import { reasons as common } from '../../booking/words'
import type { Arrived } from '../../commands'
import type { Member } from '../../members'
import type { Words } from '../../words'
import { costOf, isOffered, offerNamed, readStay, type Offer, type Stay } from '../stay-cost'
import { bookStay } from './booking'
import { reasons } from './words'

type Request = Arrived<HotelOrderRequest>

const maxRooms = 5

/** Finds the requested plan, if it is available for all nights. */
export const findOffer = (
  asked: Pick<
    Request,
    | 'booking_plan_id'
    | 'room_type_id'
    | 'supplier_id'
    | 'start_date'
    | 'end_date'
    | 'room_count'
    | 'adults'
    | 'children'
  >,
): { offer: Offer; stay: Stay } | { refused: Words } => {
  // A room's ID starts with the ID of its hotel, and a plan's with that of its room.
  const offer = offerNamed((asked.room_type_id ?? '').slice(0, -1), asked.booking_plan_id)
  const stay = readStay(asked)
  // The plan's ID alone is not enough: the room and the supplier in the request must be those of
  // the offer found. The hotel is the room's ID without its last character, so '52101' leads to
  // '5210'.
  const matches = String(offer?.room.id) === asked.room_type_id && String(offer?.supplier.id) === asked.supplier_id
  if (!offer || !stay || !matches || stay.rooms > maxRooms) return { refused: common.noPlan }
  return isOffered(offer, stay) ? { offer, stay } : { refused: reasons.full }
}

/**
 * `adults` counts per room, and rooms are numbered from 1 in the list. For 2 rooms with 2 adults,
 * two names must carry room 1 and two must carry room 2. Names of nothing but spaces don't count.
 */
const hasAllNames = ({ person_list }: Request, { rooms, adults }: Stay) =>
  Array.from({ length: rooms }, (_, room) => person_list.filter(({ room_id }) => Number(room_id) === room + 1)).every(
    guests => guests.length === adults && guests.every(guest => guest.first_name.trim() && guest.last_name.trim()),
  )

/** Checks and creates a hotel order. */
export const takeHotelOrder = (request: Request, member: Member): { id: string } | { refused: Words } => {
  const found = findOffer(request)
  if ('refused' in found) return found
  const { offer, stay } = found
  if (String(offer.hotel.id) !== request.hotel_id) return { refused: common.noPlan }
  if (!hasAllNames(request, stay)) return { refused: reasons.guests }
  if (!request.contact_name || !request.phone) return { refused: common.contact }
  // `total` is for one room, while the request holds the sum for all rooms, before the coupon and
  // the card discount. Comparing in hundredths avoids false differences from fractions.
  if (hundredths(request.total_price) !== hundredths(costOf(offer, stay, true).total) * stay.rooms)
    return { refused: common.price }
  const coupon = member.finance.coupon_list.find(({ serial_num }) => serial_num === request.coupon_sn)
  // If no coupon has this number, its currency is undefined, so the one comparison refuses unknown
  // coupons as well as those in other currencies.
  if (request.coupon_sn && coupon?.currency_code !== 'CNY') return { refused: common.coupon }

  const spent = { coupon, points: 0 }
  const order = bookStay({
    member,
    offer,
    stay,
    spent,
    guests: request.person_list.map(guest => `${guest.first_name}/${guest.last_name}`),
    contact: { name: request.contact_name, phone: request.phone_area_code + request.phone, email: request.email },
    arrival: request.estimated_checkin_time,
  })
  spend(member, spent)
  // A coupon can cover the whole price. Nothing is left to pay then, so the order is accepted
  // right away.
  if (!order.price) accept(order, [])
  return { id: order.id }
}
