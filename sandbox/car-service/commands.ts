import type { CarOrder, CarServiceCommands } from '@/car-service/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { isWeekend, pricedDays } from '../priced-days'

export const carService: Answers<CarServiceCommands> = {
  ORDER_CAR_INFO: answerFor<CarOrder>('car'),
  GET_ROUTE_PRICE: ({ route_id }, caller) => ({
    succeed: 1,
    data: pricedDays(caller, 120, day => 180 + (Number(route_id) % 9) * 30 + (isWeekend(day) ? 40 : 0)),
  }),
}
