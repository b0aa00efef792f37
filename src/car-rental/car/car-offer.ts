import type { PriceLine } from '@/booking/form/price-line'
import type { Amount, Money } from '@/service/money'
import type { LoadedRecord } from '@/ui/list/record'
import type { PlaceEnd } from '../places/rental-place'
import type { CarFacts } from '../rented-car'

/** Something that belongs to the car, or does not. */
export interface Covered {
  title: string
  missing?: boolean
  markup?: string
  tone?: 'good'
}

/** Where and when one end of the rental is. */
export interface Stop {
  store: string
  when: string
  open?: string
  longitude?: Amount
  latitude?: Amount
}

export interface CardRules {
  refused?: string
  /** Of those that are taken, where the service sends them. */
  pictures?: string[]
  note?: string
}

export interface Licence {
  text: string
  /** It was issued in mainland China. */
  mainland?: boolean
  heading?: string
  options: { name: string; text: string; best?: boolean }[]
}

/** What is wanted from people who come for their car. */
export interface PickUpNeeds {
  title: string
  points: string[]
  rules: { title: string; text?: string; markup?: string }[]
  licences: Licence[]
  cards: CardRules[]
  /** What the paper is called that the service gives them. */
  voucher: string
}

/** A car of one supplier for one search, as its page tells it. What has not come yet is missing. */
export interface CarOffer {
  car: CarFacts
  supplier: { logo?: string; name?: string; score?: Amount; tags: string[] }
  included: Covered[]
  stops: Partial<Record<PlaceEnd, Stop>>
  insurance?: { name: string; about?: string; covers: Covered[]; notes: { title?: string; text: string }[] }
  days?: number
  aDay?: Money
  total?: Money
  /** Where the service explains the total. */
  bill?: { lines: PriceLine[]; included: string[]; tips: string[] }
  needs: PickUpNeeds
  notes: { title?: string; text?: string; rows: string[]; lines: string[]; markup: string[] }
}

export interface CarPage {
  /** What the booking form is opened with. */
  offered: object
  page: Readonly<Pick<LoadedRecord<unknown>, 'face' | 'fault'>> & { load: () => Promise<unknown> }
  /** Nothing until the page can be drawn. */
  readonly offer: CarOffer | undefined
  openTerms: () => void
  openStores: () => void
  /** How to find the stores. */
  openWays: () => void
  openNote: (place: number) => void
  book: () => void
}
