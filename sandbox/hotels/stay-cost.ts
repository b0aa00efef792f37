import { addDays, dayText, daysBetween, readDay } from '@/service/days'
import { hundredths } from '@/service/money'
import { seededRandom } from '../random.mjs'
import { taxOf } from './facts'
import { hotelOf, type Hotel } from './hotels'
import { roomsOf, type Room } from './rooms'
import { planKinds, suppliersOf, type PlanKind, type Supplier } from './suppliers'

/** Offers of a hotel and their prices, for the hotel's page, the booking form and orders. */

/** A room with a plan from one supplier. */
export interface Offer {
  /** The service calls it `booking_plan_id`. */
  id: string
  hotel: Hotel
  room: Room
  supplier: Supplier
  plan: PlanKind
}

export interface Stay {
  nights: Date[]
  rooms: number
  /** Per room. */
  adults: number
  children: number
}

interface StayFields {
  start_date: string
  end_date: string
  room_count: string
  adults: string
  /** Ages, joined by commas. */
  children?: string
}

/** Undefined for invalid or past days. */
export const readStay = ({ start_date, end_date, room_count, adults, children }: StayFields): Stay | undefined => {
  const [from, to] = [readDay(start_date), readDay(end_date)]
  if (!from || !to || from < addDays(new Date(), -1) || to <= from) return
  return {
    nights: Array.from({ length: daysBetween(from, to) }, (_, night) => addDays(from, night)),
    rooms: Number(room_count) || 1,
    adults: Number(adults) || 1,
    children: children ? children.split(',').length : 0,
  }
}

/** The hotel itself sells all its rooms, other suppliers only some. */
const offersOf = (hotel: Hotel, supplier: Supplier): Offer[] => {
  if (supplier.fault) return []
  const { chance } = seededRandom(`offers ${hotel.id} ${supplier.id}`)
  const own = supplier.changesRooms && supplier.priceFactor === 1
  return roomsOf(hotel)
    .filter(() => own || chance(0.5))
    .flatMap(room =>
      planKinds
        .filter(({ id }) => (own && id === 1) || chance(0.5))
        .map(plan => ({ id: `${room.id}-${supplier.id}-${plan.id}`, hotel, room, supplier, plan })),
    )
}

/** The number of rooms available for all nights of a stay. */
export const roomsLeft = ({ hotel, room }: Offer, { nights }: Stay) =>
  Math.min(
    ...nights.map(night => {
      const { chance, whole } = seededRandom(`left ${room.id} ${dayText(night)}`)
      const full = seededRandom(`full ${hotel.id} ${dayText(night)}`).chance(0.04)
      return full || chance(0.08) ? 0 : whole(1, 24)
    }),
  )

const fits = ({ room }: Offer, { adults, children, rooms }: Stay) =>
  adults <= room.sleeps && adults + Math.ceil(children / rooms) <= room.sleeps + 1

export const isOffered = (offer: Offer, stay: Stay) => fits(offer, stay) && roomsLeft(offer, stay) >= stay.rooms

export const offersFor = (hotel: Hotel, supplier: number | string, stay: Stay) =>
  suppliersOf(hotel)
    .filter(({ id }) => id === Number(supplier))
    .flatMap(found => offersOf(hotel, found))
    .filter(offer => isOffered(offer, stay))

/** Includes sold-out offers. */
export const offerNamed = (hotel: number | string, booking_plan_id: string) => {
  const found = hotelOf(hotel)
  return (
    found &&
    suppliersOf(found)
      .flatMap(supplier => offersOf(found, supplier))
      .find(({ id }) => id === booking_plan_id)
  )
}

/** From January. */
const monthFactors = [1.05, 1.15, 0.95, 1, 1.05, 0.95, 1.1, 1.15, 0.95, 1.15, 0.9, 1]
const beforeWeekend = [5, 6]

/** Relative to an ordinary night. */
const nightFactor = (night: Date) =>
  monthFactors[night.getMonth()]! * (beforeWeekend.includes(night.getDay()) ? 1.18 : 1)

/** Returns a hotel's lowest price per night, in CNY: the average over a stay, or the ordinary price without dates. */
export const lowestFor = (from?: string, to?: string) => {
  const stay = readStay({ start_date: from ?? '', end_date: to ?? '', room_count: '1', adults: '1' })
  const factors = stay?.nights.map(nightFactor) ?? [1]
  const average = factors.reduce((sum, one) => sum + one) / factors.length
  return ({ price }: Hotel) => Math.round(price * average)
}

/** The discount for cardholders, rounded down to whole yuan. */
const cardShare = 0.05

/**
 * For one room, in CNY. Some prices rise between the hotel's page and the booking: the form and the order pass `booked`.
 */
export const costOf = ({ id, hotel, room, supplier, plan }: Offer, { nights }: Stay, booked = false) => {
  const rise = booked && seededRandom(`rise ${id}`).chance(0.08) ? 1.06 : 1
  const ordinary = hotel.price * room.priceFactor * supplier.priceFactor * plan.priceFactor * rise
  const priced = nights.map(day => ({ day, price: Math.round(ordinary * nightFactor(day) * 2) / 2 }))
  const total = priced.reduce((sum, { price }) => sum + hundredths(price), 0) / 100
  const perNight = Math.round(hundredths(total) / nights.length) / 100
  const cardOffPerNight = Math.trunc(perNight * cardShare)
  return {
    nights: priced,
    total,
    perNight,
    cardOffPerNight,
    cardOff: cardOffPerNight * nights.length,
    /** Paid at the hotel in addition; 0 if included. */
    taxPerNight: taxOf(hotel) && Math.round(perNight * 0.1),
  }
}
