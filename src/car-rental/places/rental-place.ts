import type { StoredKey } from '@/phone/storage'
import type { FoundPlace } from '@/pickers/places/found-place'
import { sameId } from '@/service/id'
import type { ListPage } from '@/ui/list/paged-list'

/** A pick-up or return place, for both channels. */
export interface RentalPlace {
  /** Identifies the place among recent ones. */
  id: string
  name: string
  /** Identifies the place in a search. */
  code: string
  latitude?: number | string
  longitude?: number | string
  /** The service's own record, which is stored. */
  record: object
}

type FoundRentalPlace = FoundPlace & { place: RentalPlace }

export type PlaceEnd = 'pickUp' | 'dropOff'

/** The chosen place for one end of a rental, and recent ones. */
interface ChosenEnd {
  chosen: StoredKey<RentalPlace>
  /** Oldest first. */
  past: StoredKey<RentalPlace[]>
}
export type ChannelPlaces = Record<PlaceEnd, ChosenEnd> & {
  find: (keyword: string) => Promise<ListPage<FoundRentalPlace>>
}

const converted = <Kept, Read>(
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

/** Stores the service's records, and reads them as `RentalPlace`. */
export const storedEnd = <Kept extends object>(
  chosen: StoredKey<Kept>,
  past: StoredKey<Kept[]>,
  read: (record: Kept) => RentalPlace,
): ChosenEnd => {
  const recordOf = ({ record }: RentalPlace) => record as Kept
  return {
    chosen: converted(chosen, read, recordOf),
    past: converted(
      past,
      records => records.map(read),
      places => places.map(recordOf),
    ),
  }
}

/** The return place defaults to the pick-up place. */
export const chosenPlaces = ({ pickUp, dropOff }: ChannelPlaces): Partial<Record<PlaceEnd, RentalPlace>> => {
  const from = pickUp.chosen.get() || undefined
  return { pickUp: from, dropOff: dropOff.chosen.get() || from }
}

const maxPast = 5

export const choosePlace = (places: ChannelPlaces, end: PlaceEnd, place: RentalPlace) => {
  const past = places[end].past.get() || []
  if (!past.some(({ id }) => sameId(id, place.id))) places[end].past.set([...past, place].slice(-maxPast))
  places[end].chosen.set(place)
  if (end === 'pickUp') places.dropOff.chosen.set(place)
}

/** The first row of a group gets the heading. */
export const groupRows = (heading: string, icon: string, rows: Omit<FoundRentalPlace, 'heading' | 'icon'>[]) =>
  rows.map((row, index): FoundRentalPlace => ({ ...row, icon, heading: index ? undefined : heading }))
