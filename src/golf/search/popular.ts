import { readAmount } from '@/locales/amounts'
import { askTravel, withEnd } from '@/travel/service'
import { pageOf } from '@/ui/list/paged-list'
import { askGolf } from '../service'

/** Suggestions on the golf home page. */

export const loadFlashSales = async () =>
  pageOf(await askTravel('GET_ACTIVITY_LIST_V3', { plan_type: 'COURSE' }), ({ data }) =>
    data.limit_discount.map(withEnd),
  )

export const loadHotDestinations = async () =>
  pageOf(await askGolf('GET_HOT_GOLF_LIST', {}), ({ data }) => data.head_image)

export const coursesPerPage = 5

export const loadPopularCourses = async (page: number) =>
  pageOf(
    await askGolf('ACTIVITIES', { plan_type: 'COURSE', page, page_size: coursesPerPage }),
    ({ data }) => data,
    ({ count }) => page * coursesPerPage < readAmount(count),
  )
