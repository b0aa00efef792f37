import type { OrderList } from '@/booking/order-tab'
import { page } from '@/phone/pages'

const pay = { bar: 'standard', title: 'PaymentOrder', view: () => import('./Pay.vue') } as const
const payRental = { ...pay, title: 'payment' } as const
const paid = { view: () => import('./Paid.vue') }
const paidWithBar = { ...paid, bar: 'standard', title: 'paySucceed' } as const

/** A new or renewed plan, or a stored-value card. To pay an earlier purchase, `order_id` is enough. */
export interface CardPurchase {
  order_id: string
  type?: 'buy' | 'renewal' | 'apply'
  first_price?: string
  renew_price?: string
  recharge_amount?: string
  plan_name?: string
}

export interface TopUpPurchase {
  order_id: string
  due_amount?: string
  /** The chosen plan as JSON. */
  chooseItem?: string
}

/** Success pages load the order themselves. */
interface Paid {
  order_id: string
}

export const checkoutPages = {
  bankPage: page<{ url: string }>('pages/common/agreement/payWeburl', {
    bar: 'standard',
    title: 'paymentPage',
    view: () => import('./BankPage.vue'),
  }),
  cashierPage: page<{ url: string; listed_in?: OrderList }>('pages/common/agreement/newPayWebUrl', {
    bar: 'standard',
    title: 'paymentPage',
    view: () => import('./CashierPage.vue'),
  }),
  comboPay: page<{
    order_id: string
    combo_name?: string
    start_vaild_time?: string
    end_vaild_time?: string
    combo_id?: string
    type?: 'order'
  }>('pagesB/golf/pay/index', pay),
  golfPay: page<{ order_id: string; playTeeTime?: string }>('pagesB/golf/normalpay/index', pay),
  golfPaid: page<{ order_id: string; order_type: 'golf' | 'combo' }>('pagesB/golf/pay-succse/index', paid),
  golfBooked: page<{ order_id: string }>('pagesB/golf/cash-succes/index', paid),
  tripPay: page<{ order_id: string }>('pagesB/travel/pay/index', pay),
  packagePay: page<{ order_id: string }>('pagesB/travel/pay-1/index', pay),
  packagePaid: page<{
    order_id: string
    orderType: 'TRIP' | 'BALL_AND_HOTEL'
    order_sn?: string
  }>('pagesB/travel/succse-pay/index', paidWithBar),
  /** For packages whose final price isn't known yet. */
  packageSubmitted: page<{ title: string }>('pagesB/travel/createHotelOrder-person/success', paid),
  packageBooked: page<{ order_id: string; orderType?: 'TRIP' | 'BALL_AND_HOTEL' }>(
    'pagesB/travel/succees-buy/index',
    paid,
  ),
  hotelPay: page<{ order_id: string }>('pagesC/hotel/pay/index', pay),
  hotelPaid: page<Paid>('pagesC/hotel/succse/index', paid),
  skiPay: page<{
    order_id: string
    booking_date?: string
    skiing_id?: string
    skiing_plan_id?: string
    price_id?: string
    numberValue?: string
  }>('pagesD/skiing/order-pay/index', pay),
  skiPaid: page<Paid>('pagesD/skiing/succse/index', paidWithBar),
  mallPay: page<{ order_id: string }>('pagesD/mall/order-pay/index', pay),
  mallPaid: page<{ order_id: string }>('pagesD/mall/succse-1/index', paid),
  carPay: page<{ order_id: string; total_price?: string; due_amount?: string }>('pagesE/car/order-pay/index', pay),
  carPaid: page<Paid>('pagesE/car/succse/index', { ...paidWithBar, title: 'bookingSuccess' }),
  rentalPay: page<{ order_sn: string }>('pagesE/carRental/payOrder/index', payRental),
  rentalPaid: page<Paid>('pagesE/carRental/succse/index', paidWithBar),
  rentalPayChina: page<{ order_sn: string }>('pagesH/carRental/payOrder/index', payRental),
  rentalPaidChina: page<Paid>('pagesH/carRental/succse/index', paidWithBar),
  /** `order_type` is for the rest after a deposit. */
  clubPay: page<Paid & { order_type?: 'balance' }>('pagesF/membership/order-pay/index', pay),
  clubPaid: page<Paid & { order_type?: 'balance' }>('pagesF/membership/pay-success/index', paid),
  cardPay: page<CardPurchase>('pagesA/qlm/pay/index', pay),
  cardPaid: page<Paid>('pagesA/qlm/succse-1/index', paid),
  cardPaidSample: page<Paid>('pagesA/qlm/succse-2/index', paid),
  topUpPay: page<TopUpPurchase>('pagesA/user/pay/index', { ...pay, title: 'balanceOfPrepaid' }),
  topUpPaid: page<Paid>('pagesA/user/succse-1/index', paid),
}
