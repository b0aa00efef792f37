import { hundredths, type Amount } from '@/service/money'
import type { CompanyDetails, InvoiceTitle } from './service'

/** Optional details of an invoice. */
export interface MoreInfo extends CompanyDetails {
  remarks: string
}

export const noDetails: MoreInfo = {
  invoice_phone: '',
  address_phone: '',
  account: '',
  invoice_account: '',
  remarks: '',
}

/** The service sends tax numbers as text or numbers, and none for people. */
export const typedTitle = ({ rise_name, invoice_num }: Partial<Pick<InvoiceTitle, 'rise_name' | 'invoice_num'>>) => ({
  rise_name: String(rise_name ?? ''),
  invoice_num: String(invoice_num ?? ''),
})

/** Only companies have a tax number. Without spaces, which copied ones can contain. The typed one stays in the form, in case the user switches back. */
export const taxNumberFor = (kind: 1 | 2, typed: string) => (kind === 1 ? typed.replace(/\s/g, '') : '')

/** Replaces all details with the title's, so that none of another company remain. The remarks stay. */
export const withTitle = (more: MoreInfo, title: Partial<InvoiceTitle>): MoreInfo => ({
  invoice_phone: title.invoice_phone ?? '',
  address_phone: title.address_phone ?? '',
  account: title.account ?? '',
  invoice_account: title.invoice_account ?? '',
  remarks: more.remarks,
})

export const summaryOf = ({ invoice_phone, address_phone, account, invoice_account, remarks }: MoreInfo) =>
  [invoice_phone, address_phone, account, invoice_account, remarks].filter(Boolean).join(';')

/** The invoiced part of the orders' total. */
export const shareFields = (amount: Amount, total: Amount) =>
  ({ order_amount: amount, custom_amount: hundredths(amount) === hundredths(total) ? 1 : 2 }) as const
