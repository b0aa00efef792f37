/*
 * Finds places by keyword and gives access to the chosen and past ones in storage. Found and
 * stored records both go through `read`, so they reach the views in the same shape.
 */
import { $t, type TextKey } from '@/locales'
import { stored, type Sparse } from '@/phone/storage'
import { pageOf } from '@/ui/list/paged-list'
import { groupRows, storedEnd, type ChannelPlaces, type RentalPlace } from '../places/rental-place'
import { askChina, type ChinesePlace, type PlaceGroup } from './service'

/** Identifiers are left out: they may be texts or numbers. */
type Kept = Sparse<ChinesePlace, 'nameCn'>
const sample = { nameCn: '' }
const chosen = (name: string) => stored<Kept>(name, 'personal', sample)
const past = (name: string) => stored<Kept[]>(name, 'personal', [sample])

/**
 * `landmark` serves as both `id` and `code`, and `buildSearch` sends the latter. `String` evens
 * out numbers and texts; a missing one becomes an empty text.
 */
const read = (record: Kept): RentalPlace => ({
  id: String(record.landmark ?? ''),
  name: record.nameCn,
  code: String(record.landmark ?? ''),
  record,
})

/**
 * Results are listed in this order. `group` is stored with a chosen place, `list` is the key in
 * the answer.
 */
const groups: [
  group: PlaceGroup,
  list: 'airport' | 'landmark' | 'city' | 'trainStation',
  heading: TextKey,
  icon: string,
][] = [
  ['Airport', 'airport', 'placeAirport', 'plane'],
  ['Landmark', 'landmark', 'placeLandmark', 'flag'],
  ['City', 'city', 'placeCity', 'pin'],
  ['TrainStation', 'trainStation', 'placeStation', 'transfer'],
]

/**
 * Missing parts are dropped before joining: a city and a region without a state give
 * "city,region". The state's name counts only if its code was sent.
 */
const row = (found: ChinesePlace, location_in: PlaceGroup) => ({
  name: found.nameCn,
  where: [found.cityCn, found.stateCode && found.stateCn, found.regionCn].filter(Boolean).join(),
  place: read({ ...found, location_in }),
})

export const chinesePlaces: ChannelPlaces = {
  pickUp: storedEnd(chosen('homePickUpItem'), past('homeCarPickUpList'), read),
  dropOff: storedEnd(chosen('homeDroppOffItem'), past('homeCarDroppOffList'), read),
  find: async keyword =>
    pageOf(await askChina('ZUCHESEARCHCITY', { keyword }), ({ data: { info } }) =>
      groups.flatMap(([group, list, heading, icon]) =>
        groupRows(
          $t(heading),
          icon,
          info[list].map(found => row(found, group)),
        ),
      ),
    ),
}
