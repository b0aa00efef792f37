/*
 * Declares the order list as a tab page, imported on demand.
 */
import { page } from '@/phone/pages'

export const ordersPages = {
  myOrders: page('pages/order/myorder/index', { tab: true, view: () => import('./MyOrders.vue') }),
}
