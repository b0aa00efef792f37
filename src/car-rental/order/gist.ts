import type { Fact, OrderSummary } from '@/booking/order/order-card'
import { $t } from '@/locales'
import { momentText, rentalOf } from '../rental'
import type { RentalOrder } from '../service'
import picture from './card.webp'

const factsOf = (order: RentalOrder): Fact[] => {
  const { from, to } = rentalOf(order)
  return [
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT5'), text: momentText(from) },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_PICKUP'), text: from.address || from.place },
    { label: $t('CARRENTAL_CARDETAIL_TAB3_TEXT7'), text: momentText(to) },
    { label: $t('CARRENTAL_CARDETAIL_TAB2_DROPOFF'), text: to.address || to.place },
  ]
}

export const rentalGist = (order: RentalOrder): OrderSummary => ({
  picture,
  title: rentalOf(order).car.name,
  facts: factsOf(order),
})
