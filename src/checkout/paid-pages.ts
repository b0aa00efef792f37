import { carRentalPages } from '@/car-rental/pages'
import { carServicePages } from '@/car-service/pages'
import { golfPages } from '@/golf/pages'
import { homePages } from '@/home/pages'
import { hotelsPages } from '@/hotels/pages'
import type { TextKey } from '@/locales'
import { mallPages } from '@/mall/pages'
import { memberPages } from '@/member/pages'
import { ordersPages } from '@/orders/pages'
import { openPage, switchTab, type PageRow } from '@/phone/pages'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import { carPay } from '@/car-service/order/pay'
import { clubPay } from '@/club-market/order/pay'
import { hotelPay } from '@/hotels/order/pay'
import { checkoutPages } from './pages'
import type { PayPage, Subject } from '@/booking/pay/pay-page'
import { rentalPay, rentalPayChina } from '@/car-rental/order/pay'
import { skiPay } from '@/ski/order/pay'
import { teeTimePay } from '@/golf/order/pay'
import { comboPay, packagePay, tripPay } from '@/travel/order/pay'

/** What success pages are told. */
export interface PaidQuery {
  order_id?: string
  order_type?: string
  orderType?: string
  /** What was paid, and in which currency: CNY unless it says otherwise. */
  total_amount?: string
  /** The same, of top-ups. */
  due_amount?: string
  currency?: string
}

interface Way {
  text: TextKey
  open: (query: PaidQuery) => unknown
}

export type Booked = Subject & { number: string }

/** What a success page says, and where it leads. */
interface PaidPage {
  heading: TextKey
  /** What the order's number and the sum are called; without a name they do not show. */
  number?: TextKey
  sum?: TextKey
  note?: TextKey
  /** When the booking will be dealt with. */
  times?: true
  find?: (query: PaidQuery) => Promise<Booked | undefined>
  /** The first is the one step forward. */
  ways: Way[]
}

const toHome: Way = { text: 'backToHome', open: () => switchTab(homePages.home) }
const toOrder = (row: PageRow, name = 'order_id'): Way => ({
  text: 'viewOrder',
  open: ({ order_id }) => openPage(row, { [name]: order_id }),
})

/** What was paid for is told as on its pay page. */
const findBy =
  <Order extends { order_sn: string }>({ load, about }: PayPage<{ order_id: string; order_sn: string }, Order>) =>
  async ({ order_id = '' }: PaidQuery) => {
    const order = await load({ order_id, order_sn: order_id })
    return order && { ...about(order), number: order.order_sn }
  }

const paid = { heading: 'paySucceed', number: 'orderNum', sum: 'amountPaid' } as const
const round = {
  number: 'orderNumber',
  times: true,
  find: findBy(teeTimePay),
  ways: [toOrder(golfPages.orderDetail), toHome],
} satisfies Partial<PaidPage>

const packages: Record<string, Pick<PaidPage, 'find' | 'ways'>> = {
  TRIP: { find: findBy(tripPay), ways: [toOrder(travelPages.packageOrder), toHome] },
  BALL_AND_HOTEL: { find: findBy(packagePay), ways: [toOrder(travelPages.golfPackageOrder), toHome] },
}
const packageOf = ({ orderType = '' }: PaidQuery) => packages[orderType] ?? { ways: [toHome] }

/** By address. */
export const paidPages: Record<string, (query: PaidQuery) => PaidPage> = {
  [checkoutPages.golfPaid.address]: ({ order_type }) =>
    order_type === 'combo'
      ? { ...paid, find: findBy(comboPay), ways: [toOrder(travelPages.comboOrder), toHome] }
      : { ...paid, ...round },
  [checkoutPages.golfBooked.address]: () => ({ ...round, heading: 'hasBeenSubmitteds', note: 'paySuccese.tips0' }),
  [checkoutPages.packagePaid.address]: query => ({ ...paid, ...packageOf(query) }),
  [checkoutPages.packageBooked.address]: query => ({
    heading: 'hasBeenSubmitted',
    number: 'orderNum',
    note: 'weHaveReceivedYourTravel',
    ...packageOf(query),
  }),
  [checkoutPages.hotelPaid.address]: () => ({
    ...paid,
    find: findBy(hotelPay),
    ways: [toOrder(hotelsPages.orderDetail), toHome],
  }),
  [checkoutPages.skiPaid.address]: () => ({
    ...paid,
    find: findBy(skiPay),
    ways: [toOrder(skiPages.orderDetail), toHome],
  }),
  [checkoutPages.carPaid.address]: () => ({
    heading: 'bookingSuccess',
    note: 'bookingCarSucceedTips',
    find: findBy(carPay),
    ways: [toOrder(carServicePages.orderDetail), toHome],
  }),
  [checkoutPages.rentalPaid.address]: () => ({
    ...paid,
    find: findBy(rentalPay),
    ways: [toOrder(carRentalPages.orderDetail, 'order_sn'), toHome],
  }),
  [checkoutPages.rentalPaidChina.address]: () => ({
    ...paid,
    find: findBy(rentalPayChina),
    ways: [toOrder(carRentalPages.orderDetailChina, 'order_sn'), toHome],
  }),
  [checkoutPages.clubPaid.address]: () => ({
    ...paid,
    note: 'PAY_SUCCESSFULLY_TIPS',
    find: findBy(clubPay),
    ways: [{ text: 'viewOrder', open: () => switchTab(ordersPages.myOrders) }, toHome],
  }),
  [checkoutPages.mallPaid.address]: () => ({
    heading: 'buySucceed',
    note: 'buySucceedTips',
    ways: [toOrder(mallPages.orderDetail), { text: 'backToMall', open: () => openPage(mallPages.landing) }],
  }),
  [checkoutPages.topUpPaid.address]: () => ({
    heading: 'rechargedSucceed',
    sum: 'balanceToTheAccount',
    note: 'succeedRechargeTips',
    ways: [{ text: 'checkTheBalance', open: () => openPage(memberPages.wallet) }, toHome],
  }),
}
