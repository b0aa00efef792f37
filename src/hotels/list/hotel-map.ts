/*
 * Opens the map with what the list shows: the loaded rows are handed over in `hotelMarkList`, the
 * search and its filters in the page's query.
 */
import { mapsPages } from '@/maps/pages'
import { hotelMarkList } from '@/maps/service'
import { openPage } from '@/phone/pages'
import { listQuery } from '../hotel-search'
import type { useHotelList } from './hotel-list'

export const openHotelMap = ({ search, filters, total, list }: ReturnType<typeof useHotelList>) => {
  hotelMarkList.set(list.rows)
  const { latitude: north, longitude: east, ...query } = listQuery(search.value)
  const { spot } = filters.value
  // A landmark's ID "18.2,109.6" splits into its coordinates; a district has none, so the search's
  // own are used.
  const [latitude, longitude] = spot && !spot.isDistrict ? spot.id.split(',') : [north, east]
  openPage(mapsPages.hotelMap, {
    ...query,
    sortBy: filters.value.sortBy,
    price_from: '',
    price_to: '',
    filter_options: JSON.stringify(filters.value.stars),
    total: total.value,
    ...(latitude && longitude ? { latitude, longitude } : {}),
  })
}
