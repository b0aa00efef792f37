import { page } from '@/phone/pages'

export const clubMarketPages = {
  marketHome: page('pagesF/membership/index'),
  search: page('pagesF/membership/search/index'),
  cardList: page('pagesF/membership/list/index', { bar: 'standard', title: '会籍列表' }),
  cardFilter: page('pagesF/membership/filter', { bar: 'standard', title: '筛选/排序' }),
  cardDetail: page('pagesF/membership/detail'),
  issuer: page('pagesF/membership/issuer', { bar: 'standard', title: '机构详情' }),
  orderForm: page('pagesF/membership/order', { bar: 'standard', title: '提交订单' }),
  sellCard: page('pagesF/membership/sell', { bar: 'standard', title: '发布卖出信息' }),
  orderDetail: page<{ order_id: string }>('pagesF/membership/orderitem/index', { bar: 'standard', title: '订单详情' }),
}
