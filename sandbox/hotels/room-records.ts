/*
 * Lists the rooms and plans that one supplier has for a stay at a hotel. `roomRecords` groups the
 * offers by room, and `planRecord` turns each offer into a plan with texts and prices in the
 * customer's language and currency. Prices here are per night, whereas the booking form shows the
 * total of the stay.
 */
import type { RoomPlan, RoomType } from '@/hotels/hotel'
import type { Customer } from '../customer'
import { inVaryingFormat } from '../varying-format'
import { serviceIcon } from '../marks'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import type { Words } from '../words'
import { cancelRules } from './cancel-rules'
import type { Hotel } from './hotels'
import { roomsOf } from './rooms'
import { costOf, offersFor, roomsLeft, type Offer, type Stay } from './stay-cost'

const network: [icon: string, name: Words] = ['wifi', ['Wi-Fi', '无线网络', 'WLAN', 'Wi-Fi', '와이파이']]

const planRecord = (offer: Offer, stay: Stay, { say, currency }: Customer): RoomPlan => {
  const { plan, room } = offer
  // The booking form passes a further `true` to `costOf`, which is left out here, so the two may
  // differ in price.
  const cost = costOf(offer, stay)
  const inCurrency = (yuan: number) => convert(yuan, 'CNY', currency)
  // Breakfast is recognised by its `cup` icon, so a service with that icon marks the plan as
  // including a meal. Without tax, the text for it stays empty instead of showing a zero.
  return {
    booking_plan_id: offer.id,
    plan_name: say(plan.name),
    service_list: [...plan.services, ['hotel', room.beds] as const, network].map(([icon, name]) => ({
      icon: serviceIcon(icon),
      service_name: say(name),
    })),
    is_able_to_cancel: plan.cancel === 'REFUSE_CANCEL' ? 0 : 1,
    cancel_rule: say(cancelRules[plan.cancel]),
    currency_code: currency,
    prepay_price: inCurrency(cost.perNight),
    qlm_discount_amount: inCurrency(cost.cardOffPerNight),
    tax_fee: inCurrency(cost.taxPerNight),
    show_tax_fee: cost.taxPerNight ? `${currency} ${inCurrency(cost.taxPerNight)}` : '',
    plan_tag: plan.tag ? [{ tag_name: say(plan.tag.name), color: plan.tag.color }] : [],
    surplus_room: roomsLeft(offer, stay),
    is_offer_meal: plan.services.some(([icon]) => icon === 'cup') ? 1 : 0,
    room_bed_category: room.bed,
    bed_type: say(room.beds),
  }
}

/** The rooms that a supplier offers for a stay. */
export const roomRecords = (hotel: Hotel, supplier: string, stay: Stay, customer: Customer): RoomType[] => {
  const offers = offersFor(hotel, supplier, stay)
  return roomsOf(hotel).flatMap(room => {
    const plans = offers.filter(offer => offer.room.id === room.id).map(offer => planRecord(offer, stay, customer))
    // An empty list makes `flatMap` drop the room. Without this, the lowest price of no plans
    // would be Infinity.
    if (!plans.length) return []
    // One room in five has no pictures of its own.
    const pictures = room.id % 5 === 1 ? [] : [0, 1, 2].map(index => pictureAddress(`room-${room.id + index * 7}`))
    // Room 32 has the pictures room-32, room-39 and room-46; room 31 has none, as 31 % 5 is 1, and
    // gets an empty `main_pic` and banner.
    return inVaryingFormat(hotel.id, {
      room_type_id: room.id,
      room_type_name: customer.say(room.name),
      supplier_id: Number(supplier),
      min_price: Math.min(...plans.map(plan => Number(plan.prepay_price))),
      main_pic: pictures[0] ?? '',
      banner: pictures.map(img_url => ({ img_url })),
      plan_list: plans,
    })
  })
}
