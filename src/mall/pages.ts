import { page } from '@/phone/pages'

export const mallPages = {
  landing: page('pages/mall/index/index'),
  mallHome: page('pagesD/mall/home/index', { bar: 'standard', title: 'mall' }),
  productList: page('pagesD/mall/productList/index'),
  productFilter: page('pagesD/mall/shaixuan/index'),
  productDetail: page('pagesD/mall/proitem/index'),
  orderForm: page('pagesD/mall/place-order/index'),
  myOrders: page('pagesD/mall/lists/index'),
  orderDetail: page('pagesD/mall/orderitem/index'),
}
