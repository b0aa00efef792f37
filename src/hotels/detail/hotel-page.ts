/*
 * Holds the state of a hotel's page. The travellers drive everything: `change` replaces them and
 * reloads the hotel, and a watcher on the loaded record then asks the suppliers for rooms and
 * searches for nearby hotels. Reviews depend on the hotel alone and are not reloaded with the
 * dates.
 */
import { computed, shallowRef, watch } from 'vue'
import { languageCode } from '@/locales/languages'
import { onDayPassed } from '@/pickers/passed-day'
import { askReviews } from '@/reviews/service'
import { noteFavourite } from '@/service/favourites'
import { sameId } from '@/service/id'
import { succeeded } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import { travellersFields, type Travellers } from '../hotel-search'
import type { HotelQuery } from '../pages'
import { partyOf } from '../party'
import { askHotel, hotelFields } from '../service'
import { stayOrDefault, moveStay } from '../stay'
import { stayFields, useRoomSearch } from './room-search'

const defaultAdults = 2
/** In metres. */
const nearbyRadius = 5000

/**
 * Takes the first page of reviews. Ratings are cut to whole points, so 4.7 becomes 4, and a
 * missing or unreadable one becomes 0.
 */
const useReviews = (hotel_id: string) => {
  const reviews = useRecord(() => askReviews('HOTEL_EVAL_LISTS', { hotel_id, page: 1, lan_type: languageCode() }))
  return computed(() =>
    (reviews.record?.reviews.rows ?? []).map(({ avatar, nick_name, rating_overall, content }) => ({
      avatar,
      nick_name,
      general_eval_point: Math.trunc(Number(rating_overall) || 0),
      eval: content,
    })),
  )
}

/** A hotel with its rooms for a stay and a party, its reviews, and nearby hotels. */
export const useHotelPage = (query: HotelQuery) => {
  const { hotel_id } = query
  const travellers = shallowRef<Travellers>({
    stay: stayOrDefault(query.start_date, query.end_date),
    party: partyOf(query, defaultAdults),
  })
  const rooms = useRoomSearch()

  const page = useRecord(async () => {
    // Drops the rooms of the previous stay at once, and makes supplier answers still under way
    // count as outdated.
    rooms.reset()
    // Kept from before the request, since `travellers` may change while it runs. The record
    // carries them along, so rooms and nearby hotels are asked for the same stay as the hotel.
    const asked = travellers.value
    const answer = await askHotel(
      'HOTEL_DETAIL',
      { lan_type: languageCode(), ...stayFields(asked), children: asked.party.ages.length },
      { id: hotel_id },
    )
    if (!succeeded(answer)) return { code: answer.code, msg: answer.msg }
    noteFavourite('HOTEL', hotel_id, answer.data.is_collection ?? 0)
    return { ...answer, data: { hotel: { ...answer.data, hotel_id }, asked } }
  })

  const nearby = useRecord(
    () => {
      // The record exists here: this loads only from the watcher below, after its check.
      const { hotel, asked } = page.record!
      const location = [hotel.latitude, hotel.longitude, nearbyRadius].join()
      return askHotel('HOTEL_SEARCH', { ...hotelFields(), ...travellersFields(asked), location })
    },
    { manual: true },
  )
  watch(
    () => page.record,
    found => {
      if (!found) return
      rooms.ask(hotel_id, found.hotel.supplier_list, found.asked)
      // Cleared first, so that a hotel without coordinates doesn't keep the results of an earlier
      // load.
      nearby.record = undefined
      if (found.hotel.latitude && found.hotel.longitude) void nearby.load()
    },
  )

  /** Reloads, since prices depend on the dates and the party. */
  const change = (part: Partial<Travellers>) => {
    // A shallow ref notices only a new object, so the old one must not be changed in place.
    travellers.value = { ...travellers.value, ...part }
    void page.load()
  }
  // If the first day passes while the page is open, the stay is moved and everything reloads.
  onDayPassed(
    () => travellers.value.stay.from,
    day => change({ stay: moveStay(day, travellers.value.stay) }),
  )
  return {
    travellers,
    change,
    page,
    rooms,
    hotel: computed(() => page.record?.hotel),
    reviews: useReviews(hotel_id),
    nearby: computed(() => (nearby.record?.hotel ?? []).filter(other => !sameId(other.hotel_id, hotel_id))),
  }
}
