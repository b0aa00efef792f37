import { hotelOrderStates } from './states'
import { $t } from '@/locales'
import { languageCode } from '@/locales/languages'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { $formatTime } from '@/service/dates'
import { $classHeader } from '@/service/requests'
import { askHotel, payHotel, type HotelOrder } from './payment'
import { checkoutPages } from '@/checkout/pages'
import { payMethods } from '@/booking/pay/pay-methods'
import type { PayPage } from '@/booking/pay/pay-page'
import { usualPay, type Asked } from '@/checkout/payable-orders'

export const hotelPay: PayPage<Asked, HotelOrder & { answered: number }> = {
  ...usualPay(hotelOrderStates),
  load: async ({ order_id }) => {
    const { code, data } = await askHotel(
      'HOTEL_ORDER_INFO',
      { lan_type: languageCode() },
      { method: 'GET', path: `/${order_id}`, header: $classHeader() },
    )
    return Number(code) === 1 ? { ...data, order_id, answered: Date.now() } : undefined
  },
  about: ({
    hotel_name,
    room_type_name,
    base_image,
    booking_start_time,
    booking_end_time,
    diff_number,
    remaining_time,
    answered,
  }) => ({
    name: hotel_name,
    picture: base_image,
    facts: [
      phrase(
        `${$formatTime(booking_start_time, '6')} ~ ${$formatTime(booking_end_time, '6')} · `,
        $t('ATotalOf'),
        diff_number,
        $t('night'),
      ),
      room_type_name,
    ],
    deadline: answered + remaining_time * 1000,
  }),
  bill: ({ order_id, total_amount_online }) => ({ orderId: order_id, due: total_amount_online, currency: 'CNY' }),
  isPaid: ({ hotel_order_status }) => usualPay(hotelOrderStates).isPaid({ order_status: hotel_order_status }),
  methods: payMethods(1, 2, 10),
  send: payHotel,
  succeed: ({ order_id }, { due }) => {
    openPage(checkoutPages.hotelPaid, { order_id, total_amount: due })
  },
}
