import { createChange } from '@/service/change'
import { is, type Flag } from '@/service/flags'
import { sameId } from '@/service/id'
import { adds, sameWords } from '@/service/lost-changes'
import { hundredths, type Amount } from '@/service/money'
import { createAsk, dataOf, type Answer, type Outcome } from '@/service/requests'

/** 2 for an electronic invoice, 3 for a receipt. */
type Kind = 2 | 3

/** An invoice or receipt in the list of requests. */
export interface InvoiceRow {
  id: string | number
  invoice_type: Flag
  invoice_type_name: string
  invoice_status_name: string
  date_time: string
  open_content_name: string
  /** In CNY, like all amounts here. */
  money_due: Amount
}

export interface InvoicedOrder {
  order_sn: string
  order_type_name: string
  travel_title: string
  start_time: string
  money_total: Amount
  money_due: Amount
}

export interface Invoice extends Omit<InvoiceRow, 'id' | 'date_time'> {
  email: string
  /** Only on receipts. */
  customer_name?: string
  /** This and the following only on invoices. */
  rise_name?: string
  invoice_num?: string
  account?: string
  invoice_account?: string
  address_phone?: string
  invoice_phone?: string
  order: InvoicedOrder[]
  remarks?: string
}

export interface InvoiceableOrder {
  id: string | number
  travel_title: string
  order_type_name: string
  money_total: Amount
  start_time: string
  /** The amount that can still be invoiced. */
  money_due: Amount
}
export interface InvoiceableMonth {
  month: string | number
  data: InvoiceableOrder[]
}

export interface BillingContent {
  id: string | number
  content: string
}

export interface CompanyDetails {
  address_phone: string
  invoice_phone: string
  /** The bank's name; `invoice_account` is the account number. */
  account: string
  invoice_account: string
}

interface TitleFields extends CompanyDetails {
  /** 1 for a company, 2 for a person. */
  invoice_type: Flag
  rise_name: string
  invoice_num: string
  is_default: Flag
}

/** The recipient of an invoice. */
export interface InvoiceTitle extends TitleFields {
  invoice_id: number | string
  remarks?: string
}

export interface Company {
  nsrmc: string
  nsrsbh: string
}

interface Requested {
  email: string
  open_content: string | number
  remarks: string
  order_amount: Amount
  open_detail: ''
  'invoice_index_id[]': string[]
}
interface ReceiptFields extends Requested {
  invoice_type: 3
  customer_name: string
  custom_amount: Amount
}
interface InvoiceFields extends Requested, CompanyDetails {
  invoice_type: 2
  invoice_rise: Flag
  invoice_num: string
  rise_name: string
  /** 1 for the whole total, 2 for a part. */
  custom_amount: 1 | 2
}

export interface InvoiceCommands {
  INVOICE_LIST: { sends: object; answers: Answer<InvoiceRow[]> }
  INVOICE_INFO: { sends: { id: string; invoice_type: string }; answers: Answer<Invoice> }
  GET_LIST: { sends: { invoice_type: 2 }; answers: Answer<InvoiceableMonth[]> }
  OPEN_CONTENT: { sends: { invoice_type: Kind }; answers: Answer<BillingContent[]> }
  INVOICE_ADD: {
    sends: ReceiptFields | InvoiceFields
    answers: Outcome & { id?: string | number }
  }
  GET_INVOICE_RECORDS: { sends: { invoice_type?: Flag; is_default?: 0 }; answers: Answer<InvoiceTitle[]> }
  ADD_INVOICE_RECORDS: { sends: TitleFields; answers: Outcome }
  EDIT_INVOICE_RECORDS: { sends: TitleFields & { invoice_id: number | string }; answers: Outcome }
  DEL_INVOICE_RECORDS: { sends: { invoice_id: number | string }; answers: Outcome }
  SEARCH_TAX_NUMBER: { sends: { keyword: string }; answers: Answer<Company[]> }
}

export const askInvoices = createAsk<InvoiceCommands>({
  INVOICE_LIST: { data: [{}] },
  INVOICE_INFO: { data: { order: [{}] } },
  GET_LIST: { data: [{ data: [{}] }] },
  OPEN_CONTENT: { data: [{}] },
  GET_INVOICE_RECORDS: { data: [{}] },
  SEARCH_TAX_NUMBER: { data: [{}] },
})

const titles = async () => dataOf(await askInvoices('GET_INVOICE_RECORDS', {}))

export const changeInvoices = createChange<InvoiceCommands>({
  INVOICE_ADD: adds({
    latest: async () => dataOf(await askInvoices('INVOICE_LIST', {})),
    keyOf: ({ id }) => id,
    isSent: ({ invoice_type, money_due }, sent) =>
      is(invoice_type, sent.invoice_type) && hundredths(money_due) === hundredths(sent.order_amount),
    wanted: true,
  }),
  ADD_INVOICE_RECORDS: adds({
    latest: titles,
    keyOf: ({ invoice_id }) => invoice_id,
    isSent: ({ rise_name }, sent) => sameWords(rise_name, sent.rise_name),
  }),
  EDIT_INVOICE_RECORDS: 'sets',
  DEL_INVOICE_RECORDS: {
    isDone: async sent => !(await titles()).some(({ invoice_id }) => sameId(invoice_id, sent.invoice_id)),
  },
})
