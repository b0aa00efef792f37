import { shallowRef } from 'vue'
import { usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { pageOf, usePagedList, type ListPage } from '@/ui/list/paged-list'
import type { HolidayListQuery } from '../pages'
import { askTravelSearch, type Theme } from '../search/service'
import { byPrice, type FoundHoliday } from './holiday'
import { sortCode, storedFilter, type HolidayFilter } from './holiday-filter'

const page_size = 10
/** Limits the requests for a single place. */
const maxPages = 50
const parallelRequests = 5

type Load = (page: number) => Promise<ListPage<FoundHoliday>>

const loadFromPlace =
  ({ keyword = '', region_id = '', region_type = '' }: HolidayListQuery): Load =>
  async page =>
    pageOf(
      await askTravelSearch('TRAVEL_UNION_LIST', {
        page,
        page_size,
        keyword,
        region: region_id,
        regionLevel: region_type,
      }),
      ({ data }) => data,
      () => true,
    )

const loadAllPages = async (load: Load): Promise<ListPage<FoundHoliday>> => {
  const rows: FoundHoliday[] = []
  for (let first = 1; first <= maxPages; first += parallelRequests) {
    const pages = await Promise.all(Array.from({ length: parallelRequests }, (_, index) => load(first + index)))
    for (const next of pages) {
      if ('refused' in next) return next
      if (!next.rows.length) return { rows, more: false }
      rows.push(...next.rows)
    }
  }
  return { rows, more: false }
}

/** The service only sorts and filters themes. For a place, load all pages, then sort and filter here. */
const loadSorted = async (load: Load, filter: HolidayFilter): Promise<ListPage<FoundHoliday>> => {
  const all = await loadAllPages(load)
  if ('refused' in all) return all
  const { sort, topic } = filter
  const about = all.rows.filter(({ trip_label_name_arr }) => !topic || trip_label_name_arr.includes(topic))
  return { rows: sort === 1 || sort === 2 ? byPrice(about, sort === 1) : about, more: false }
}

const hasEffect = ({ sort, topic }: HolidayFilter) => sort === 1 || sort === 2 || !!topic

/** The holidays of a place or theme, with the chosen order and topic. */
export const useHolidayList = (query: HolidayListQuery) => {
  const filter = shallowRef<HolidayFilter>()
  const theme = shallowRef<Theme>()

  const loadFromTheme: Load = async page => {
    const answer = await askTravelSearch('GET_BANNER_RELATION_LIST', {
      trip_banner_id: query.trip_banner_id ?? '',
      price_sort: filter.value ? sortCode(filter.value) : 0,
      tag_ids: filter.value?.tag_ids ?? '',
      page,
      page_size,
    })
    // Later pages may lack it.
    if (succeeded(answer) && (page === 1 || !theme.value?.img.length)) theme.value = answer.data.header
    return pageOf(
      answer,
      ({ data }) => data.list,
      () => true,
    )
  }
  const load = query.routeFrom === 'travelIndex' ? loadFromTheme : loadFromPlace(query)
  const list = usePagedList<FoundHoliday>({
    load: page =>
      filter.value && hasEffect(filter.value) && load !== loadFromTheme ? loadSorted(load, filter.value) : load(page),
  })

  usePage().onShow(() => {
    const chosen = storedFilter.get()
    if (!chosen) return
    storedFilter.set('')
    filter.value = chosen
    void list.reload()
  })
  return { list, theme, filter }
}
