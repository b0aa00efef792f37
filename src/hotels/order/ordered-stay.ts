/*
 * Turns a loaded hotel order into what its page shows: the head with state and progress, the facts
 * in groups, and the prices. The functions only read the order and don't depend on each other's
 * results, apart from the shared texts for nights and rooms. The status decides about tone,
 * deadline and steps, while facts and prices are the same in every state.
 */
import type { PriceLine } from '@/booking/form/price-line'
import { payUntilOf, type OrderHead } from '@/booking/order/order-frame'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { languageCode } from '@/locales/languages'
import { phrase } from '@/locales/phrase'
import { dayOf, today } from '@/service/days'
import { is } from '@/service/flags'
import type { HotelOrder } from './hotel-order'
import picture from './wide.webp'
import { hotelOrderStates } from './states'
import { yuanLine } from './yuan-line'

/** The texts and prices on the page of a hotel order. */

const steps = ['submitOrder', 'hotelConfirm', 'checkIn'] as const
/** The number of steps reached; the last one on the day of arrival. Undefined for states without steps. */
const stepsReached = ({ hotel_order_status: status, booking_start_time: from }: HotelOrder) => {
  // The status may be a number or a text, which `is` takes alike.
  if (is(status, 2)) return 1
  // For an arrival on 2 April, this gives 2 on 1 April and 3 from 2 April on. It stays at 2 if the
  // order has no arrival date. The arrival is read as a day at the hotel, and today is the phone's
  // date.
  if (is(status, 3)) return from && dayOf(from) <= today() ? steps.length : 2
}

/**
 * While the order is unpaid, the deadline is shown and the processing time is left out of the
 * state's text. An unknown status gets the tone 'good'.
 */
export const headOf = (order: LoadedOrder<HotelOrder>): OrderHead => {
  const { hotel_order_status: status, order_status_name, processing_time, processing_msg } = order
  const isUnpaid = is(status, 1)
  // With a count of 2, the first two of the three steps are marked as reached. Undefined hides the
  // steps altogether.
  const count = stepsReached(order)
  return {
    state: phrase(order_status_name, !isUnpaid && processing_time ? `(${processing_time})` : ''),
    tone: hotelOrderStates[status]?.tone ?? 'good',
    hint: processing_msg,
    payUntil: isUnpaid ? payUntilOf(order) : undefined,
    steps: count ? steps.map((step, index) => ({ text: $t(step), reached: index < count })) : undefined,
    picture,
  }
}

/**
 * Decides how the names of the guests are joined in `factsOf`.
 */
const isChinese = () => ['1', '3'].includes(languageCode())

/**
 * The number of nights may be a text, but choosing the word for it takes a number.
 */
const nightsOf = ({ diff_number: nights }: HotelOrder) => phrase($t('ATotalOf'), nights, $t('night', Number(nights)))
/**
 * Empty if the number is missing, so that `priceLinesOf` can drop it from the note.
 */
const roomsOf = ({ booking_room_num: rooms }: HotelOrder) => (rooms ? $t('roomCount', rooms) : '')

/** Each group is shown as a card. */
export const factsOf = (order: HotelOrder) => [
  [
    { label: $t('checkInDate'), text: order.booking_start_time_str },
    { label: $t('checkOutDate'), text: phrase(order.booking_end_time_str, `(${nightsOf(order)})`) },
    { label: $t('expectedToStore'), text: order.estimated_time_of_arrival },
    { label: $t('TheRoomNumber'), text: roomsOf(order) },
    { label: $t('checkInPerson'), text: order.checkin_person_list.join(isChinese() ? '、' : ', ') },
  ],
  [
    { label: $t('contacter'), text: order.contact_name },
    { label: $t('contactNumber'), text: order.contact_phone },
    { label: 'E-mail', text: order.email },
  ],
  [
    { label: $t('hotelReservationNumber'), text: order.hotel_payment_no },
    { label: $t('orderNum'), text: order.order_sn },
    { label: $t('orderTime'), text: order.create_at },
  ],
]

/** The price and the part of it that is paid online, in every state of the order. */
export const sumsOf = ({ total_amount, total_amount_online }: HotelOrder) => [
  yuanLine($t('orderPrice'), total_amount),
  yuanLine($t('onlinePay'), total_amount_online),
]

/** The price covers all nights, whose number is noted beside it. */
export const priceLinesOf = (order: HotelOrder): PriceLine[] => {
  // The discount is optional; as 0 it gets no line.
  const { qlm_discount_amount: card = 0, total_amount, total_amount_online, booking_start_time_str } = order
  // The online part comes from the service and isn't calculated from the lines above it. A price
  // of 1,588.50 with 1,288.50 to pay online and no card discount gives two lines, with the
  // difference left unexplained.
  return [
    yuanLine(phrase($t('checkIn'), booking_start_time_str), total_amount, {
      note: [nightsOf(order), roomsOf(order)].filter(Boolean).join(', '),
    }),
    ...(readAmount(card) > 0 ? [yuanLine($t('qlmPreferential'), card, { taken: true })] : []),
    yuanLine($t('onlinePay'), total_amount_online),
  ]
}
