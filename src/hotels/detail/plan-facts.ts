import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { hundredths } from '@/service/money'
import type { RoomPlan } from '../hotel'

/** The price for holders of the prepaid card; undefined if they get no discount. */
export const cardPrice = ({ prepay_price, qlm_discount_amount }: RoomPlan) =>
  hundredths(qlm_discount_amount) > 0 ? (hundredths(prepay_price) - hundredths(qlm_discount_amount)) / 100 : undefined

/** Empty if the tax is unknown. */
export const taxText = ({ tax_fee, show_tax_fee }: RoomPlan) => {
  const tax = readAmount(tax_fee)
  if (tax === 0) return $t('TaxPrice')
  return tax > 0 ? phrase($t('otherPayTaxes'), show_tax_fee) : ''
}

const maxShownRooms = 9
export const roomsLeftText = ({ surplus_room }: RoomPlan) => {
  const left = readAmount(surplus_room)
  return left <= maxShownRooms ? phrase($t('HOTEL_DETAIL_TEXT7'), left, $t('HOTEL_DETAIL_TEXT6', left)) : ''
}
