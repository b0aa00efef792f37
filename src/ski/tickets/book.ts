import { openPage } from '@/phone/pages'
import { asMember, skiPages } from '../pages'
import type { SkiPlan } from '../resort'

/** Opens the order form for a ticket. Members only: an order needs somebody. */
export const bookTicket = (
  { skiing_id, skiing_plan_id, price_id }: SkiPlan,
  booking_date: string,
  first?: () => void,
) =>
  asMember(() => {
    first?.()
    openPage(skiPages.orderForm, { booking_date, skiing_id, skiing_plan_id, price_id })
  })
