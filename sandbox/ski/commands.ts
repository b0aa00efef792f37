import type { SkiCommands, SkiOrder } from '@/ski/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { isWeekend, pricedDays } from '../priced-days'

const skiMonths = [0, 1, 2, 3, 10, 11]

export const ski: Answers<SkiCommands> = {
  ORDER_DETAIL: answerFor<SkiOrder>('ski'),
  GET_SKIING_DATE_PRICE: ({ skiing_id }, caller) => ({
    succeed: 1,
    data: pricedDays(caller, 240, day =>
      skiMonths.includes(day.getMonth()) ? 260.5 + (Number(skiing_id) % 12) * 25 + (isWeekend(day) ? 120 : 0) : 0,
    ),
  }),
}
