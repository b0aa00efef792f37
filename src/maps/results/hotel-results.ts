import { computed, reactive, ref, shallowRef } from 'vue'
import { askHotel, hotelFields, hotelQuery, readSearch, travellersAsked, type FoundHotel } from '@/hotels/service'
import { $t } from '@/locales'
import { useRecord } from '@/ui/list/record'
import { spotAt, type Spot } from '@/ui/map/spots'
import type { HotelMapQuery } from '../pages'
import { hotelMarkList } from '../service'

export interface HotelSpot extends Spot {
  hotel: FoundHotel
}

const spotsOf = (hotels: FoundHotel[]): HotelSpot[] =>
  hotels.flatMap(hotel => {
    const spot = spotAt(hotel.longitude, hotel.latitude)
    return spot ? { ...spot, hotel } : []
  })

const codesIn = (text = '[]'): string[] => {
  try {
    return [JSON.parse(text)].flat().map(String)
  } catch {
    return []
  }
}
const bound = (price?: string) => (Number(price) > 0 ? Number(price) : '')

const most = 20
const usualSort = 4

/** A search around a point names no region. */
const whereAsked = ({ latitude, longitude, region_id = '', region_name = '', place_id = '' }: HotelMapQuery) =>
  latitude && longitude
    ? { location: `${latitude},${longitude}`, region_id: '', region_name: '', place_id: '' }
    : { region_id, region_name, place_id }

/** The hotels that the list had found, until something else is asked for here: then the first of that search. */
export const useHotelResults = (query: HotelMapQuery) => {
  const search = shallowRef(query)
  const travellers = computed(() => readSearch(search.value))

  const found = useRecord(
    () => {
      const asked = search.value
      const { lan_type, currency_code: current_code } = hotelFields()
      return askHotel(
        'HOTEL_SEARCH',
        {
          lan_type,
          current_code,
          ...whereAsked(asked),
          ...travellersAsked(travellers.value),
          page: 1,
          page_size: most,
          price_from: bound(asked.price_from),
          price_to: bound(asked.price_to),
          sort_by: Number(asked.sortBy) || usualSort,
          filter_options: codesIn(asked.filter_options).join(),
        },
        { method: 'GET' },
      )
    },
    { waits: true },
  )
  const fromList = ref(true)
  const listed = hotelMarkList.get() || []
  const hotels = computed(() => (fromList.value ? listed : (found.record?.hotel ?? [])))
  const total = computed(() => Number(fromList.value ? query.total : found.record?.total) || 0)

  /** Nothing of the search before stays under the new one. */
  const renew = (part: HotelMapQuery = {}) => {
    search.value = { ...search.value, ...part }
    fromList.value = false
    found.record = undefined
    return found.load()
  }

  return reactive({
    search,
    stay: computed(() => travellers.value.stay),
    hotels,
    spots: computed(() => spotsOf(hotels.value)),
    title: computed(() => $t('hotelMapTitle', hotels.value.length)),
    smallTitle: computed(() => $t('hotelMapTotalTitle').replace('YY', String(total.value))),
    asking: computed(() => found.asking),
    fault: computed(() => found.fault),
    /** For the page of one of the hotels. */
    hotelQuery: computed(() => hotelQuery(travellers.value)),
    renew,
  })
}
