import type { PageRow } from '@/phone/pages'

/** Pages of the domains to which booking leads. The domains stand on this floor, so the app names them at its start. */
interface Places {
  home: PageRow
  myOrders: PageRow
  bookingTerms: PageRow<{ type?: string }>
  payPassword: PageRow
  bindCoupon: PageRow
  topUp: PageRow
  /** Where a bank, or a cashier, goes on with a payment. */
  bankPage: PageRow<{ url: string }>
  cashierPage: PageRow<{ url: string }>
}

export const appPages = {} as Places
export const setUpAppPages = (pages: Places) => Object.assign(appPages, pages)
