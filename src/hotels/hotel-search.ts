import type { DayRange } from '@/pickers/calendar/day-range'
import { dayText } from '@/service/days'
import { placeOf, type SearchPlace } from './destination'
import type { HotelSearchQuery } from './pages'
import { partyOf, partyQuery, type Party } from './party'
import { nightsOf, stayFor, stayQuery } from './stay'

/** What somebody is looking for. Queries, requests and texts are all made from it. */
export interface HotelSearch {
  place: SearchPlace
  stay: DayRange
  party: Party
}

/** For a page that lists hotels. */
export const listQuery = ({ place, stay, party }: HotelSearch) => {
  const { region_id, region_name, place_id, longitude, latitude } = place
  return { region_id, region_name, place_id, ...stayQuery(stay), ...partyQuery(party), longitude, latitude }
}

/** For a page where the place is still to be chosen. */
export const travellersQuery = ({ stay, party }: Omit<HotelSearch, 'place'>) => ({
  ...stayQuery(stay),
  ...partyQuery(party),
})

export const readSearch = (query: HotelSearchQuery): HotelSearch => ({
  place: placeOf(query),
  stay: stayFor(query.date_from, query.date_to),
  party: partyOf(query),
})

/** For the page of one hotel. */
export const hotelQuery = ({ stay, party }: Omit<HotelSearch, 'place'>) => ({
  start_date: dayText(stay.from),
  end_date: dayText(stay.to),
  dayCount: nightsOf(stay),
  ...partyQuery(party),
})

/** The stay and the party as the service is asked with them. */
export const travellersAsked = ({ stay, party }: Omit<HotelSearch, 'place'>) => ({
  date_from: dayText(stay.from),
  date_to: dayText(stay.to),
  room_count: party.rooms,
  adults: party.adults,
  children: party.ages.join(),
})
