import type { Say, Words } from '../words'
import type { Order, Stage, Vertical } from './order'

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

/** Each vertical has its own numbers for the stages of its orders. */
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

const words: Record<Stage, Words> = {
  unpaid: ['Unpaid', '待付款', 'Unbezahlt', '支払い待ち', '결제 대기'],
  received: ['Processing', '处理中', 'In Bearbeitung', '手配中', '처리 중'],
  ready: ['Confirmed', '预订成功', 'Bestätigt', '予約確定', '예약 확정'],
  travelling: ['To travel', '待出行', 'Reise steht bevor', '出発待ち', '출발 대기'],
  done: ['Completed', '已完成', 'Abgeschlossen', '完了', '완료'],
  refundable: [
    'Cancelled, refund open',
    '已取消，待退款',
    'Storniert, Erstattung offen',
    'キャンセル済み・返金手続き待ち',
    '취소됨(환불 대기)',
  ],
  cancelled: ['Cancelled', '已取消', 'Storniert', 'キャンセル済み', '취소됨'],
}
const toPlay: Words = ['To play', '待打球', 'Spiel steht bevor', 'プレー待ち', '플레이 예정']

export const codeOf = ({ vertical, stage }: Order) => codes[vertical][stage]
export const wordOf = ({ vertical, stage }: Order, say: Say) =>
  say(vertical === 'golf' && stage === 'ready' ? toPlay : words[stage])
