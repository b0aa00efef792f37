import { computed, reactive, ref, shallowRef } from 'vue'
import { askHotel, hotelFields, type FoundHotel } from '@/hotels/service'
import { $t } from '@/locales'
import { readRange, type DayRange } from '@/pickers/calendar/range'
import { addDays, dayText, daysBetween, today } from '@/service/days'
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

const stayIn = ({ date_from, date_to }: HotelMapQuery): DayRange =>
  readRange(date_from, date_to, 1) ?? { from: addDays(today(), 2), to: addDays(today(), 3) }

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
  const stay = computed(() => stayIn(search.value))
  const days = computed(() => ({ date_from: dayText(stay.value.from), date_to: dayText(stay.value.to) }))

  const found = useRecord(
    () => {
      const asked = search.value
      return askHotel(
        'HOTEL_SEARCH',
        {
          ...hotelFields(),
          ...whereAsked(asked),
          ...days.value,
          room_count: Number(asked.room_count) || 1,
          adults: Number(asked.adults) || 1,
          children: asked.children ?? '',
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

  /** For the page of one of the hotels. */
  const travellers = computed(() => {
    const { room_count, adults, children, children_num, addedChildrens } = search.value
    const { date_from: start_date, date_to: end_date } = days.value
    const dayCount = daysBetween(stay.value.from, stay.value.to)
    const party = { room_count, adults, children, children_num, addedChildrens }
    return { start_date, end_date, dayCount, ...party }
  })
  return reactive({
    search,
    stay,
    days,
    hotels,
    spots: computed(() => spotsOf(hotels.value)),
    title: computed(() => $t('hotelMapTitle', hotels.value.length)),
    smallTitle: computed(() => $t('hotelMapTotalTitle').replace('YY', String(total.value))),
    asking: computed(() => found.asking),
    fault: computed(() => found.fault),
    travellers,
    renew,
  })
}
