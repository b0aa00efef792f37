import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import type { Amount } from '@/service/money'
import { travelOrderStates } from './states'
import { askPayment } from '@/booking/pay/ask-payment'
import { checkoutPages } from '@/checkout/pages'
import type { PayPage } from '@/booking/pay/pay-page'
import {
  askPayable,
  loadWith,
  usualPay,
  type Asked,
  type ComboOrder,
  type Loaded,
  type PackageOrder,
  type TripOrder,
} from '@/checkout/payable-orders'
import picture from '@/checkout/pictures/golf.webp'
import { unifiedPayment } from '@/booking/pay/unified-payment'

const sumText = (label: string, amount: Amount) => phrase(label, `CNY ${amountText(amount)}`)
const days = (from: string, to: string) => `${from} ~ ${to}`

/** Sold for a short time. */
export const comboPay: PayPage<Asked, Loaded<ComboOrder>> = {
  ...usualPay(travelOrderStates.LIMIT_COMBO),
  load: loadWith(asked => askPayable('LIMIT_COMBO_ORDER_INFO', asked)),
  about: ({ combo_info, start_vaild_time, end_vaild_time, remaining_time, answered }) => ({
    name: combo_info.combo_name,
    picture: combo_info.title_img,
    facts: [phrase($t('useTime'), days(start_vaild_time, end_vaild_time))],
    deadline: answered + remaining_time * 1000,
  }),
  send: unifiedPayment({ password: 24, card: 1 }),
  succeed: ({ order_id }, { due }) => {
    openPage(checkoutPages.golfPaid, { order_id, order_type: 'combo', total_amount: due })
  },
}

export const tripPay: PayPage<Asked, Loaded<TripOrder>> = {
  ...usualPay(travelOrderStates.TRIP),
  load: loadWith(asked => askPayable('TRIP_ORDER_INFO', asked)),
  about: ({ tourism_info, begin_date, end_date, total_amount, paid_amount }) => ({
    name: tourism_info?.title ?? '',
    picture: tourism_info?.img,
    facts: [
      days(begin_date, end_date),
      sumText($t('referToTheTotalPrice'), total_amount),
      ...(Number(paid_amount) ? [sumText($t('amountPaid'), paid_amount)] : []),
    ],
    note: $t('bookingUnsuccessfulTips'),
  }),
  send: unifiedPayment({ password: 24, card: 24 }),
  succeed: ({ order_id, order_sn }, { due }) => {
    openPage(checkoutPages.packagePaid, { order_id, order_sn, orderType: 'TRIP', total_amount: due })
  },
}

/** Golf and hotel: a deposit is due. */
export const packagePay: PayPage<Asked, Loaded<PackageOrder>> = {
  ...usualPay(travelOrderStates.BALL_AND_HOTEL),
  load: loadWith(asked => askPayable('SEE_ORDER_INFO', asked)),
  about: ({ travel_title, begin_date, end_date, total_amount }) => ({
    name: travel_title,
    picture,
    facts: [days(begin_date, end_date), sumText($t('referToTheTotalPrice'), total_amount)],
    due: $t('toPayTheDeposit'),
  }),
  bill: ({ order_id, tourism_id, due_amount }) => ({
    orderId: order_id,
    itemId: tourism_id,
    due: due_amount,
    currency: 'CNY',
  }),
  cardAlone: true,
  send: askPayment(2),
  succeed: ({ order_id, order_sn }, { due }) => {
    openPage(checkoutPages.packagePaid, { order_id, order_sn, orderType: 'BALL_AND_HOTEL', total_amount: due })
  },
}
