/*
 * Turns a stored rental order into the row that a channel expects, in one of two shapes chosen by
 * the order's `chinese` flag. Both shapes start from the same number, status and creation time,
 * and both take the amount still to be paid from `dueOnline`. The Chinese shape nests the car,
 * dealer and trip under `goods_info`, while the international one is flat and needs the caller's
 * language for its texts.
 */
import type { RentalOrder } from '@/car-rental/service'
import { madeAt } from '../../booking/listed'
import { dueOnline } from '../../booking/order'
import { codeOf } from '../../booking/stages'
import { sayIn, type Say } from '../../words'
import { baseOf } from '../china'
import { detailsOf } from '../international'
import type { RentedCar } from './rented'

/** Rental orders, in the format of each channel. */

/** Only the Chinese channel has a status for unconfirmed orders. */
const statusOf = (order: RentedCar) => (order.chinese && order.stage === 'received' ? '3' : codeOf(order))
const common = (order: RentedCar) => ({ order_sn: order.sn, status: statusOf(order), create_time: madeAt(order) })

const chineseRow = (order: RentedCar): RentalOrder => {
  const { offer, entered, total, cost } = order
  // The reference is expected to be three parts joined by underscores, so "a_b_c" gives "a", "b"
  // and "c". A missing part becomes an empty string, and a fourth part would be dropped.
  const [clid = '', id = '', bid = ''] = offer.reference.split('_')
  const { car, dealer, travel } = baseOf(offer)
  return {
    ...common(order),
    total_amount: total,
    online_pay_amount: dueOnline(order),
    contact_name: entered.name,
    contact_phone: entered.phone,
    email: entered.email,
    mobile_local: entered.local,
    flight_no: entered.flight,
    demand: entered.remark,
    goods_info: {
      clid,
      id,
      bid,
      car,
      dealer: { ...dealer, dealerCn: offer.supplier.name },
      travel: { ...travel, days: cost.days },
    },
  }
}

const internationalRow = (order: RentedCar, say: Say): RentalOrder => {
  const { offer, entered, currency, total, cost } = order
  // The details are worked out again from the kept offer. Only the dates and times are read from
  // `quote`; the amounts and the number of days come from the order itself.
  const { vehicle_info, location_info, ...quote } = detailsOf(offer, currency, say)
  const { pickup, dropoff } = location_info
  return {
    ...common(order),
    vehicle_name: vehicle_info.vehicle_name,
    image_url: vehicle_info.image_url,
    vehicle_info,
    pickup_date: quote.pickup_date,
    pickup_time: quote.pickup_time,
    pickup_name: pickup?.name,
    pickup_address: pickup?.address,
    pickup_lat: pickup?.lat,
    pickup_lng: pickup?.lng,
    dropoff_date: quote.dropoff_date,
    dropoff_time: quote.dropoff_time,
    dropoff_name: dropoff?.name,
    dropoff_address: dropoff?.address,
    dropoff_lat: dropoff?.lat,
    dropoff_lng: dropoff?.lng,
    days: cost.days,
    currency,
    total_price: total,
    pay_amount: dueOnline(order),
    full_name: entered.name,
    email: entered.email,
    mobile: entered.phone,
    mobile_local: entered.local,
    flight_no: entered.flight,
    remark: entered.remark,
  }
}

export const rentalRow = (order: RentedCar, language: string) =>
  order.chinese ? chineseRow(order) : internationalRow(order, sayIn(language))
