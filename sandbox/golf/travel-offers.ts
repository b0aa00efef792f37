import type { FlashOffer, PackageOffer } from '@/golf/course'
import type { Customer } from '../customer'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { flashSales, golfAndHotel, plainTrips, secondsLeft, type TravelOffer } from '../travel/offers'
import type { Course } from './courses'

/** What else is sold in the course's town. Only the course's own page hears the subtitles. */
export const travelOffers = ({ town }: Course, { say, currency }: Customer, subtitled = false) => {
  const here = (offer: TravelOffer) => offer.town === town.id
  const record = ({ id, name, subtitle, picture }: TravelOffer) => ({
    id,
    img_url: pictureAddress(picture),
    title: say(name),
    ...(subtitled && { vice_title: say(subtitle) }),
    currency_code: currency,
  })
  const packageRecord = (offer: TravelOffer): PackageOffer => ({
    ...record(offer),
    show_price: convert(offer.price, 'CNY', currency),
  })
  return {
    limit_discount_list: flashSales.filter(here).map((sale): FlashOffer => ({
      ...record(sale),
      special_price: convert(sale.price, 'CNY', currency),
      surplus_time: secondsLeft(sale),
    })),
    ball_and_hotel_list: golfAndHotel.filter(here).map(packageRecord),
    trip_list: plainTrips.filter(here).map(packageRecord),
  }
}
