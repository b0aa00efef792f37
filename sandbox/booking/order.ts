import type { ListedRow, TripRow } from '@/booking/order/listed'
import type { CancelType } from '@/golf/course'
import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'
import type { Member } from '../members'
import type { Say } from '../words'

/** What an order goes through, whatever was ordered. Verticals have numbers of their own for it. */
export type Stage = 'unpaid' | 'received' | 'ready' | 'travelling' | 'done' | 'refundable' | 'cancelled'

export type Vertical =
  'golf' | 'hotel' | 'car' | 'trip' | 'golfAndHotel' | 'combo' | 'ski' | 'club' | 'rental' | 'mall' | 'account'

/** A part of the price, in hundredths of CNY, and where it came from. */
export interface Paid {
  from: 'balance' | 'card' | 'outside'
  yuan: number
  /** When it came, where the rest came later. */
  at?: number
}

/** How the service tells of an order: in the order list, in the journal of trips, and by itself. */
export interface Told {
  /** What was ordered, as the account's own logs call it. */
  name?: (order: Order, say: Say) => string
  /** What a card took off the price, in hundredths of CNY. */
  saved?: (order: Order) => number
  /** Rented cars have lists of their own. */
  row?: (order: Order, say: Say) => ListedRow
  trip?: (order: Order, say: Say) => Omit<TripRow, 'booking_day'>
  record?: (order: Order, say: Say) => object
  /** What payments from a wallet prove that they know, where that is more than the order: something of it, and a sum. */
  proofs?: (order: Order) => [item: number | string, due: number][]
}

/** What somebody buys for the account itself is there as soon as it is paid. */
export interface Brings {
  money: Paid[]
  more?: () => void
  /** What it costs whoever has it already, in CNY. */
  renewal?: number
}

export interface Order {
  id: string
  sn: string
  member: Member
  vertical: Vertical
  stage: Stage
  /** Moments, in milliseconds. */
  made: number
  payUntil: number
  /** When it is confirmed; set once it is paid, or when there is nothing to pay online. */
  confirmed?: number
  begins: number
  ends: number
  currency: string
  total: number
  /** What is to be paid online. */
  price: number
  /** What follows a deposit, until it is paid, too. */
  balance?: number
  paid: Paid[]
  brings?: Brings
  /** When its money came, and when money, points and coupon went back. */
  paidAt?: number
  refundedAt?: number
  givenBackAt?: number
  /** What a cancelled order gives back once it is asked for. */
  owed?: Paid[]
  cancelTerms: CancelType
  /** Given back when the order is cancelled. */
  spent: { coupon?: Coupon; points: number }
  /** Points, once it is done. */
  earns: number
  told: Told
  /** It includes the way there. */
  withTravel?: boolean
}

const orders: Order[] = []

/** The first number, written in letters and digits, is "abc": orders are also found by that. */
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

/** Some verticals call their orders by the longer number. */
export const findOrder = (name: string) => orders.find(({ id, sn }) => name === id || name === sn)

/** The latest first. */
export const allOrders = () =>
  [...orders].sort((one, other) => other.made - one.made || Number(other.id) - Number(one.id))

/** Of an order that still waits for the rest, in hundredths. */
const partPaid = ({ paid }: Order) => paid.reduce((sum, { yuan }) => sum + yuan, 0)

export const paidOnline = (order: Order) => (order.confirmed ? order.price : partPaid(order) / 100)
export const dueOnline = (order: Order) => {
  const { price, balance = 0, stage } = order
  if (stage === 'unpaid') return (hundredths(price) - partPaid(order)) / 100
  return stage === 'received' ? balance : 0
}
