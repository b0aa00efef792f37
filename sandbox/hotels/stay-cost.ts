import { addDays, dayText, daysBetween, readDay } from '@/service/days'
import { hundredths } from '@/service/money'
import { dice } from '../pictures/pen.mjs'
import { taxOf } from './facts'
import { hotelOf, type Hotel } from './hotels'
import { roomsOf, type Room } from './rooms'
import { planKinds, suppliersOf, type PlanKind, type Supplier } from './suppliers'

/** What can be booked in a hotel, and what it costs for a stay: for its page, for the booking form and for orders. */

/** One room with one plan of one supplier. */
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
  /** In one room. */
  adults: number
  children: number
}

interface StayFields {
  start_date: string
  end_date: string
  room_count: string
  adults: string
  /** Their ages, with commas. */
  children?: string
}

/** Nothing for days that are none, or that have passed. */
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

/** The hotel itself sells every room; others sell some. */
const offersOf = (hotel: Hotel, supplier: Supplier): Offer[] => {
  if (supplier.is) return []
  const { chance } = dice(`offers ${hotel.id} ${supplier.id}`)
  const own = supplier.changesRooms && supplier.worth === 1
  return roomsOf(hotel)
    .filter(() => own || chance(0.5))
    .flatMap(room =>
      planKinds
        .filter(({ id }) => (own && id === 1) || chance(0.5))
        .map(plan => ({ id: `${room.id}-${supplier.id}-${plan.id}`, hotel, room, supplier, plan })),
    )
}

/** How many rooms are left for all nights of a stay. */
export const roomsLeft = ({ hotel, room }: Offer, { nights }: Stay) =>
  Math.min(
    ...nights.map(night => {
      const { chance, whole } = dice(`left ${room.id} ${dayText(night)}`)
      const full = dice(`full ${hotel.id} ${dayText(night)}`).chance(0.04)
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

/** Also where it is sold out. */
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
const months = [1.05, 1.15, 0.95, 1, 1.05, 0.95, 1.1, 1.15, 0.95, 1.15, 0.9, 1]
const beforeWeekend = [5, 6]

/** What a night costs beside an ordinary one. */
const nightsWorth = (night: Date) => months[night.getMonth()]! * (beforeWeekend.includes(night.getDay()) ? 1.18 : 1)

/** From what a hotel costs a night, in CNY: on ordinary days, or on the average of a stay. */
export const lowestFor = (from?: string, to?: string) => {
  const stay = readStay({ start_date: from ?? '', end_date: to ?? '', room_count: '1', adults: '1' })
  const worths = stay?.nights.map(nightsWorth) ?? [1]
  const worth = worths.reduce((sum, one) => sum + one) / worths.length
  return ({ price }: Hotel) => Math.round(price * worth)
}

/** Holders of the card pay a twentieth less, in whole units. */
const cardShare = 0.05

/**
 * For one room, in CNY. Some offers have become dearer by the time somebody books them: the form and the order ask with
 * `booked`.
 */
export const costOf = ({ id, hotel, room, supplier, plan }: Offer, { nights }: Stay, booked = false) => {
  const rise = booked && dice(`rise ${id}`).chance(0.08) ? 1.06 : 1
  const ordinary = hotel.price * room.worth * supplier.worth * plan.worth * rise
  const priced = nights.map(day => ({ day, price: Math.round(ordinary * nightsWorth(day) * 2) / 2 }))
  const total = priced.reduce((sum, { price }) => sum + hundredths(price), 0) / 100
  const aNight = Math.round(hundredths(total) / nights.length) / 100
  const cardOffANight = Math.trunc(aNight * cardShare)
  return {
    nights: priced,
    total,
    /** On the average. */
    aNight,
    cardOffANight,
    cardOff: cardOffANight * nights.length,
    /** Paid at the hotel, on top; 0 where it is in the price. */
    taxANight: taxOf(hotel) && Math.round(aNight * 0.1),
  }
}
