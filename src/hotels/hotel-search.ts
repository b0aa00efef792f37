import { addressOf } from '@/phone/pages'
import type { DayRange } from '@/pickers/calendar/range'
import { datePair } from '@/service/dates'
import { dayText } from '@/service/days'
import { addSearch, searchedDays } from '@/service/search-history'
import { placeOf, type SearchPlace } from './destination'
import { hotelsPages, type HotelSearchQuery } from './pages'
import { partyOf, partyQuery, type Party } from './party'
import { nightsOf, stayFor } from './stay'

/** What somebody is looking for. Queries, requests and texts are all made from it. */
export interface HotelSearch {
  place: SearchPlace
  stay: DayRange
  party: Party
}

const stayQuery = (stay: DayRange) => ({
  date_from: dayText(stay.from),
  date_to: dayText(stay.to),
  dayCount: nightsOf(stay),
  date: JSON.stringify(datePair(stay.from, stay.to)),
})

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

/** The home tab offers to repeat it, with its days or, once they have passed, with later ones. */
export const rememberSearch = (search: HotelSearch) => {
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
