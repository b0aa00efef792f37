import type { SkiRow } from '@/ski/order/listed'
import type { SkiCommands } from '@/ski/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'

export const ski: Answers<SkiCommands> = {
  ORDER_DETAIL: answerFor('ski', ({ skiing_name, booking_plan_name, booking_num, booking_date }: SkiRow, order) => ({
    skiing_name,
    plan_name: booking_plan_name,
    price: order.total / booking_num,
    booking_num,
    booking_date,
  })),
}
