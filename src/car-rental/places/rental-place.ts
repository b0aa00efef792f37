import type { StoredKey } from '@/phone/storage'
import type { FoundPlace } from '@/pickers/places/found-place'
import type { ListPage } from '@/ui/list/paged-list'

/** Where a car is taken or left, as both channels show it. */
export interface RentalPlace {
  /** Tells it from the others that were chosen before. */
  id: string
  name: string
  /** What a search names it by. */
  code: string
  latitude?: number | string
  longitude?: number | string
  /** The service's own record: it is stored as it came. */
  record: object
}

export type FoundRentalPlace = FoundPlace & { place: RentalPlace }

export type PlaceEnd = 'pickUp' | 'dropOff'

/** What is chosen for one end of a rental, and what has been. */
interface ChosenEnd {
  chosen: StoredKey<RentalPlace>
  /** Oldest first. */
  past: StoredKey<RentalPlace[]>
}
export type PlaceBook = Record<PlaceEnd, ChosenEnd> & {
  find: (keyword: string) => Promise<ListPage<FoundRentalPlace>>
}

const through = <Kept, Read>(
  key: StoredKey<Kept>,
  read: (kept: Kept) => Read,
  keep: (value: Read) => Kept,
): StoredKey<Read> => ({
  get: () => {
    const kept = key.get()
    return kept ? read(kept) : ''
  },
  set: value => key.set(keep(value)),
  remove: key.remove,
})

/** Keeps the service's records, and reads them as places. */
export const placeEnd = <Kept extends object>(
  chosen: StoredKey<Kept>,
  past: StoredKey<Kept[]>,
  read: (record: Kept) => RentalPlace,
): ChosenEnd => {
  const recordOf = ({ record }: RentalPlace) => record as Kept
  return {
    chosen: through(chosen, read, recordOf),
    past: through(
      past,
      records => records.map(read),
      places => places.map(recordOf),
    ),
  }
}

/** A car comes back to where it was taken, unless another place is chosen. */
export const chosenPlaces = ({ pickUp, dropOff }: PlaceBook): Partial<Record<PlaceEnd, RentalPlace>> => {
  const from = pickUp.chosen.get() || undefined
  return { pickUp: from, dropOff: dropOff.chosen.get() || from }
}

const most = 5

export const choosePlace = (book: PlaceBook, end: PlaceEnd, place: RentalPlace) => {
  const past = book[end].past.get() || []
  if (!past.some(({ id }) => id === place.id)) book[end].past.set([...past, place].slice(-most))
  book[end].chosen.set(place)
  if (end === 'pickUp') book.dropOff.chosen.set(place)
}

/** Rows under the name of their group. */
export const groupRows = (heading: string, icon: string, rows: Omit<FoundRentalPlace, 'heading' | 'icon'>[]) =>
  rows.map((row, at): FoundRentalPlace => ({ ...row, icon, heading: at ? undefined : heading }))
