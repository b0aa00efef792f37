import type { PriceLine } from '@/booking/form/price-line'
import type { OrderForm } from '@/booking/order/ordering'
import type { RenterContact } from '@/booking/form/car-contact'
import { readAmount } from '@/locales/amounts'
import type { Sparse } from '@/phone/storage'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { Answer } from '@/service/requests'
import type { RentalTerm } from '../rental-terms'
import type { Driver } from '../driver/service'
import type { Rental } from '../rental'

/** An optional extra. It is paid at the store, not with the order. */
interface OfferedExtra {
  /** Its name where the service sends no identifier. */
  id: string
  name: string
  price: Money
  maxCount: number
}

/** A car as the booking form shows it, for both channels. */
export interface RentalOffer<Sent = unknown> {
  rental: Rental
  /** An offer without a total cannot be booked. */
  total?: Money
  /** Price breakdown, if the service sends one. */
  bill?: { lines: PriceLine[]; included: string[]; tips: string[] }
  extras: {
    title?: string
    /** A short summary of the extras. */
    hint: string
    /** What the prices refer to, such as "/ day". */
    unit: string
    tip?: string
    note?: string
    list: OfferedExtra[]
    /** Set if prices are per day. */
    days?: number
  }
  /** What the price includes, and the cancellation policy. */
  terms: RentalTerm[]
  /** The supplier's age limits, if known before booking. */
  ages?: { min?: Amount; max?: Amount }
  needsFlight?: boolean
  /** The service's own records, which the order sends back. */
  sent: Sent
}

export interface Renter extends RenterContact {
  title: 'Mr' | 'Ms'
  flight: string
  remark: string
}

export interface RentalWish<Key = object, Sent = unknown> {
  key: Key
  offer: RentalOffer<Sent>
  driver: Driver
  renter: Renter
  /** Quantity of each extra. */
  counts: number[]
}

/** What identifies an order in the list of orders, which has few other fields. */
export type OrderTraits = Sparse<Pick<Rental, 'from' | 'to'> & { car: string }>

/** How a channel loads an offer and places its order. */
export interface BookingChannel<Key extends object = object, Sent = unknown> {
  load(key: Key): Promise<Answer<RentalOffer<Sent>>>
  form: OrderForm<RentalWish<Key, Sent>, OrderTraits>
  /** Requires the driver's Chinese name, preselects the first driver, and has prices that don't expire on the page. */
  chinese: boolean
  openTerms(key: Key): unknown
  addDriver(key: Key): unknown
  /** `index` is the position in the list of drivers. */
  editDriver(driver: Driver, index: number): unknown
}

export const totalOf = (code: string, amount: Amount): Money | undefined =>
  readAmount(amount) ? { code, amount } : undefined

export const extrasSum = ({ list, days = 1 }: RentalOffer['extras'], counts: number[]) =>
  (list.reduce((sum, { price }, index) => sum + hundredths(price.amount) * (counts[index] ?? 0), 0) * days) / 100
