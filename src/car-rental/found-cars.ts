import type { ListPage } from '@/ui/list/paged-list'
import type { Money } from '@/service/money'
import type { RentalTerm } from './rental-terms'

/** A car, for both channels. */
export interface CarFacts {
  name: string
  /** "fixed" guarantees the model, "similar" only its class. */
  group?: string
  /** The service's own text for `group`. */
  groupText?: string
  type?: string
  picture?: string
  features: {
    icon?: string
    text: string
    /** What screen readers say instead of the text. */
    name?: string
  }[]
}

/** One supplier's offer of a car. */
export interface SupplierOffer {
  logo?: string
  score?: number | string
  /** The score in a word. */
  praise?: string
  /** Type of company. */
  company?: string
  address?: string
  licence?: string
  tags: string[]
  included: RentalTerm[]
  /** Per day. */
  price: Money
  open: () => void
}

export interface CarGroup {
  car: CarFacts
  /** The offer shown in the list. */
  featured: SupplierOffer
  offers: SupplierOffer[]
  /** Opens directly, without the list of suppliers. */
  singleSupplier?: boolean
}

export type FoundCars = ListPage<CarGroup>
