import type { ListedRow, TripRow } from '@/booking/order/listed'
import type { CancelType } from '@/golf/course'
import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'
import type { Member } from '../members'
import type { Say } from '../words'

/** The stages of all orders. `stages.ts` has the codes that each vertical uses for them. */
export type Stage = 'unpaid' | 'received' | 'ready' | 'travelling' | 'done' | 'refundable' | 'cancelled'

export type Vertical =
  'golf' | 'hotel' | 'car' | 'trip' | 'golfAndHotel' | 'combo' | 'ski' | 'club' | 'rental' | 'mall' | 'account'

/** A part of a payment, in hundredths of CNY. */
export interface Paid {
  from: 'balance' | 'card' | 'outside'
  yuan: number
  /** The time of a partial payment. */
  at?: number
}

/** The forms in which answers describe an order. */
export interface OrderAnswers {
  /** Its name in the logs of the balance and the points. */
  name?: (order: Order, say: Say) => string
  /** The discount of the member's card, in hundredths of CNY. */
  saved?: (order: Order) => number
  /** Its row in the order list. Rented cars have their own list. */
  row?: (order: Order, say: Say) => ListedRow
  /** Its row in the list of trips. */
  trip?: (order: Order, say: Say) => Omit<TripRow, 'booking_day'>
  /** The full record. */
  record?: (order: Order, say: Say) => object
  /** The values that sign payments from a wallet. Default: the order's number and the sum due. */
  proofs?: (order: Order) => [item: number | string, due: number][]
}

/** What a purchase for the account adds once it is paid. */
export interface Brings {
  money: Paid[]
  more?: () => void
  /** The renewal price in CNY. */
  renewal?: number
}

export interface Order {
  id: string
  sn: string
  member: Member
  vertical: Vertical
  stage: Stage
  /** All times are in milliseconds. */
  made: number
  payUntil: number
  /** The time of its confirmation. Set once the order is accepted. */
  confirmed?: number
  begins: number
  ends: number
  currency: string
  total: number
  /** The part paid online. */
  price: number
  /** The rest due online after a deposit, until it is paid. */
  balance?: number
  paid: Paid[]
  brings?: Brings
  paidAt?: number
  refundedAt?: number
  /** When points and the coupon were returned. */
  givenBackAt?: number
  /** The refund of a cancelled order, paid on request. */
  owed?: Paid[]
  cancelTerms: CancelType
  /** Returned when the order is cancelled. */
  spent: { coupon?: Coupon; points: number }
  /** Points earned once the order is done. */
  earns: number
  answers: OrderAnswers
  /** Includes the journey. */
  withTravel?: boolean
}

const orders: Order[] = []

/** In base 36, the first order's number is "abc", the short code used to open an order by link. */
const firstId = parseInt('abc', 36)

type Made = 'id' | 'sn' | 'stage' | 'paid'

export const keepOrder = <Kept extends Order>(order: Omit<Kept, Made> & Partial<Pick<Kept, 'stage' | 'paid'>>) => {
  const id = firstId + orders.length
  const kept = {
    stage: 'unpaid',
    paid: [],
    ...order,
    id: String(id),
    sn: `V${new Date(order.made).getFullYear()}${String(id).padStart(8, '0')}`,
  } as unknown as Kept
  orders.push(kept)
  return kept
}

export const forgetOrders = () => {
  orders.length = 0
}

/** Finds an order by either number, as verticals differ in which one they use. */
export const findOrder = (name: string) => orders.find(({ id, sn }) => name === id || name === sn)

/** Newest first. */
export const allOrders = () =>
  [...orders].sort((one, other) => other.made - one.made || Number(other.id) - Number(one.id))

/** The sum already paid, in hundredths. */
const partPaid = ({ paid }: Order) => paid.reduce((sum, { yuan }) => sum + yuan, 0)

export const paidOnline = (order: Order) => (order.confirmed ? order.price : partPaid(order) / 100)
export const dueOnline = (order: Order) => {
  const { price, balance = 0, stage } = order
  if (stage === 'unpaid') return (hundredths(price) - partPaid(order)) / 100
  return stage === 'received' ? balance : 0
}
