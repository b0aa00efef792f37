import { page } from '@/phone/pages'

const pay = { bar: 'standard', title: '支付订单', keyboard: 'resize', view: () => import('./Pay.vue') } as const
const paid = { view: () => import('./Paid.vue') }

export const checkoutPages = {
  cashierWeb: page<{ url: string }>('pages/common/agreement/payWeburl', { bar: 'standard', title: '支付页面', view: () => import('./BankPage.vue') }),
  paymentWeb: page<{ url: string }>('pages/common/agreement/newPayWebUrl', { bar: 'standard', title: '支付页面', view: () => import('./CashierPage.vue') }),
  comboPay: page<{ order_id: string; combo_name?: string; start_vaild_time?: string; end_vaild_time?: string; combo_id?: string; type?: 'order' }>('pagesB/golf/pay/index', { bar: 'standard', title: '支付订单' }),
  golfPay: page<{ order_id: string; playTeeTime?: string }>('pagesB/golf/normalpay/index', pay),
  golfPaid: page<{ order_id: string; order_type: 'golf' | 'combo'; total_amount?: string; currency?: string }>('pagesB/golf/pay-succse/index', paid),
  golfBooked: page<{ order_id: string }>('pagesB/golf/cash-succes/index', paid),
  tripPay: page<{ order_id: string }>('pagesB/travel/pay/index', { bar: 'standard', title: '支付订单' }),
  packagePay: page<{ order_id: string }>('pagesB/travel/pay-1/index', { bar: 'standard', title: '支付订单' }),
  packagePaid: page('pagesB/travel/succse-pay/index', { bar: 'standard', title: '支付成功' }),
  packageBooked: page('pagesB/travel/succees-buy/index'),
  hotelPay: page<{ order_id: string }>('pagesC/hotel/pay/index', { bar: 'standard', title: '支付订单' }),
  hotelPaid: page('pagesC/hotel/succse/index'),
  skiPay: page<{ order_id: string; booking_date: string; skiing_id: string; skiing_plan_id: string; price_id: string; numberValue: string }>('pagesD/skiing/order-pay/index', { bar: 'standard', title: '支付订单' }),
  skiPaid: page('pagesD/skiing/succse/index'),
  mallPay: page('pagesD/mall/order-pay/index'),
  mallPaid: page('pagesD/mall/succse-1/index'),
  carPay: page<{ order_id: string; total_price: string; due_amount?: string }>('pagesE/car/order-pay/index'),
  carPaid: page('pagesE/car/succse/index'),
  rentalPay: page<{ order_sn: string }>('pagesE/carRental/payOrder/index', { bar: 'standard', title: '支付' }),
  rentalPaid: page('pagesE/carRental/succse/index', { bar: 'standard', title: '支付成功' }),
  rentalPayChina: page<{ order_sn: string }>('pagesH/carRental/payOrder/index', { bar: 'standard', title: '支付' }),
  rentalPaidChina: page('pagesH/carRental/succse/index', { bar: 'standard', title: '支付成功' }),
  clubPay: page<{ order_id: string }>('pagesF/membership/order-pay/index'),
  clubPaid: page('pagesF/membership/pay-success/index'),
  cardPay: page('pagesA/qlm/pay/index'),
  cardPaid: page('pagesA/qlm/succse-1/index'),
  cardPaidSample: page('pagesA/qlm/succse-2/index'),
  topUpPay: page('pagesA/user/pay/index'),
  topUpPaid: page('pagesA/user/succse-1/index'),
}
