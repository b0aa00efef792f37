import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { serviceNow } from '@/service/clock'
import { $formatTime } from '@/service/dates'
import { is } from '@/service/flags'
import type { OrderHead } from '@/booking/order/order-frame'
import type { Amount } from '@/service/money'
import type { GolfOrder } from './golf-order'
import { isPaidOnline } from './ordered-prices'
import { golfOrderStates } from './states'

/** Formats a golf order for its pages. */

/** Without the ellipsis, for which steps have no room. */
const stepName = (code: number) => $t(golfOrderStates[code]!.name!).replace(/ ?(…|\.\.\.)$/, '')

/** The order's state and progress. */
export const headOf = (order: GolfOrder): OrderHead => {
  const { order_status, pay_final_time, share } = order
  const state = golfOrderStates[order_status]
  const codes = [1, 2, is(order_status, 7) ? 7 : 6, 3]
  const current = codes.indexOf(Number(order_status))
  const isPaid = isPaidOnline(order) && !readAmount(order.cash_amount)
  const first = current > 0 ? $t(isPaid ? 'roundPaid' : 'roundBooked') : stepName(1)
  const payUntil = Number(pay_final_time ?? 0) * 1000
  return {
    state: state?.name ? $t(state.name) : '',
    tone: state?.tone,
    hint: state?.waits && $t('ORDER_STATUS_HINT_TRAVEL'),
    payUntil: is(order_status, 1) && payUntil > serviceNow() ? payUntil : undefined,
    steps:
      current < 0
        ? undefined
        : codes.map((code, index) => ({ text: index ? stepName(code) : first, reached: index <= current })),
    picture: share.img_thumb,
  }
}

/** The names are empty for players without one. */
export const namesOf = ({ participator }: GolfOrder) => (participator ? participator.split(',') : [])

interface OrderedTime {
  time: string
  count: Amount
  players: string[]
}

/** The tee times with their players. Only group bookings have several. */
export const teeTimesOf = (order: GolfOrder): OrderedTime[] => {
  const { tee_time, number_of_players } = order.reservation
  if (!order.player_list_addition.length)
    return [
      {
        time: tee_time?.split('/')[3] ?? tee_time ?? '',
        count: number_of_players,
        players: namesOf(order).filter(name => name.trim()),
      },
    ]
  return order.player_list_addition.map(({ tee_time: time, count, player_list }) => ({
    time,
    // Missing on the page that is opened by code.
    count: count ?? player_list.length,
    players: player_list.map(({ name, name_c }) => (name_c ? phrase(name_c, `(${name.join(' ')})`) : name.join(' '))),
  }))
}

export const remarksOf = ({ remark }: GolfOrder) => remark.map(({ remark_detail }) => remark_detail).filter(Boolean)

export const factsOf = ({ order_sn, order_time, payment_type_s }: GolfOrder) => [
  { label: $t('orderNum'), text: order_sn },
  { label: $t('orderTime'), text: order_time && $formatTime(order_time) },
  { label: $t('typeOfPayment'), text: payment_type_s },
]

/** Each has a sheet of its own. */
export type RoundTopic = 'info' | 'price' | 'rules'
