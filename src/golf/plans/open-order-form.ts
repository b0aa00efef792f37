import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { openPage } from '@/phone/pages'
import type { Plan } from '../course'
import { golfPages } from '../pages'
import { isOver } from './plan-facts'

/** Opens the order form for a plan, unless its last tee time has passed: the form would have no tee time to choose. */
export const openOrderForm = ({ id, time_begin, time_to }: Plan, playDate: string, course: number | string) => {
  if (isOver({ time_to }, playDate, course)) return showFault($t('bookCurrentTimeTips'))
  openPage(golfPages.orderForm, { combo_id: id, time_begin, time_to, playDate })
}
