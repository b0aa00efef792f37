import type { PriceLine } from '@/booking/form/price-line'
import type { OrderForm } from '@/booking/order/ordering'
import type { RenterContact } from '@/booking/form/car-contact'
import { readAmount } from '@/locales/amounts'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { Answer } from '@/service/requests'
import type { Covered } from '../car/car-offer'
import type { Driver } from '../driver/service'
import type { Rental } from '../rental'

/** What can be had at the store. Nobody pays it with the order. */
export interface OfferedExtra {
  name: string
  price: Money
  most: number
}

/** A car as the booking form gets it, whichever channel it is from. */
export interface RentalOffer<Sent = unknown> {
  rental: Rental
  /** Without it nothing can be ordered. */
  total?: Money
  /** How the total comes about, where the service says it: what it is made of, what it includes and what else to know. */
  bill?: { lines: PriceLine[]; included: string[]; tips: string[] }
  extras: {
    title?: string
    /** What there is, in short. */
    hint: string
    /** What a price is for. */
    unit: string
    tip?: string
    note?: string
    list: OfferedExtra[]
    /** Prices are for one of these; they are told in all. */
    days?: number
  }
  /** What belongs to the price, and how it can be cancelled. Some have markup. */
  terms: Covered[]
  /** Whom the supplier lets drive, where it says so before the order. */
  ages?: { min?: Amount; max?: Amount }
  needsFlight?: boolean
  /** As the service sent it: the order sends it back. */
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
  /** Of each extra. */
  counts: number[]
}

/** By this an order is known again: its list tells no more. */
export type WantedCar = Pick<Rental, 'from' | 'to'> & { car: string }

/** How one channel offers a car and takes its order. */
export interface BookingChannel<Key extends object = object, Sent = unknown> {
  load(key: Key): Promise<Answer<RentalOffer<Sent>>>
  form: OrderForm<RentalWish<Key, Sent>, WantedCar>
  /** Orders have the Chinese name of their driver, who is there from the start; and prices stay, however long the form is open. */
  chinese: boolean
  openTerms(key: Key): unknown
  addDriver(key: Key): unknown
  /** `place` is the one in the list of drivers. */
  editDriver(driver: Driver, place: number): unknown
}

export const totalOf = (code: string, amount: Amount): Money | undefined =>
  readAmount(amount) ? { code, amount } : undefined

/** What the chosen extras cost at the store. */
export const extrasSum = ({ list, days = 1 }: RentalOffer['extras'], counts: number[]) =>
  (list.reduce((sum, { price }, place) => sum + hundredths(price.amount) * (counts[place] ?? 0), 0) * days) / 100
