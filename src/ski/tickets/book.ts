import { openPage } from '@/phone/pages'
import { asMember, skiPages } from '../pages'
import type { SkiPlan } from '../resort'

/** Opens the order form for a ticket. Requires signing in. */
export const bookTicket = (
  { skiing_id, skiing_plan_id, price_id }: SkiPlan,
  booking_date: string,
  beforeOpen?: () => void,
) =>
  asMember(() => {
    beforeOpen?.()
    openPage(skiPages.orderForm, { booking_date, skiing_id, skiing_plan_id, price_id })
  })
