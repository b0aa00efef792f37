import { mayBeOn, maySay } from '@/booking/order/may-be'
import type { OrderForm } from '@/booking/order/ordering'
import type { Loaded } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { dayText, readDay, today } from '@/service/days'
import { $getSystemInfo } from '@/service/order-origin'
import type { Contact } from '../contact'
import { findTravelOrder } from '../order/find-order'
import { madeFrom } from '../order/made'
import { tripPay } from '../order/pay'
import { chosenTravelDay } from '../pages'
import type { TripOrder } from '../service'
import { askTrip, type TripRequest } from './service'

interface Remembered {
  player_name: string
  player_phone: string
  player_email: string
  area_code?: string
}
const lastContact = stored<Remembered>('_player_input', 'personal', {
  player_name: '',
  player_phone: '',
  player_email: '',
})

/** As it was typed for the order before. */
export const recallContact = (): Required<Contact> => {
  const { player_name = '', player_phone = '', player_email = '', area_code = '86' } = lastContact.get() || {}
  return { name: player_name, code: area_code, number: player_phone, email: player_email }
}
export const rememberContact = ({ player_name, player_phone, player_email, area_code }: TripRequest) =>
  lastContact.set({ player_name, player_phone, player_email, area_code })

/** The chosen day, while it lies ahead. */
export const departure = () => {
  const chosen = readDay(chosenTravelDay.get())
  return dayText(chosen && chosen > today() ? chosen : today())
}

type Wished = Pick<TripRequest, 'tourism_id' | 'begin_date' | 'adult_num'>

export const tripForm: OrderForm<TripRequest, Wished, Loaded<TripOrder>> = {
  kind: 'trip',
  whatOf: ({ tourism_id, begin_date, adult_num }) => ({ tourism_id, begin_date, adult_num }),
  make: async wish => madeFrom(await askTrip('CREATE_TRIP_ORDER', { ...wish, order_from: $getSystemInfo() })),
  find: ({ tourism_id, begin_date }) =>
    findTravelOrder(
      'TRIP',
      tripPay.load,
      order => maySay(order.tourism_info?.tourism_id, tourism_id) && mayBeOn(order.begin_date, begin_date),
    ),
  order: tripPay,
  next: {
    due: order_id => openPage(checkoutPages.tripPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.packagePaid, { order_id, orderType: 'TRIP' }),
    booked: order_id => redirectTo(checkoutPages.packageBooked, { order_id, orderType: 'TRIP' }),
  },
}
