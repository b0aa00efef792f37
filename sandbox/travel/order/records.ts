import type { TravelRow } from '@/travel/order/listed'
import type { TravelCommands } from '@/travel/service'
import { answerFor, secondsLeft } from '../../booking/listed'
import type { Answers } from '../../commands'
import { paidOnline } from '../../booking/order'

export const travelRecords: Pick<
  Answers<TravelCommands>,
  'LIMIT_COMBO_ORDER_INFO' | 'TRIP_ORDER_INFO' | 'SEE_ORDER_INFO'
> = {
  LIMIT_COMBO_ORDER_INFO: answerFor('combo', (row: TravelRow, order) => ({
    combo_info: { combo_name: row.combo_name ?? '', title_img: row.base_image ?? '' },
    start_vaild_time: row.start_vaild_time ?? '',
    end_vaild_time: row.end_vaild_time ?? '',
    remaining_time: secondsLeft(order),
  })),
  TRIP_ORDER_INFO: answerFor('trip', (row: TravelRow, order) => ({
    tourism_info: { title: row.tourism_title ?? '', img: row.base_image ?? '' },
    paid_amount: paidOnline(order),
    begin_date: row.begin_date ?? '',
    end_date: row.end_date ?? '',
  })),
  SEE_ORDER_INFO: answerFor('golfAndHotel', (row: TravelRow, order) => ({
    travel_title: row.tourism_title ?? '',
    tourism_id: order.id,
    begin_date: row.start_day ?? '',
    end_date: row.end_day ?? '',
  })),
}
