import { page } from '@/phone/pages'
import { membersOnly } from '@/service/sign-in'

/** The sort order and payment filter, as indices of `goodsSorts` and `payKinds`. */
export interface GoodsChoice {
  ordersIndex: number
  payMethodIndex: number
}

export const mallPages = {
  landing: page('pages/mall/index/index', { view: () => import('./home/Landing.vue') }),
  mallHome: page('pagesD/mall/home/index', {
    bar: 'standard',
    title: 'mall',
    view: () => import('./home/MallHome.vue'),
  }),
  productList: page<{ category_id: string }>('pagesD/mall/productList/index', {
    view: () => import('./list/GoodsList.vue'),
  }),
  productFilter: page<{ ordersIndex?: string; payMethodIndex?: string }, GoodsChoice>('pagesD/mall/shaixuan/index', {
    view: () => import('./list/GoodsFilter.vue'),
  }),
  productDetail: page<{ goods_id: string }>('pagesD/mall/proitem/index', {
    view: () => import('./goods/GoodsPage.vue'),
  }),
  orderForm: page<{ goods_id: string }>('pagesD/mall/place-order/index', {
    view: () => import('./order-form/OrderForm.vue'),
  }),
  myOrders: page('pagesD/mall/lists/index', { view: () => import('./order/GoodsOrders.vue') }),
  orderDetail: page<{ order_id: string }>('pagesD/mall/orderitem/index', {
    view: () => import('./order/OrderDetail.vue'),
  }),
}

/** Guests can browse, but only members can buy. */
export const asMember = membersOnly('rechangeNeedLoginTips')
