import { mapsPages } from '@/maps/pages'
import { openPage } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { listQuery } from '../hotel-search'
import type { FoundHotel } from '../service'
import type { useHotelList } from './hotel-list'

/** The hotels that the list had loaded when the map was opened from it. */
export const hotelMarkList = stored<FoundHotel[]>('hotelMarkList', 'personal', [{}])

export const openHotelMap = ({ search, filters, total, list }: ReturnType<typeof useHotelList>) => {
  hotelMarkList.set(list.rows)
  const { latitude, longitude, ...query } = listQuery(search.value)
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
