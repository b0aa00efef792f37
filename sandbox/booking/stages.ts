/*
 * Turns an order's stage into the status code of its vertical and into the text for the member.
 * Both are plain lookups without state, and the Record types make a new stage or vertical fail
 * type checking until the tables have an entry for it.
 */
import type { Say, Text } from '../words'
import type { Order, Stage, Vertical } from './order'

/**
 * Stages may share a code, so a code can't be turned back into a stage: a trip has '5' both when
 * it is ready and when it is travelling.
 */
type Codes = Record<Stage, string>

const usual: Codes = {
  unpaid: '1',
  received: '2',
  done: '3',
  refundable: '4',
  cancelled: '5',
  ready: '6',
  travelling: '7',
}

/** The codes that each vertical uses for the stages of its orders. */
const codes: Record<Vertical, Codes> = {
  account: usual,
  golf: usual,
  hotel: { ...usual, travelling: '6' },
  car: { ...usual, travelling: '6' },
  ski: { ...usual, travelling: '6' },
  golfAndHotel: { ...usual, ready: '7' },
  trip: { unpaid: '1', received: '2', ready: '5', travelling: '5', done: '7', refundable: '8', cancelled: '8' },
  combo: { ...usual, ready: '2', travelling: '2' },
  club: { unpaid: '1', received: '2', ready: '4', travelling: '4', done: '3', refundable: '5', cancelled: '5' },
  mall: { ...usual, ready: '3', travelling: '3' },
  rental: { unpaid: '0', received: '1', ready: '1', travelling: '1', done: '1', refundable: '2', cancelled: '2' },
}

const words: Record<Stage, Text> = {
  unpaid: 'obligation',
  received: 'ORDER_STATUS_PROCESSING',
  ready: 'bookingSuccess',
  travelling: 'toTravel',
  done: 'ORDER_STATUS_FINISHED',
  refundable: [
    'Cancelled, refund open',
    '已取消，待退款',
    'Storniert, Erstattung offen',
    'キャンセル済み・返金手続き待ち',
    '취소됨(환불 대기)',
    'ยกเลิกแล้ว รอคืนเงิน',
    'Annulée, à rembourser',
    'Cancelada, reembolso pendiente',
    'Avbokad, väntar på återbetalning',
    'Geannuleerd, terugbetaling open',
    'Đã hủy, chờ hoàn tiền',
    'Dibatalkan, menunggu bayaran balik',
    'Dibatalkan, menunggu pengembalian dana',
  ],
  cancelled: 'canceled',
}

export const codeOf = ({ vertical, stage }: Order) => codes[vertical][stage]
/**
 * The wording depends on the vertical only for golf, and there only in the ready stage.
 */
export const wordOf = ({ vertical, stage }: Order, say: Say) =>
  say(vertical === 'golf' && stage === 'ready' ? 'toPlayBall' : words[stage])
