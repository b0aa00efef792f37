import { serviceNow } from '@/service/clock'
import { askTravel, type FlashCombo } from '@/travel/service'
import { pageOf } from '@/ui/list/paged-list'
import { askGolf } from '../service'

/** What the golf pages offer before anybody has searched. */

export interface FlashSale extends FlashCombo {
  /** The moment when it ends. */
  until: number
}

export const loadFlashSales = async () => {
  const answer = await askTravel('GET_ACTIVITY_LIST_V3', { plan_type: 'COURSE' })
  const now = serviceNow()
  return pageOf(answer, ({ data }): FlashSale[] =>
    data.limit_discount.map(combo => ({ ...combo, until: now + combo.surplus_time * 1000 })),
  )
}

export const loadHotDestinations = async () =>
  pageOf(await askGolf('GET_HOT_GOLF_LIST', {}), ({ data }) => data.head_image)

export const coursesAPage = 5

export const loadPopularCourses = async (page: number) =>
  pageOf(
    await askGolf('ACTIVITIES', { plan_type: 'COURSE', page, page_size: coursesAPage }),
    ({ data }) => data,
    ({ count }) => page * coursesAPage < Number(count),
  )
