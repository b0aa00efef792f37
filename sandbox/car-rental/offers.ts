import { minutesOf } from '@/service/time-of-day'
import { seededRandom } from '../random.mjs'
import { models, type Model } from './models'
import { searchOf, defaultAge, type CarSearch } from './searches'
import { storesAt, type Store } from './stores'
import type { Supplier } from './suppliers'
import { included } from './words'

/** One car of one supplier, for one search. */
export interface CarOffer {
  /** Identifies the search, the car and the supplier. */
  reference: string
  search: CarSearch
  model: Model
  supplier: Supplier
  from: Store
  to: Store
}

export const accepts = ({ ages: [from, to] }: Supplier, age: number) => age >= from && age <= to
const mayDrive = (supplier: Supplier, { age }: CarSearch) => age === defaultAge || accepts(supplier, Number(age))

const isOpen = ({ openingHours: [from, to] }: Store, time: string) =>
  minutesOf(time) >= from * 60 && minutesOf(time) <= to * 60

const has = ({ supplier, place }: Store, { id }: Model) =>
  seededRandom(`car ${id} of ${supplier.id} at ${place.code}`).chance(0.45)

const offerOf = (search: CarSearch, model: Model, from: Store, to: Store): CarOffer => {
  const { supplier } = from
  return { reference: `${search.code}_${model.id}_${supplier.id}`, search, model, supplier, from, to }
}

/** Only of suppliers with a store at both places that is open at that time. */
export const offersFor = (search: CarSearch): CarOffer[] => {
  const ends = storesAt(search.to)
  return storesAt(search.from)
    .filter(store => mayDrive(store.supplier, search) && isOpen(store, search.begin.time))
    .flatMap(from => {
      const to = ends.find(({ supplier }) => supplier.id === from.supplier.id)
      if (!to || !isOpen(to, search.end.time)) return []
      return models.filter(model => has(from, model)).map(model => offerOf(search, model, from, to))
    })
}

export const offerNamed = (reference = ''): CarOffer | undefined => {
  const [code, model, supplier] = reference.split('_')
  const search = searchOf(code)
  return (
    search &&
    offersFor(search).find(found => String(found.model.id) === model && String(found.supplier.id) === supplier)
  )
}

export const includedIn = ({ model, supplier }: CarOffer) => {
  const { chance } = seededRandom(`included ${model.id} ${supplier.id}`)
  const keys = Object.keys(included) as (keyof typeof included)[]
  return keys.filter(key => key === 'taxes' || chance(0.6))
}
