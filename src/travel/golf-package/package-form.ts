import { mayBeSameDay, mayEqual } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { $uuid } from '@/service/identifiers'
import { $getSystemInfo } from '@/service/order-origin'
import { membersOnly } from '@/service/sign-in'
import { findTravelOrder } from '../order/find-order'
import { packagePay } from '../order/pay'
import type { PackageOrder } from '../service'
import { askGolfPackage, type PackageRequest } from './service'

export interface PackageWish extends Omit<PackageRequest, 'uuid' | 'order_source'> {
  /** The first day. */
  day: string
}

/** What identifies an order. */
interface Trip {
  tourism_id: string
  day: string
  people: number
}

const request = ({ day: _, ...fields }: PackageWish) => ({ ...fields, order_source: $getSystemInfo() })

export const packageForm: OrderForm<PackageWish, Trip, LoadedOrder<PackageOrder>> = {
  kind: 'golfPackage',
  asMember: membersOnly('travelNeedLoginTips'),
  whatOf: ({ tourism_id, day, names }) => ({ tourism_id, day, people: names.length }),
  request,
  make: async wish => madeFrom(await askGolfPackage('TRAVEL_FOUR', { ...request(wish), uuid: $uuid.uuid() })),
  find: ({ tourism_id, day, people }, isNew) =>
    findTravelOrder(
      'BALL_AND_HOTEL',
      packagePay.load,
      isNew,
      order =>
        mayEqual(order.travel_id, tourism_id) &&
        mayBeSameDay(order.begin_date, day) &&
        mayEqual(order.traveler_num, String(people)),
    ),
  order: packagePay,
  next: {
    due: order_id => openPage(checkoutPages.packagePay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.packagePaid, { order_id, orderType: 'BALL_AND_HOTEL' }),
    booked: order_id => redirectTo(checkoutPages.packageBooked, { order_id, orderType: 'BALL_AND_HOTEL' }),
  },
}
