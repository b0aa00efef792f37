import { serviceNow } from '@/service/clock'
import { succeeded } from '@/service/requests'
import { askTravel, type FlashCombo } from '@/travel/service'
import type { ListPage } from '@/ui/list/paged-list'
import { askGolf, type PopularCourse, type PopularDestinations } from '../service'

/** What the golf pages offer before anybody has searched. */

export interface FlashSale extends FlashCombo {
  /** The moment when it ends. */
  until: number
}

export const loadFlashSales = async (): Promise<ListPage<FlashSale>> => {
  const answer = await askTravel('GET_ACTIVITY_LIST_V3', { plan_type: 'COURSE' })
  if (!succeeded(answer)) return { refused: answer.reason ?? '' }
  const now = serviceNow()
  return {
    rows: answer.data.limit_discount.map(combo => ({ ...combo, until: now + combo.surplus_time * 1000 })),
    more: false,
  }
}

export const loadDestinations = async (): Promise<ListPage<PopularDestinations>> => {
  const answer = await askGolf('GET_HOT_GOLF_LIST', {})
  return succeeded(answer) ? { rows: [answer.data], more: false } : { refused: answer.reason ?? '' }
}

export const loadHotDestinations = async () => {
  const answer = await loadDestinations()
  return 'refused' in answer ? answer : { ...answer, rows: answer.rows[0]!.head_image }
}

export const coursesAPage = 5

export const loadPopularCourses = async (page: number): Promise<ListPage<PopularCourse>> => {
  const { status, data, count } = await askGolf('ACTIVITIES', { plan_type: 'COURSE', page, page_size: coursesAPage })
  return status ? { rows: data, more: page * coursesAPage < Number(count) } : { refused: '' }
}
