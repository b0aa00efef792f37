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

/** A chosen spot overrides the coordinates of the search. */
const placeFields = ({ latitude, longitude }: HotelSearch['place'], spot: Filters['spot']) => {
  if (spot?.isDistrict) return { district_id: spot.id }
  const location = spot?.id ?? (latitude && longitude && `${latitude},${longitude}`)
  return { district_id: '', ...(location && { location }) }
}

const searchRequest = (search: HotelSearch, filters: Filters, page: number): HotelSearchRequest => {
  const { region_id, region_name, place_id } = search.place
  return {
    ...hotelFields(),
    ...travellersFields(search),
    ...placeFields(search.place, filters.spot),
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

/** The results of a search. `search` and `filters` can be changed ahead of the next `reload`. */
export const useHotelList = (query: HotelSearchQuery) => {
  const search = shallowRef(readSearch(query))
  const filters = ref(noFilters())
  /** The search that the list shows, so that all its pages match. */
  let current = { search: search.value, filters: filters.value }
  const total = ref(0)
  let loaded = 0

  const list = usePagedList<FoundHotel>({
    load: async page => {
      const requested = current
      const answer = await askHotel('HOTEL_SEARCH', searchRequest(requested.search, requested.filters, page))
      if (requested !== current || !succeeded(answer)) return { refused: reasonOf(answer) }
      const { hotel, total: all } = answer.data
      const sent = rowsSent(hotel)
      loaded = sent + (page === 1 ? 0 : loaded)
      // Without a total, the list ends with the first empty page.
      const count = readAmount(all)
      total.value = count || loaded
      return { rows: hotel, sent, more: !count || loaded < count }
    },
  })

  const reload = () => {
    current = { search: search.value, filters: { ...filters.value } }
    void list.reload()
    void scrollPageTo(0, 0)
  }

  /** Clears the filters, since districts and landmarks belong to a place. */
  const setPlace = (place: HotelDestination) => {
    search.value = { ...search.value, place: placeOf(place) }
    filters.value = noFilters()
    reload()
  }
  /** Takes effect with the next `reload`. */
  const prepare = (part: Partial<Pick<HotelSearch, 'stay' | 'party'>>) => {
    search.value = { ...search.value, ...part }
  }
  onDayPassed(
    () => current.search.stay.from,
    day => {
      prepare({ stay: moveStay(day, current.search.stay) })
      reload()
    },
  )
  return { search, filters, total, list, reload, setPlace, prepare }
}
