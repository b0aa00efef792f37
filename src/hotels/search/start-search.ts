import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { addressOf, openPage } from '@/phone/pages'
import { addSearch, searchedDays } from '@/service/search-history'
import { hotelQuery, listQuery, type HotelSearch } from '../hotel-search'
import { hotelsPages } from '../pages'

export const openHotels = (search: HotelSearch) => openPage(hotelsPages.hotelList, listQuery(search))

/** The home tab offers to repeat the search, with later dates once these have passed. */
const rememberSearch = (search: HotelSearch) => {
  const { date_from, date_to: _to, date: _date, dayCount, ...lasting } = listQuery(search)
  addSearch({
    icon: 'hotel',
    name: search.place.region_name,
    type: '',
    time: date_from,
    dayCount,
    date: searchedDays(search.stay.from, search.stay.to),
    url: addressOf(hotelsPages.hotelList, { ...lasting, dayCount }),
  })
}

export const startSearch = (search: HotelSearch) => {
  const { region_name, hotel_id } = search.place
  if (!region_name) return showFault($t('pleaseEnterDestination'))
  if (hotel_id) return openPage(hotelsPages.hotelDetail, { hotel_id, ...hotelQuery(search) })
  openHotels(search)
  rememberSearch(search)
}
