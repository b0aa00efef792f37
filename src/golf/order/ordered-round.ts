import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { serviceNow } from '@/service/clock'
import { $formatTime } from '@/service/dates'
import { is } from '@/service/flags'
import type { OrderHead } from '@/booking/order/order-frame'
import type { GolfOrder } from './golf-order'
import { golfOrderStates } from './states'

/** What the pages of a golf order read out of its record. */

/** Under a step there is no room for dots. */
const stepName = (code: number, isPaid: boolean) =>
  isPaid && code === 1 ? $t('amountPaid') : $t(golfOrderStates[code]!.name!).replace(/ ?(…|\.\.\.)$/, '')

/** How it stands, and its way from the order to the round. */
export const headOf = ({ order_status, pay_final_time, share }: GolfOrder): OrderHead => {
  const state = golfOrderStates[order_status]
  const way = [1, 2, is(order_status, 7) ? 7 : 6, 3]
  const place = way.indexOf(Number(order_status))
  const payUntil = Number(pay_final_time ?? 0) * 1000
  return {
    state: state?.name ? $t(state.name) : '',
    tone: state?.tone,
    hint: state?.waits && $t('ORDER_STATUS_HINT_TRAVEL'),
    payUntil: is(order_status, 1) && payUntil > serviceNow() ? payUntil : undefined,
    steps: place < 0 ? undefined : way.map((code, at) => ({ text: stepName(code, place > 0), reached: at <= place })),
    picture: share.img_thumb,
  }
}

export const namesOf = ({ participator }: GolfOrder) => (participator ? participator.split(',') : [])

interface OrderedTime {
  time: string
  count: number
  players: string[]
}

/** Who starts when. Only orders in groups have several tee times; the others' stands last in four parts. */
export const teeTimesOf = (order: GolfOrder): OrderedTime[] => {
  const { tee_time, number_of_players } = order.reservation
  if (!order.player_list_addition.length)
    return [{ time: tee_time?.split('/')[3] ?? tee_time ?? '', count: number_of_players, players: namesOf(order) }]
  return order.player_list_addition.map(({ tee_time: time, count, player_list }) => ({
    time,
    count,
    players: player_list.map(({ name, name_c }) => (name_c ? phrase(name_c, `(${name.join(' ')})`) : name.join(' '))),
  }))
}

export const remarksOf = ({ remark }: GolfOrder) => remark.map(({ remark_detail }) => remark_detail).filter(Boolean)

export const factsOf = ({ order_sn, order_time, payment_type_s }: GolfOrder) => [
  { label: $t('orderNum'), text: order_sn },
  { label: $t('orderTime'), text: order_time && $formatTime(order_time) },
  { label: $t('typeOfPayment'), text: payment_type_s },
]

/** What the page tells in a sheet of its own. */
export type RoundTopic = 'info' | 'price' | 'rules'
