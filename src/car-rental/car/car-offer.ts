import type { PriceLine } from '@/booking/form/price-line'
import type { Amount, Money } from '@/service/money'
import type { LoadedRecord } from '@/ui/list/record'
import type { PlaceEnd } from '../places/rental-place'
import type { CarFacts } from '../found-cars'
import type { RentalTerm } from '../rental-terms'

/** Where and when the car is picked up or returned. */
export interface Stop {
  store: string
  when: string
  openingHours?: string
  longitude?: Amount
  latitude?: Amount
}

export interface CardRules {
  refused?: string
  /** Logos of the accepted cards, if the service sends them. */
  pictures?: string[]
  note?: string
}

interface Licence {
  text: string
  /** Issued in mainland China. */
  mainland?: boolean
  heading?: string
  options: { name: string; text: string; best?: boolean }[]
}

export interface PickUpNeeds {
  title: string
  points: string[]
  rules: { title: string; text?: string; markup?: string }[]
  licences: Licence[]
  cards: CardRules[]
  /** What the service calls the voucher. */
  voucher: string
}

/** A supplier's car as its page shows it. Parts that haven't loaded are missing. */
export interface CarOffer {
  car: CarFacts
  supplier: { logo?: string; name?: string; score?: Amount; tags: string[] }
  included: RentalTerm[]
  stops: Partial<Record<PlaceEnd, Stop>>
  insurance?: { name: string; about?: string; covers: RentalTerm[]; notes: { title?: string; text: string }[] }
  days?: number
  dailyPrice?: Money
  total?: Money
  /** Missing if the service sends no breakdown. */
  bill?: { lines: PriceLine[]; included: string[]; tips: string[] }
  needs: PickUpNeeds
  notes: { title?: string; text?: string; rows: string[]; lines: string[]; markup: string[] }
}

export interface CarPage {
  /** The booking form's query. */
  formQuery: object
  page: Readonly<Pick<LoadedRecord<unknown>, 'status' | 'fault'>> & { load: () => Promise<unknown> }
  /** Undefined until the page has loaded. */
  readonly offer: CarOffer | undefined
  openTerms: () => void
  openStores: () => void
  openDirections: () => void
  openNote: (index: number) => void
  book: () => void
}
