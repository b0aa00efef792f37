/*
 * Opens the map for the search that the list shows, not for unsent changes in the form. The loaded
 * rows travel through a shared store, the rest as page parameters.
 */
import { $t } from '@/locales'
import { mapsPages } from '@/maps/pages'
import { markList } from '@/maps/service'
import { openPage } from '@/phone/pages'
import type { useCourseList } from './course-list'
import { pageSize } from './course-search'

export const openCourseMap = ({ search, list, page, total }: ReturnType<typeof useCourseList>) => {
  markList.set(list.rows)
  const { playDate, week, keyword, region, latitude, longitude } = search.value
  // The point goes along only if the keyword equals this text in the current language.
  const here = keyword === $t('NearTheBall') ? { latitude, longitude } : {}
  openPage(mapsPages.courseMap, {
    playDate,
    week,
    keyword,
    region,
    page: page.value,
    page_size: pageSize,
    total: total.value,
    ...here,
  })
}
