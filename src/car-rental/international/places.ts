import { $t } from '@/locales'
import { stored, type Sparse } from '@/phone/storage'
import { pageOf } from '@/ui/list/paged-list'
import { groupRows, storedEnd, type ChannelPlaces, type RentalPlace } from '../places/rental-place'
import { askInternational, type InternationalPlace } from './service'

/** Identifiers are left out: they may be texts or numbers. */
type Kept = Sparse<InternationalPlace, 'location_in'>
const sample = { location_in: '' as InternationalPlace['location_in'] }
const chosen = (name: string) => stored<Kept>(name, 'personal', sample)
const past = (name: string) => stored<Kept[]>(name, 'personal', [sample])

const isAirport = ({ location_in }: Kept) => location_in === 'airport'

const read = (record: Kept): RentalPlace => ({
  id: String(record.id ?? record.iata ?? ''),
  name:
    (isAirport(record) ? record.airport_name : [record.state_name, record.vendor_name].filter(Boolean).join()) ?? '',
  code: String(record.iata ?? ''),
  latitude: record.latitude,
  longitude: record.longitude,
  record,
})

const row = (record: InternationalPlace) => ({
  name: (isAirport(record) ? record.airport_name : record.state_name) ?? '',
  where: [record.city_name, record.state_code, record.region_name].filter(Boolean).join(),
  place: read(record),
})

export const chosenPickUp = chosen('pickUpItem')

export const internationalPlaces: ChannelPlaces = {
  pickUp: storedEnd(chosenPickUp, past('carPickUpList'), read),
  dropOff: storedEnd(chosen('droppOffItem'), past('carDroppOffList'), read),
  find: async keywords =>
    pageOf(await askInternational('SEARCHCITY', { keywords }), ({ data: { airport, downtown } }) => [
      ...groupRows($t('placeAirport'), 'plane', airport.map(row)),
      ...groupRows($t('placeDowntown'), 'pin', downtown.map(row)),
    ]),
}
