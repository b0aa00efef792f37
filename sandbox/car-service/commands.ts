import type { CarRow } from '@/car-service/order/listed'
import type { CarServiceCommands } from '@/car-service/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'

export const carService: Answers<CarServiceCommands> = {
  ORDER_CAR_INFO: answerFor('car', ({ car_time, address, price_list = [] }: CarRow) => ({
    car_time,
    address,
    price_list,
  })),
}
