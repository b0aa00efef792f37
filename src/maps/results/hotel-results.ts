import { computed, reactive, ref, shallowRef } from 'vue'
import { askHotel, hotelQuery, mapSearch, readSearch } from '@/hotels/service'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { useRecord } from '@/ui/list/record'
import { spotAt, type Spot } from '@/ui/map/spots'
import type { HotelMapQuery } from '../pages'
import { markedHotels, type MarkedHotel } from '../service'

export interface HotelSpot extends Spot {
  hotel: MarkedHotel
}

const spotsOf = (hotels: MarkedHotel[]): HotelSpot[] =>
  hotels.flatMap(hotel => {
    const spot = spotAt(hotel.longitude, hotel.latitude)
    return spot ? { ...spot, hotel } : []
  })

/** The hotels of the list, replaced by the first page of results after a search on the map. */
export const useHotelResults = (query: HotelMapQuery) => {
  const search = shallowRef(query)
  const travellers = computed(() => readSearch(search.value))

  const found = useRecord(() => askHotel('HOTEL_SEARCH', mapSearch(search.value)), { manual: true })
  const fromList = ref(true)
  const listed = markedHotels()
  const hotels = computed(() => (fromList.value ? listed : (found.record?.hotel ?? [])))
  const total = computed(() => readAmount(fromList.value ? query.total : found.record?.total) || 0)
  /** Not during a search, nor after one without an answer. */
  const isKnown = computed(() => fromList.value || !!found.record)

  /** Removes the previous results at once. */
  const searchAgain = (part: HotelMapQuery = {}) => {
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
    title: computed(() => (isKnown.value ? $t('hotelMapTitle', hotels.value.length) : $t('map'))),
    note: computed(() => (isKnown.value ? $t('hotelMapTotalTitle').replace('YY', String(total.value)) : '')),
    pending: computed(() => found.pending),
    fault: computed(() => found.fault),
    /** The query for a hotel's page. */
    hotelQuery: computed(() => hotelQuery(travellers.value)),
    searchAgain,
  })
}
