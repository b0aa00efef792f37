import type { SkiRow } from '@/ski/order/listed'
import type { SkiCommands } from '@/ski/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { isWeekend, pricedDays } from '../priced-days'

const skiMonths = [0, 1, 2, 3, 10, 11]

export const ski: Answers<SkiCommands> = {
  ORDER_DETAIL: answerFor('ski', ({ skiing_name, booking_plan_name, booking_num, booking_date }: SkiRow, order) => ({
    skiing_name,
    plan_name: booking_plan_name,
    price: order.total / booking_num,
    booking_num,
    booking_date,
  })),
  GET_SKIING_DATE_PRICE: ({ skiing_id }, caller) => ({
    succeed: 1,
    data: pricedDays(caller, 240, day =>
      skiMonths.includes(day.getMonth()) ? 260.5 + (Number(skiing_id) % 12) * 25 + (isWeekend(day) ? 120 : 0) : 0,
    ),
  }),
}
