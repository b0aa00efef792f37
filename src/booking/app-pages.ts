import type { PageRow } from '@/phone/pages'
import type { OrderList } from './order-tab'

/** Pages of the domains that booking opens. This layer can't import them, so the app sets them when it starts. */
interface AppPages {
  home: PageRow
  myOrders: PageRow
  bookingTerms: PageRow<{ type?: string }>
  payPassword: PageRow
  bindCoupon: PageRow
  topUp: PageRow
  /** Web pages where a bank or a cashier continues a payment. */
  bankPage: PageRow<{ url: string }>
  cashierPage: PageRow<{ url: string; listed_in?: OrderList }>
}

export const appPages = {} as AppPages
export const setUpAppPages = (pages: AppPages) => Object.assign(appPages, pages)
