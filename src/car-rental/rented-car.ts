import type { ListPage } from '@/ui/list/paged-list'
import type { Money } from '@/service/money'
import type { Covered } from './car/car-offer'

/** A car as both channels show it. */
export interface CarFacts {
  name: string
  /** "fixed" is this very model, "similar" one of its kind. */
  group?: string
  /** The group in the service's own words. */
  groupText?: string
  type?: string
  picture?: string
  features: {
    icon?: string
    text: string
    /** For screen readers, where the text stands beside an icon. */ name?: string
  }[]
}

/** What one supplier asks for it. */
export interface SupplierOffer {
  logo?: string
  score?: number | string
  /** The score in a word. */
  praise?: string
  /** What kind of company it is. */
  company?: string
  address?: string
  licence?: string
  tags: string[]
  included: Covered[]
  /** For a day. */
  price: Money
  open: () => void
}

export interface CarGroup {
  car: CarFacts
  /** Stands for all of them in the list. */
  front: SupplierOffer
  offers: SupplierOffer[]
  /** Opens without a look at its suppliers. */
  alone?: boolean
}

export type FoundCars = ListPage<CarGroup>
