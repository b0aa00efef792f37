import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { openPage } from '@/phone/pages'
import { listQuery, rememberSearch, type HotelSearch } from '../hotel-search'
import { hotelsPages } from '../pages'

export const openHotels = (search: HotelSearch) => openPage(hotelsPages.hotelList, listQuery(search))

export const startSearch = (search: HotelSearch) => {
  const { region_name, hotel_id } = search.place
  if (!region_name) return showToast($t('pleaseEnterDestination'))
  if (hotel_id) return openPage(hotelsPages.hotelDetail, { hotel_id })
  openHotels(search)
  rememberSearch(search)
}
