import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { isPoint, openCourses, rememberSearch, searchFor } from './destination'
import { chooseSort, clearFilters, nearestFirst } from '../list/filter-keys'
import type { GolfDestination } from '../pages'

/** A search from the golf home begins without filters. */
export const startSearch = (destination: GolfDestination | '', day: Date) => {
  if (!destination || !destination.name) return showToast($t('PleaseSelectRegionBall'))
  clearFilters()
  chooseSort(isPoint(destination) ? nearestFirst : 0)
  openCourses(destination, day)
  rememberSearch(searchFor(destination), day, destination.type)
}
