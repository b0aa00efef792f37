import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import type { GoodsOrder } from '../service'

/** The price breakdown. Amounts of 0 are left out, except for the postage. */
export const costRows = ({ order_status: { code }, payment: { total, paid, due_amount } }: GoodsOrder) => [
  { label: $t('inDistribution'), text: $t('Courier') },
  ...(readAmount(paid.points) > 0 ? [{ label: $t('ConsumptionIntegral'), points: paid.points }] : []),
  ...(readAmount(total.price) > 0 ? [{ label: $t('paymentForGoods'), money: total.price }] : []),
  { label: $t('TheFreight'), money: total.include_postage || 0 },
  ...(readAmount(paid.price) > 0 ? [{ label: $t('amountPaid'), money: paid.price, emphasized: true }] : []),
  ...(is(code, 1) && readAmount(due_amount) > 0
    ? [{ label: $t('payTheAmount'), money: due_amount, emphasized: true }]
    : []),
]

/** Shows the email address instead of the phone number if there is one. */
export const recipientFacts = ({ order, recipient: { name, phone, email, region, address } }: GoodsOrder) => [
  { label: $t('goodsOrderNumber'), text: order.order_id },
  { label: $t('recipient'), text: name },
  email ? { label: $t('email'), text: email } : { label: $t('contactPhoneNumber'), text: phone },
  { label: $t('mailingAddress'), text: region && `${region} ${address ?? ''}` },
]
