import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { addressOf, openPage } from '@/phone/pages'
import type { DayRange } from '@/pickers/calendar/day-range'
import { shortWeekday } from '@/service/dates'
import { daysBetween, unpaddedDay } from '@/service/days'
import { addSearch, searchedDays } from '@/service/search-history'
import { carServicePages, tripDaysQuery, type CarPlace } from '../pages'

interface TripSearch {
  place?: CarPlace
  days: DayRange
}

export const daysIn = ({ from, to }: DayRange) => daysBetween(from, to) + 1

/** Saves the search for the home tab, which offers to repeat it, with later days if these have passed. */
const remember = ({ id = '', name, type }: CarPlace, { from, to }: DayRange) =>
  addSearch({
    icon: 'car',
    name,
    type,
    time: unpaddedDay(from),
    dayCount: daysIn({ from, to }),
    week: shortWeekday(from),
    date: searchedDays(from, to),
    url: addressOf(carServicePages.routes, { id, type }),
  })

/** Opens the route selection. Searches on the older page are not saved. */
export const startTrip = ({ place, days }: TripSearch, page: typeof carServicePages.routes) => {
  if (!place?.id) return showFault($t('pleaseEnterDepartmentCity'))
  const { id, type } = place
  openPage(page, { ...tripDaysQuery(days), id, type })
  if (page === carServicePages.routes) remember(place, days)
}
