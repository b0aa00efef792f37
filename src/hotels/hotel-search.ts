import type { DayRange } from '@/pickers/calendar/day-range'
import { dayText } from '@/service/days'
import { placeOf, type SearchPlace } from './destination'
import type { HotelSearchQuery } from './pages'
import { partyOf, partyQuery, type Party } from './party'
import { nightsOf, stayOrDefault, stayQuery } from './stay'

export interface Travellers {
  stay: DayRange
  party: Party
}

/** What the user searches for. All queries and requests are built from it. */
export interface HotelSearch extends Travellers {
  place: SearchPlace
}

/** For a hotel list. */
export const listQuery = ({ place, stay, party }: HotelSearch) => {
  const { region_id, region_name, place_id, longitude, latitude } = place
  return { region_id, region_name, place_id, ...stayQuery(stay), ...partyQuery(party), longitude, latitude }
}

/** For a page that chooses the place. */
export const travellersQuery = ({ stay, party }: Travellers) => ({
  ...stayQuery(stay),
  ...partyQuery(party),
})

export const readSearch = (query: HotelSearchQuery): HotelSearch => ({
  place: placeOf(query),
  stay: stayOrDefault(query.date_from, query.date_to),
  party: partyOf(query),
})

/** For the page of a hotel. */
export const hotelQuery = ({ stay, party }: Travellers) => ({
  start_date: dayText(stay.from),
  end_date: dayText(stay.to),
  dayCount: nightsOf(stay),
  ...partyQuery(party),
})

/** For requests. */
export const travellersFields = ({ stay, party }: Travellers) => ({
  date_from: dayText(stay.from),
  date_to: dayText(stay.to),
  room_count: party.rooms,
  adults: party.adults,
  children: party.ages.join(),
})
