import { page } from '@/phone/pages'

export const clubMarketPages = {
  marketHome: page('pagesF/membership/index'),
  search: page('pagesF/membership/search/index'),
  cardList: page('pagesF/membership/list/index', { bar: 'standard', title: 'MEMBERSHIP_LIST' }),
  cardFilter: page('pagesF/membership/filter', { bar: 'standard', title: 'SortFilter' }),
  cardDetail: page('pagesF/membership/detail'),
  issuer: page('pagesF/membership/issuer', { bar: 'standard', title: 'issuerDetails' }),
  orderForm: page('pagesF/membership/order', { bar: 'standard', title: 'MEMBERSHIP_SUBMIT_ORDER' }),
  sellCard: page('pagesF/membership/sell', { bar: 'standard', title: 'MEMBERSHIP_SELL_CARD' }),
  orderDetail: page<{ order_id: string }>('pagesF/membership/orderitem/index', {
    bar: 'standard',
    title: 'orderDetail',
  }),
}
