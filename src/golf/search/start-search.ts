import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { topPage } from '@/phone/pages'
import { userPosition } from '@/service/user-position'
import { isPoint, openCourses, rememberSearch, searchFor } from './destination'
import { chooseSort, clearFilters, nearestFirst } from '../list/filter-keys'
import type { GolfDestination } from '../pages'

/** Updates the position if the destination is the member's surroundings. */
const located = async (destination: GolfDestination) => {
  if (!isPoint(destination) || destination.type) return destination
  const here = await userPosition()
  return here && { ...destination, latitude: String(here.latitude), longitude: String(here.longitude) }
}

/** Searches from the golf home page start without filters. */
export const startSearch = async (chosen: Partial<GolfDestination> | '', day: Date) => {
  if (!chosen || !chosen.name) return showFault($t('PleaseSelectRegionBall'))
  const page = topPage.value
  const destination = await located({ ...chosen, name: chosen.name })
  if (!destination || topPage.value !== page) return
  clearFilters()
  chooseSort(isPoint(destination) ? nearestFirst : 0)
  openCourses(destination, day)
  rememberSearch(searchFor(destination), day, destination.type)
}
