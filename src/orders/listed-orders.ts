/*
 * Gathers the order modules of all verticals under the service's type codes, so that lists and
 * actions can find the right one from a row. The types for rows, trips and codes are joined here
 * as well.
 */
import type { ListedOrders, ListedRow } from '@/booking/order/listed'
import { rentalOrders, type RentalRow, type RentalTrip } from '@/car-rental/order/listed'
import { carOrders, type CarRow, type CarTrip } from '@/car-service/order/listed'
import { clubOrders, type ClubRow, type ClubTrip } from '@/club-market/order/listed'
import { golfOrders, type GolfRow, type GolfTrip } from '@/golf/order/listed'
import { hotelOrders, type HotelRow, type HotelTrip } from '@/hotels/order/listed'
import { skiOrders, type SkiRow, type SkiTrip } from '@/ski/order/listed'
import { travelOrders, type TravelRow, type TravelTrip } from '@/travel/order/listed'

/** The orders of every vertical, by the service's types, in the order of the menu. */
const verticals = {
  BALL_ORDER: golfOrders,
  HOTEL_ORDER: hotelOrders,
  CAR_ORDER: carOrders,
  TOURISM_ORDER: travelOrders,
  SKIING_ORDER: skiOrders,
  MEMBERSHIP_ORDER: clubOrders,
  CARRENTAL_ORDER: rentalOrders,
}

/**
 * Rental rows are kept out of this union and join only in `ListedOrder`, so code that handles
 * `OrderRow` need not cover them.
 */
export type OrderRow = GolfRow | HotelRow | CarRow | TravelRow | SkiRow | ClubRow
export type ListedOrder = OrderRow | RentalRow
export type Trip = GolfTrip | HotelTrip | CarTrip | TravelTrip | SkiTrip | ClubTrip | RentalTrip
export type OrderCode = keyof typeof verticals

/** Undefined for types of orders that the app doesn't know. */
export const verticalOf = ({ order_types }: Pick<ListedRow, 'order_types'>) =>
  (verticals as Record<string, ListedOrders<ListedOrder, Trip> | undefined>)[order_types]

/**
 * `Object.keys` keeps the order in which these keys are written, so moving an entry in `verticals`
 * moves it here too.
 */
export const orderCodes = Object.keys(verticals) as OrderCode[]
