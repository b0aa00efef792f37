import { mayBeSameDay, mayEqual } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { dayText, readDay, today } from '@/service/days'
import { $getSystemInfo } from '@/service/order-origin'
import { membersOnly } from '@/service/sign-in'
import type { Contact } from '../contact'
import { findTravelOrder } from '../order/find-order'
import { tripPay } from '../order/pay'
import { chosenTravelDay } from '../pages'
import type { TripOrder } from '../service'
import { askTrip, type TripRequest } from './service'

interface StoredContact {
  player_name: string
  player_phone: string
  player_email: string
  area_code?: string
}
const lastContact = stored<StoredContact>('_player_input', 'personal', {
  player_name: '',
  player_phone: '',
  player_email: '',
})

/** The contact of the last order. */
export const recallContact = (): Required<Contact> => {
  const { player_name = '', player_phone = '', player_email = '', area_code = '86' } = lastContact.get() || {}
  return { name: player_name, code: area_code, number: player_phone, email: player_email }
}
export const rememberContact = ({ name, code, number, email }: Required<Contact>) =>
  lastContact.set({ player_name: name, player_phone: number, player_email: email, area_code: code })

/** The chosen day, or today if it has passed. */
export const departure = () => {
  const chosen = readDay(chosenTravelDay.get())
  return dayText(chosen && chosen > today() ? chosen : today())
}

type OrderIdentity = Pick<TripRequest, 'tourism_id' | 'begin_date' | 'adult_num'>

interface TripWish extends TripRequest {
  /** For all guests; 0 if the package needs none. */
  deposit: number
}

const request = ({ deposit: _, ...fields }: TripWish) => ({ ...fields, order_from: $getSystemInfo() })

export const tripForm: OrderForm<TripWish, OrderIdentity, LoadedOrder<TripOrder>> = {
  kind: 'trip',
  asMember: membersOnly('travelNeedLoginTips'),
  whatOf: ({ tourism_id, begin_date, adult_num }) => ({ tourism_id, begin_date, adult_num }),
  request,
  make: async wish => {
    const made = madeFrom(await askTrip('CREATE_TRIP_ORDER', request(wish)))
    return 'id' in made ? { ...made, paymentStatus: wish.deposit ? 'due' : 'booked' } : made
  },
  find: ({ tourism_id, begin_date }, isNew) =>
    findTravelOrder(
      'TRIP',
      tripPay.load,
      isNew,
      order => mayEqual(order.tourism_info?.tourism_id, tourism_id) && mayBeSameDay(order.begin_date, begin_date),
    ),
  order: tripPay,
  next: {
    due: order_id => openPage(checkoutPages.tripPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.packagePaid, { order_id, orderType: 'TRIP' }),
    booked: order_id => redirectTo(checkoutPages.packageBooked, { order_id, orderType: 'TRIP' }),
  },
}
