import { page } from '@/phone/pages'

export const skiPages = {
  skiHome: page('pagesD/skiing/index-search/index'),
  skiHomeSample: page('pagesD/skiing/index/index', { bar: 'floating', title: 'findSkiResort' }),
  resortList: page<{ id: string; type: string; name: string; booking_date?: string; week?: string }>(
    'pagesD/skiing/skiing-lists/index',
    { bar: 'standard' },
  ),
  resortFilter: page('pagesD/skiing/shaixuan/index'),
  resortDetail: page<{ skiing_id: string; booking_date?: string }>('pagesD/skiing/skiing-item/index'),
  orderForm: page('pagesD/skiing/place-order/index', { bar: 'standard', title: 'submitOrder' }),
  coupons: page('pagesD/skiing/quan/index'),
  orderDetail: page<{ order_id: string }>('pagesD/skiing/orderitem-green/index'),
  orderDetailSample: page('pagesD/skiing/orderitem/index'),
}
