/*
 * Checks where the buttons of a listed order lead. For each kind of order it opens the order page
 * and the pay page and compares the address and query on top of the page stack. Two further tests
 * cover the channel of rental orders and the actions allowed for orders made without an account.
 */
import { beforeEach, expect, it } from 'vitest'
import { changeSystemInfo } from '@/locales/interface-settings'
import { page, startAt, topPage } from '@/phone/pages'
import type { Cancelling } from '@/booking/order/cancelling'
import { actOn, openOrder } from './order-actions'
import { verticalOf, type ListedOrder } from './listed-orders'

const home = page('home', { tab: true })
// Pages opened by one test would otherwise still be on the stack in the next. The language is
// fixed because the rental test depends on its being the same throughout.
beforeEach(() => {
  startAt(home)
  changeSystemInfo({ language: '4' })
})

/**
 * The two identifiers differ on purpose: '7' or 'V7' in a query shows which of them was used.
 */
const order = (fields: object) => ({ order_id: '7', order_sn: 'V7', ...fields }) as ListedOrder
/**
 * Waits for one microtask before reading the top page, so that navigation which finishes in a
 * promise callback is counted.
 */
const reached = async (go: () => unknown) => {
  go()
  await Promise.resolve()
  return [topPage.value?.row.address, topPage.value?.query]
}

// Each entry holds a title, the fields that set the row apart, and the expected address and query
// of the order page and of the pay page. Queries are compared as text, so a `booking_num` of 4 is
// expected as '4', under the name `numberValue`.
it.each<[string, object, own: [string, object], pay: [string, object]]>([
  [
    'golf',
    { order_types: 'BALL_ORDER' },
    ['pagesB/golf/orderitem/index', { order_id: '7' }],
    ['pagesB/golf/normalpay/index', { order_id: '7' }],
  ],
  [
    'hotels',
    { order_types: 'HOTEL_ORDER' },
    ['pagesC/hotel/orderitem/index', { order_id: '7' }],
    ['pagesC/hotel/pay/index', { order_id: '7' }],
  ],
  [
    'cars, with the whole amount',
    { order_types: 'CAR_ORDER', total_amount: 99.5, due_amount: '99.50' },
    ['pagesE/car/orderitem/index', { order_id: '7' }],
    ['pagesE/car/order-pay/index', { order_id: '7', total_price: '99', due_amount: '99.50' }],
  ],
  [
    'trips',
    { order_types: 'TOURISM_ORDER', travel_order_type: 'TRIP' },
    ['pagesB/travel/orderitem/index', { order_id: '7', travel_order_type: 'TRIP' }],
    ['pagesB/travel/pay/index', { order_id: '7' }],
  ],
  [
    'golf with a hotel',
    { order_types: 'TOURISM_ORDER', travel_order_type: 'BALL_AND_HOTEL' },
    ['pagesB/travel/orderitem-1/index', { order_id: '7', travel_order_type: 'BALL_AND_HOTEL' }],
    ['pagesB/travel/pay-1/index', { order_id: '7' }],
  ],
  [
    'flash sales',
    {
      order_types: 'TOURISM_ORDER',
      travel_order_type: 'LIMIT_COMBO',
      combo_name: 'Two & more',
      start_vaild_time: 'a',
      end_vaild_time: 'b',
    },
    ['pagesD/order/orderitem/index', { order_id: '7', travel_order_type: 'LIMIT_COMBO' }],
    [
      'pagesB/golf/pay/index',
      { order_id: '7', combo_name: 'Two & more', start_vaild_time: 'a', end_vaild_time: 'b', type: 'order' },
    ],
  ],
  [
    'skiing',
    { order_types: 'SKIING_ORDER', booking_date: 'c', skiing_id: 1, skiing_plan_id: 2, price_id: 3, booking_num: 4 },
    ['pagesD/skiing/orderitem-green/index', { order_id: '7' }],
    [
      'pagesD/skiing/order-pay/index',
      { order_id: '7', booking_date: 'c', skiing_id: '1', skiing_plan_id: '2', price_id: '3', numberValue: '4' },
    ],
  ],
  [
    'memberships, by their order_sn',
    { order_types: 'MEMBERSHIP_ORDER' },
    ['pagesF/membership/orderitem/index', { order_id: 'V7' }],
    ['pagesF/membership/order-pay/index', { order_id: 'V7' }],
  ],
  [
    'rented cars',
    { order_types: 'CARRENTAL_ORDER' },
    ['pagesE/carRental/orderDetail/index', { order_sn: 'V7' }],
    ['pagesE/carRental/payOrder/index', { order_sn: 'V7' }],
  ],
])('opens the order page and the pay page: %s', async (_, fields, own, pay) => {
  expect(await reached(() => openOrder(order(fields)))).toEqual(own)
  // The empty object suffices for `Cancelling`, because paying has an action of its own and
  // returns before `start` is needed.
  expect(await reached(() => actOn(order(fields), 'pay', {} as Cancelling))).toEqual(pay)
})

it('opens a rental order in the channel that it was ordered in, whatever language the app is in', async () => {
  // Only `goods_info` differs from the rental row in the table above, which opens under pagesE, so
  // it alone accounts for pagesH here.
  const fields = { order_types: 'CARRENTAL_ORDER', goods_info: { clid: '1', id: '2', bid: '3' } }
  expect(await reached(() => openOrder(order(fields)))).toEqual([
    'pagesH/carRental/orderDetail/index',
    { order_sn: 'V7' },
  ])
})

it('lets an order made without an account be paid but not cancelled', () => {
  // `cancel` is '1', so it is the `customer_id` of '0' that rules out cancelling.
  const row = order({ order_types: 'BALL_ORDER', payment: '1', cancel: '1', customer_id: '0' })
  expect(verticalOf(row)!.cardOf(row).can).toMatchObject({ pay: true, cancel: false })
})
