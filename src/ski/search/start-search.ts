import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { addressOf, openPage } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { dayText } from '@/service/days'
import { addSearch, searchedDays } from '@/service/search-history'
import { skiDayQuery, skiPages, type SkiPlace } from '../pages'

/** Opens the resorts of a place, and saves the search for the home tab, which adds the day when it repeats it. */
export const startSearch = (place: SkiPlace | '', day: Date) => {
  if (!place || !place.id || !place.name) return showFault($t('PleaseSelectRegionSki'))
  const { id, name, type } = place
  const when = { time: dayText(day), week: shortWeekday(day) }
  openPage(skiPages.resortList, { id, type, name, ...skiDayQuery(day) })
  const url = addressOf(skiPages.resortList, { id, type, name })
  addSearch({ ...when, date: searchedDays(day), name, type, icon: 'skiing', url })
}
