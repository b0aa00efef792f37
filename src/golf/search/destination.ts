import { addressOf, openPage } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { dayText } from '@/service/days'
import { addSearch, searchedDays } from '@/service/search-history'
import { golfPages, playDayQuery, type GolfDestination } from '../pages'

interface PlaceQuery {
  keyword: string
  region?: string
  latitude?: string
  longitude?: string
  /** The name of the place, as shown on the list. */
  navtitle: string
}

export const isPoint = ({ latitude, longitude }: GolfDestination) => !!latitude && !!longitude

/** The query of the course list. */
export const searchFor = (destination: GolfDestination): PlaceQuery => {
  const { id, name, type, latitude, longitude } = destination
  if (isPoint(destination)) return { latitude, longitude, keyword: name, navtitle: name }
  // Regions without an id are searched by name.
  return { ...(type === 'region' && id ? { keyword: '', region: id } : { keyword: name, region: '' }), navtitle: name }
}

export const openCourses = (destination: GolfDestination, day: Date) =>
  openPage(golfPages.courseList, { ...searchFor(destination), ...playDayQuery(day) })

/** The home tab offers past searches again. */
export const rememberSearch = (
  { keyword, region, latitude, longitude, navtitle: name }: PlaceQuery,
  day: Date,
  type: GolfDestination['type'] = region ? 'region' : undefined,
) =>
  addSearch({
    icon: 'golf',
    name,
    type,
    url: addressOf(golfPages.courseList, {
      ...(latitude && longitude ? { latitude, longitude, keyword } : { keyword, region }),
      navtitle: name,
    }),
    time: dayText(day),
    week: shortWeekday(day),
    date: searchedDays(day),
  })
