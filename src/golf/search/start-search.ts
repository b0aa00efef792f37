import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { addressOf } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { dayText } from '@/service/days'
import { addSearch } from '@/service/search-history'
import { isPoint, openCourses, searchFor } from './destination'
import { chooseSort, clearFilters, nearestFirst } from '../list/filter-keys'
import { golfPages, type GolfDestination } from '../pages'
import { playDayText } from '../play-date'

/** A search from the golf home begins without filters, and the home tab offers to repeat it. */
export const startSearch = (destination: GolfDestination | '', day: Date) => {
  if (!destination || !destination.name) return showToast($t('PleaseSelectRegionBall'))
  clearFilters()
  chooseSort(isPoint(destination) ? nearestFirst : 0)
  openCourses(destination, day)
  addSearch({
    icon: 'golf',
    name: destination.name,
    type: destination.type,
    url: addressOf(golfPages.courseList, searchFor(destination)),
    time: dayText(day),
    week: shortWeekday(day),
    date: playDayText(day),
  })
}
