import { page } from '@/phone/pages'
import type { MoreInfo } from './invoice-fields'

/** The orders to invoice: their total, and their numbers joined by ",". */
export interface InvoicedQuery {
  money?: string
  invoice_index_id?: string
}

export const invoicesPages = {
  invoices: page('pagesE/invoice/index', { view: () => import('./Invoices.vue') }),
  /** `invoicetype` is 2 for an electronic invoice, 3 for a receipt. */
  invoiceOrders: page<{ invoicetype?: string }>('pagesE/invoice/order', { view: () => import('./InvoiceOrders.vue') }),
  receiptForm: page<InvoicedQuery>('pagesE/invoice/receipt', { view: () => import('./ReceiptForm.vue') }),
  invoiceForm: page<InvoicedQuery>('pagesE/invoice/paper', {
    view: () => import('./InvoiceForm.vue'),
  }),
  invoiceMore: page<Partial<MoreInfo>, MoreInfo>('pagesE/invoice/more', { view: () => import('./InvoiceMore.vue') }),
  invoiceDetail: page<{ id?: string; invoice_type?: string }>('pagesE/invoice/detail', {
    view: () => import('./InvoiceDetail.vue'),
  }),
  invoiceTitles: page('pagesE/invoice/invoice', { view: () => import('./InvoiceTitles.vue') }),
  /** `data` is the whole title as JSON text. */
  invoiceTitleForm: page<{ data?: string }>('pagesE/invoice/addinvoice', {
    view: () => import('./InvoiceTitleForm.vue'),
  }),
}
