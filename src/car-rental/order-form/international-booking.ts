import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { Answer } from '@/service/requests'
import { ageOf } from '../driver/driver'
import { carOf } from '../international/cars'
import { getLangAndCurrency } from '../international/money'
import { quotePeriod } from '../international/quote-period'
import { askInternational, type InternationalStore, type QuoteDetails } from '../international/service'
import { termsOf } from '../international/terms'
import { isSet } from '../is-set'
import { carRentalPages, type QuoteKey } from '../pages'
import type { Moment } from '../period/rental-days'
import type { Rental, Handover } from '../rental'
import { askCarRental, type InternationalOrderRequest } from '../service'
import { internationalOrders, orderResult } from './shared-orders'
import { totalOf, type BookingChannel, type RentalOffer, type RentalWish } from './offer'

const handoverAt = (moment: Moment, store?: InternationalStore): Handover => ({
  ...moment,
  place: store?.name ?? '',
  address: store?.address,
  lat: store?.lat,
  lng: store?.lng,
})

const rentalIn = (quote: QuoteDetails): Rental => {
  const { pickup, dropoff } = quote.location_info
  const { from, to, days } = quotePeriod(quote)
  return {
    car: carOf(quote.vehicle_info, quote.quote_info.group_type),
    from: handoverAt(from, pickup),
    to: handoverAt(to, dropoff),
    days,
  }
}

export const offerOf = (quote: QuoteDetails): RentalOffer<QuoteDetails> => ({
  rental: rentalIn(quote),
  total: totalOf(quote.price_info.total_currency, quote.price_info.total_price),
  extras: {
    hint: $t('CARRENTAL_SUBMITORDER_TEXT16'),
    unit: $t('eachPerRental'),
    list: quote.extra_service.map(({ name, currency, price, max_count }) => ({
      id: name,
      name,
      price: { code: currency, amount: price },
      maxCount: Number(max_count) || 0,
    })),
  },
  terms: termsOf(quote),
  ages: quote.driver_age?.can_drive_age ?? {},
  needsFlight: isSet(quote.other_info.flight_num_reqs),
  sent: quote,
})

const storeFields = ({ pickup, dropoff }: QuoteDetails['location_info']) => ({
  pickup_name: pickup?.name,
  pickup_address: pickup?.address,
  pickup_lat: pickup?.lat,
  pickup_lng: pickup?.lng,
  dropoff_name: dropoff?.name,
  dropoff_address: dropoff?.address,
  dropoff_lat: dropoff?.lat,
  dropoff_lng: dropoff?.lng,
})

const personFields = ({ driver, renter }: Pick<RentalWish, 'driver' | 'renter'>) => ({
  driver_id: driver.id,
  first_name: driver.surname,
  last_name: driver.first_name,
  citizen_country_code: driver.nationality,
  driver_age: ageOf(driver)!,
  customer_title: renter.title,
  email: renter.email.trim(),
  telephone_area_code: renter.code,
  telephone_no: renter.number,
  remark: renter.remark.trim(),
  flight_no: renter.flight.trim(),
  full_name: renter.name.trim(),
  mobile_local_area_code: renter.localCode && `+${renter.localCode}`,
  mobile_local: renter.localNumber,
})

const orderRequest = ({ offer, counts, ...people }: RentalWish<QuoteKey, QuoteDetails>): InternationalOrderRequest => {
  const { sent: quote, rental } = offer
  const extra_service = quote.extra_service.map((extra, index) => ({ ...extra, value: counts[index] ?? 0 }))
  const { vehicle_name, image_url, passengers } = quote.vehicle_info
  return {
    total_price: quote.price_info.total_price,
    currency: quote.price_info.total_currency,
    vehicle_name,
    image_url,
    passengers,
    ...storeFields(quote.location_info),
    pickup_date: quote.pickup_date,
    pickup_time: quote.pickup_time,
    dropoff_date: quote.dropoff_date,
    dropoff_time: quote.dropoff_time,
    days: rental.days,
    book_reference: quote.reference_info.book_reference,
    ...personFields(people),
    extra_service: JSON.stringify(extra_service.filter(({ value }) => value)),
    details: JSON.stringify({ ...quote, extra_service }),
    order_from: 1,
  }
}

export const internationalBooking: BookingChannel<QuoteKey, QuoteDetails> = {
  load: async ({ book_reference }): Promise<Answer<RentalOffer<QuoteDetails>>> => {
    const currency = getLangAndCurrency().return_currency
    const answer = await askInternational('QUOTEDETAIL', { book_reference, currency })
    return { ...answer, data: answer.data?.details && offerOf(answer.data.details) }
  },
  form: {
    ...internationalOrders,
    request: orderRequest,
    make: async wish => orderResult(await askCarRental('CREATEORDER', orderRequest(wish))),
  },
  chinese: false,
  openTerms: ({ book_reference }) => openPage(carRentalPages.terms, { book_reference }),
  addDriver: () => openPage(carRentalPages.driverForm),
  editDriver: driver => openPage(carRentalPages.driverForm, { item: JSON.stringify(driver) }),
}
