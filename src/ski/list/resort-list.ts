import { ref, shallowRef } from 'vue'
import { noteSaleEnds } from '@/booking/offers/offered'
import { readAmount } from '@/locales/amounts'
import { scrollPageTo } from '@/phone/layout'
import { usePage } from '@/phone/pages'
import { dayText } from '@/service/days'
import { succeeded } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { chosenSkiSort } from '../pages'
import { askSki, resortSearch, resortsPerPage, type ResortPlace } from '../service'
import { skiDay } from '../ski-day'

/** The resorts of a place, for the day and sort order that were chosen last. */
export const useResortList = (place: ResortPlace) => {
  const wanted = () => {
    const { sort_name = '', sort_order = '' } = chosenSkiSort.get() || {}
    return { ...place, booking_date: dayText(skiDay()), sort_name, sort_order }
  }
  const search = shallowRef(wanted())
  const total = ref(0)
  const page = ref(1)

  const list = usePagedList({
    load: async number => {
      const asked = search.value
      const answer = await askSki('GET_SKIING_LIST', resortSearch(asked, number))
      if (asked === search.value && succeeded(answer)) {
        total.value = readAmount(answer.data.skiing_total) || 0
        page.value = number
        answer.data.skiing_list.forEach(({ limit_discount_list }) => noteSaleEnds(limit_discount_list))
      }
      return pageOf(
        answer,
        ({ data }) => data.skiing_list,
        ({ data }) => rowsSent(data.skiing_list) === resortsPerPage,
      )
    },
  })

  let first = true
  usePage().onShow(() => {
    const now = wanted()
    const isSame = JSON.stringify(now) === JSON.stringify(search.value)
    if (!isSame) {
      search.value = now
      void list.reload()
      void scrollPageTo(0, 0)
    } else if (!first && page.value === 1) {
      // Only the first page is refreshed, so that the scroll position stays.
      void list.refresh()
    }
    first = false
  })
  return { search, total, page, list }
}
