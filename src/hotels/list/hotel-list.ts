import { ref, shallowRef } from 'vue'
import { readAmount } from '@/locales/amounts'
import { scrollPageTo } from '@/phone/layout'
import { onDayPassed } from '@/pickers/passed-day'
import { reasonOf, succeeded } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { usePagedList } from '@/ui/list/paged-list'
import { placeOf, type HotelDestination } from '../destination'
import { readSearch, travellersFields, type HotelSearch } from '../hotel-search'
import type { HotelSearchQuery } from '../pages'
import { askHotel, hotelFields, type HotelSearchRequest, type FoundHotel } from '../service'
import { moveStay } from '../stay'
import { noFilters, type Filters } from './filters'

/** A chosen spot counts in place of the point that the search itself is around. */
const whereAsked = ({ latitude, longitude }: HotelSearch['place'], spot: Filters['spot']) => {
  if (spot?.isDistrict) return { district_id: spot.id }
  const location = spot?.id ?? (latitude && longitude && `${latitude},${longitude}`)
  return { district_id: '', ...(location && { location }) }
}

const hotelsAsked = (search: HotelSearch, filters: Filters, page: number): HotelSearchRequest => {
  const { region_id, region_name, place_id } = search.place
  return {
    ...hotelFields(),
    ...travellersFields(search),
    ...whereAsked(search.place, filters.spot),
    region_id,
    region_name,
    place_id,
    hotel_id: '',
    page,
    price_from: '',
    price_to: '',
    sort_by: filters.sortBy,
    filter_options: [...filters.stars, ...filters.options].join(),
    brand_id: filters.brands.join(),
    room_category: '',
    options: '',
  }
}

/** The hotels of one search, and the search that is being prepared for the next. */
export const useHotelList = (query: HotelSearchQuery) => {
  const search = shallowRef(readSearch(query))
  const filters = ref(noFilters())
  /** What the list shows: all its pages are asked with the same. */
  let asked = { search: search.value, filters: filters.value }
  const total = ref(0)
  let loaded = 0

  const list = usePagedList<FoundHotel>({
    load: async page => {
      const mine = asked
      const answer = await askHotel('HOTEL_SEARCH', hotelsAsked(mine.search, mine.filters, page), { method: 'GET' })
      if (mine !== asked || !succeeded(answer)) return { refused: reasonOf(answer) }
      const { hotel, total: all } = answer.data
      const sent = rowsSent(hotel)
      loaded = sent + (page === 1 ? 0 : loaded)
      // Without a total, the list ends with the first empty page.
      const count = readAmount(all)
      total.value = count || loaded
      return { rows: hotel, sent, more: !count || loaded < count }
    },
  })

  const renew = () => {
    asked = { search: search.value, filters: { ...filters.value } }
    void list.reload()
    void scrollPageTo(0, 0)
  }

  /** Another place has other districts, and begins without filters. */
  const setPlace = (place: HotelDestination) => {
    search.value = { ...search.value, place: placeOf(place) }
    filters.value = noFilters()
    renew()
  }
  /** The list follows once it is asked for. */
  const prepare = (part: Partial<Pick<HotelSearch, 'stay' | 'party'>>) => {
    search.value = { ...search.value, ...part }
  }
  onDayPassed(
    () => asked.search.stay.from,
    day => {
      prepare({ stay: moveStay(day, asked.search.stay) })
      renew()
    },
  )
  return { search, filters, total, list, renew, setPlace, prepare }
}
