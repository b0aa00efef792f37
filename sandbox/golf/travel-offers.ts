/*
 * Turns holidays from the travel catalogue into the records shown beside golf courses and ski
 * resorts. The customer is bound first, which yields two converters; travelOffers applies them to
 * the holidays in the course's town.
 */
import type { FlashOffer, PackageOffer } from '@/golf/course'
import type { Customer } from '../customer'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { flashSales, golfPackages, plainPackages, secondsLeft, type FlashSale, type Holiday } from '../travel/catalogue'
import type { Course } from './courses'

/** Holidays as they are listed on the pages of golf courses and ski resorts. */
export const offerRecords = ({ say, currency }: Customer, subtitled = false) => {
  // The part that packages and flash sales share. Without subtitles, spreading false adds nothing,
  // so vice_title is absent rather than empty.
  const record = ({ id, name, subtitle, picture }: Holiday) => ({
    id,
    img_url: pictureAddress(picture),
    title: say(name),
    ...(subtitled && { vice_title: say(subtitle) }),
    currency_code: currency,
  })
  return {
    packageRecord: (offer: Holiday): PackageOffer => ({
      ...record(offer),
      show_price: convert(offer.price, 'CNY', currency),
    }),
    // The time left is worked out anew for each record, so the result should not be kept for later
    // requests.
    saleRecord: (sale: FlashSale): FlashOffer => ({
      ...record(sale),
      special_price: convert(sale.price, 'CNY', currency),
      surplus_time: secondsLeft(sale),
    }),
  }
}

/** Holidays in the course's town. Only the course's own page shows their subtitles. */
export const travelOffers = ({ town }: Course, customer: Customer, subtitled = false) => {
  // Compares town ids, so a holiday placed in the surrounding region does not count.
  const here = (offer: Holiday) => offer.place.id === town.id
  const { packageRecord, saleRecord } = offerRecords(customer, subtitled)
  return {
    limit_discount_list: flashSales.filter(here).map(saleRecord),
    ball_and_hotel_list: golfPackages.filter(here).map(packageRecord),
    trip_list: plainPackages.filter(here).map(packageRecord),
  }
}
