import type { FlashOffer, PackageOffer } from '@/golf/course'
import type { Customer } from '../customer'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { flashSales, golfAndHotel, plainTrips, secondsLeft, type TravelOffer } from '../travel/offers'
import type { Course } from './courses'

const offerRecord = ({ id, name, subtitle, picture }: TravelOffer, { say, currency }: Customer) => ({
  id,
  img_url: pictureAddress(picture),
  title: say(name),
  vice_title: say(subtitle),
  currency_code: currency,
})

const packageRecord =
  (customer: Customer) =>
  (offer: TravelOffer): PackageOffer => ({
    ...offerRecord(offer, customer),
    show_price: convert(offer.price, 'CNY', customer.currency),
  })

/** What else is sold in the course's town. */
export const travelOffers = ({ town }: Course, customer: Customer) => {
  const here = (offer: TravelOffer) => offer.town === town.id
  return {
    limit_discount_list: flashSales.filter(here).map((sale): FlashOffer => ({
      ...offerRecord(sale, customer),
      special_price: convert(sale.price, 'CNY', customer.currency),
      surplus_time: secondsLeft(sale),
    })),
    ball_and_hotel_list: golfAndHotel.filter(here).map(packageRecord(customer)),
    trip_list: plainTrips.filter(here).map(packageRecord(customer)),
  }
}
