import {
  hotelOf,
  packageOf,
  saleOf,
  type FlashOffer,
  type NearbyHotel,
  type Offered,
  type PackageOffer,
} from '@/booking/offers/offered'
import { hotelsPages } from '@/hotels/pages'
import { openPage } from '@/phone/pages'
import { travelPages } from '@/travel/pages'

/** Offers near a ski resort, with the pages they open. */

export const saleOffer = (sale: FlashOffer): Offered => ({
  ...saleOf(sale),
  open: () => openPage(travelPages.combo, { combo_id: sale.id }),
})

export const tripOffer = (trip: PackageOffer): Offered => ({
  ...packageOf(trip, 'trip'),
  open: () => openPage(travelPages.plainPackage, { tourism_id: trip.id }),
})

export const hotelOffer = (hotel: NearbyHotel, index: number): Offered => ({
  ...hotelOf(hotel, index),
  open: () => openPage(hotelsPages.hotelDetail, { hotel_id: hotel.hotel_id }),
})
