import { stored } from '@/phone/storage'
import { hundredths, type Amount } from '@/service/money'
import type { CompanyDetails, InvoiceTitle } from './service'

/** What need not stand on an invoice. */
export interface MoreOnInvoice extends CompanyDetails {
  remarks: string
}

const nothing: MoreOnInvoice = { invoice_phone: '', address_phone: '', account: '', invoice_account: '', remarks: '' }
const keptMore = stored<Partial<MoreOnInvoice>>('_more_invoice', 'personal', {})
export const readMore = (): MoreOnInvoice => ({ ...nothing, ...(keptMore.get() || {}) })
export const keepMore = (more: MoreOnInvoice) => keptMore.set(more)

/** Whom the last invoice was made out to. */
export const lastInvoice = stored<{ rise_name: string; invoice_num: string; email: string }>(
  '_data_invoice',
  'personal',
  { rise_name: '', invoice_num: '', email: '' },
)

/** As they are typed: the service sends a tax number of digits as a number, and none where a person has none. */
export const typedTitle = ({ rise_name, invoice_num }: Partial<Pick<InvoiceTitle, 'rise_name' | 'invoice_num'>>) => ({
  rise_name: String(rise_name ?? ''),
  invoice_num: String(invoice_num ?? ''),
})

/** Only companies have one. What was typed stays in the form, in case the kind is changed back. */
export const taxNumberFor = (kind: 1 | 2, typed: string) => (kind === 1 ? typed : '')

/** A chosen title brings its own details, and those that it lacks go: they were another company's. The remarks stay. */
export const withTitle = (more: MoreOnInvoice, title: Partial<InvoiceTitle>): MoreOnInvoice => ({
  invoice_phone: title.invoice_phone ?? '',
  address_phone: title.address_phone ?? '',
  account: title.account ?? '',
  invoice_account: title.invoice_account ?? '',
  remarks: more.remarks,
})

export const summaryOf = ({ invoice_phone, address_phone, account, invoice_account, remarks }: MoreOnInvoice) =>
  [invoice_phone, address_phone, account, invoice_account, remarks].filter(Boolean).join(';')

/** How much of the orders' sum the invoice is about. */
export const shareFields = (amount: Amount, total: Amount) =>
  ({ order_amount: amount, custom_amount: hundredths(amount) === hundredths(total) ? 1 : 2 }) as const
