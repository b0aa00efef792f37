import { $t } from '@/locales'
import type { Fact, OrderCard } from '@/booking/order/order-card'
import picture from '@/orders/pictures/rental.webp'
import type { RentalRow } from '@/orders/rows'

interface Stop {
  time: string
  place?: string
}

/** Where the car is taken and where it is left; each channel has its own way to say so. */
const stopsOf = (row: RentalRow): [from?: Stop, to?: Stop] => {
  if (!row.goods_info) {
    return [
      { time: `${row.pickup_date} ${row.pickup_time}`, place: row.pickup_address },
      { time: `${row.dropoff_date} ${row.dropoff_time}`, place: row.dropoff_address },
    ]
  }
  const { pickup, dropoff } = row.goods_info.travel ?? {}
  return [
    pickup && { time: pickup.dateTime, place: pickup.pickupCn },
    dropoff && { time: dropoff.dateTime, place: dropoff.dropoffCn },
  ]
}

const facts = (row: RentalRow): Fact[] => {
  const [from, to] = stopsOf(row)
  return [
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT5'), text: from?.time },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_PICKUP'), text: from?.place },
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT7'), text: to?.time },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_DROPOFF'), text: to?.place },
  ]
}

export const rentalCard = (row: RentalRow): OrderCard => ({
  made: row.create_time,
  picture,
  title: row.goods_info?.car?.carName ?? row.vehicle_name ?? '',
  facts: facts(row),
  price: { code: row.currency ?? 'CNY', amount: row.total_price ?? row.total_amount ?? 0 },
})
