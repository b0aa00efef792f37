import { page } from '@/phone/pages'

export const ordersPages = {
  myOrders: page('pages/order/myorder/index', { tab: true, keyboard: 'resize', view: () => import('./MyOrders.vue') }),
  invoices: page('pagesE/invoice/index'),
  invoiceOrders: page('pagesE/invoice/order'),
  receiptForm: page('pagesE/invoice/receipt'),
  invoiceForm: page('pagesE/invoice/paper', { keyboard: 'resize' }),
  invoiceMore: page('pagesE/invoice/more'),
  invoiceDetail: page('pagesE/invoice/detail'),
  invoiceTitles: page('pagesE/invoice/invoice'),
  invoiceTitleForm: page('pagesE/invoice/addinvoice'),
}
