import type { Fact, OrderGist } from '@/booking/order/order-card'
import { $t } from '@/locales'
import type { RentalOrder } from '../service'
import picture from './card.webp'

interface Stop {
  time: string
  place?: string
}

const timeOf = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ')

/** Where the car is taken and where it is left; each channel has its own way to say so. */
const stopsOf = (order: RentalOrder): [from?: Stop, to?: Stop] => {
  if (!order.goods_info) {
    return [
      { time: timeOf(order.pickup_date, order.pickup_time), place: order.pickup_address },
      { time: timeOf(order.dropoff_date, order.dropoff_time), place: order.dropoff_address },
    ]
  }
  const { pickup, dropoff } = order.goods_info.travel ?? {}
  return [
    pickup && { time: pickup.dateTime, place: pickup.pickupCn },
    dropoff && { time: dropoff.dateTime, place: dropoff.dropoffCn },
  ]
}

const factsOf = (order: RentalOrder): Fact[] => {
  const [from, to] = stopsOf(order)
  return [
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT5'), text: from?.time },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_PICKUP'), text: from?.place },
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT7'), text: to?.time },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_DROPOFF'), text: to?.place },
  ]
}

export const rentalGist = (order: RentalOrder): OrderGist => ({
  picture,
  title: order.goods_info?.car?.carName ?? order.vehicle_name ?? '',
  facts: factsOf(order),
})
