/*
 * Gives sample requests for invoices, invoice titles, drivers, golf orders, the payment password
 * and club offers, using the data of the member lin. Some fields functions first send a request of
 * their own, so that the sandbox already holds an entry when the tested request goes out. Readings
 * of titles and drivers drop the identifiers, so entries compare by content.
 */
import { ordersOf } from '../booking/lifecycle'
import { driversOf } from '../car-rental/drivers'
import { isGolf } from '../golf/order/booking'
import { changeDrivers } from '@/car-rental/driver/service'
import { changeCard } from '@/card/service'
import { changeClubMarket } from '@/club-market/service'
import { changeGolfOrder } from '@/golf/order/service'
import { askInvoices, changeInvoices, type InvoiceCommands } from '@/invoices/service'
import type { Sends } from '@/service/requests'
import { lin, type Samples } from './sample'

const title = {
  invoice_type: 2,
  rise_name: 'Lin Yue 🙂',
  invoice_num: '',
  is_default: 0,
  address_phone: '',
  invoice_phone: '',
  account: '',
  invoice_account: '',
}
/** A round with a remark. */
const round = () =>
  ordersOf(lin)
    .filter(isGolf)
    .find(({ remarks }) => remarks.length)!
/**
 * Takes invoice_id out and keeps the rest, so two saved titles with equal content read the same.
 */
const titles = async () =>
  (await askInvoices('GET_INVOICE_RECORDS', {})).data.map(({ invoice_id: _, ...fields }) => fields)
/** Saves the title, and returns its identifier. */
const savedTitle = async () => {
  // Must finish before the list is asked for. The new title is then expected in first place.
  await changeInvoices('ADD_INVOICE_RECORDS')(title)
  return (await askInvoices('GET_INVOICE_RECORDS', {})).data[0]!.invoice_id
}
const invoiceRequest = async (): Promise<Sends<InvoiceCommands, 'INVOICE_ADD'>> => {
  // Asks for the list anew at each call and takes the first order of the first month, so a second
  // request is built from the list as the first one left it.
  const [month] = (await askInvoices('GET_LIST', { invoice_type: 2 })).data
  return {
    invoice_type: 3,
    customer_name: 'Lin',
    email: 'lin@example.com',
    open_content: 1,
    remarks: '',
    order_amount: 10,
    custom_amount: 10,
    open_detail: '',
    'invoice_index_id[]': [String(month!.data[0]!.id)],
  }
}
const savedDrivers = async () => driversOf(lin).map(({ id: _, ...driver }) => driver)

export const entriesChanges = {
  INVOICE_ADD: {
    open: show => changeInvoices('INVOICE_ADD', {}, show),
    // Another part of the same order was invoiced before.
    fields: async () => {
      // Awaited, so the first invoice, over 10, is answered before the second request, also over
      // 10, is built.
      await changeInvoices('INVOICE_ADD')(await invoiceRequest())
      return invoiceRequest()
    },
    held: async () => (await askInvoices('INVOICE_LIST', {})).data.map(({ money_due }) => money_due),
  },
  ADD_INVOICE_RECORDS: {
    open: show => changeInvoices('ADD_INVOICE_RECORDS', {}, show),
    fields: async () => {
      await savedTitle()
      return title
    },
    held: titles,
  },
  EDIT_INVOICE_RECORDS: {
    open: show => changeInvoices('EDIT_INVOICE_RECORDS', {}, show),
    // savedTitle supplies the record to edit, and rise_name after the spread replaces the name
    // from title.
    fields: async () => ({ ...title, rise_name: 'Lin Xiao', invoice_id: await savedTitle() }),
    held: titles,
  },
  DEL_INVOICE_RECORDS: {
    open: show => changeInvoices('DEL_INVOICE_RECORDS', {}, show),
    fields: async () => ({ invoice_id: await savedTitle() }),
    held: titles,
  },
  CREATEDRIVER: {
    open: show => changeDrivers('CREATEDRIVER', {}, show),
    fields: () => {
      // Takes an existing driver without the id, so the request repeats a driver who is already
      // there.
      const { id: _, ...driver } = driversOf(lin)[0]!
      return driver
    },
    held: savedDrivers,
  },
  UPDATEDRIVER: {
    open: show => changeDrivers('UPDATEDRIVER', {}, show),
    fields: () => ({ ...driversOf(lin)[0]!, first_name: 'MEI' }),
    held: savedDrivers,
  },
  ADD_ORDER_REMARK: {
    open: show => changeGolfOrder('ADD_ORDER_REMARK', { id: round().id }, show),
    // round() picks an order that has remarks, so remarks[0] exists and the request repeats a
    // remark that the order already has.
    fields: () => ({ order_id: round().id, remark_detail: round().remarks[0]! }),
    held: async () => round().remarks,
  },
  EDIT_PARTICIPATOR: {
    open: show => changeGolfOrder('EDIT_PARTICIPATOR', {}, show),
    fields: () => ({ order_id: round().id, player_name: ['Ann,Bo'] }),
    held: async () => round().groups.map(({ names }) => names),
  },
  SET_GC_PWD: {
    open: show => changeCard('SET_GC_PWD', {}, show),
    fields: () => {
      // Set in the same step as the fields, so the time is fresh when the request follows.
      lin.proven = Date.now()
      return { gc_pwd: '246810', gc_pwd_c: '246810' }
    },
    held: async () => lin.account.payPassword,
    once: true,
  },
  M_SELL_CARD: {
    open: show => changeClubMarket('M_SELL_CARD', {}, show),
    fields: () => ({ agree: '1', brand_id: 1, card_type: 1, from: 1, 'dynamic[11]': 110, 'dynamic[12]': 120 }),
    // Reads undefined before and after, so a comparison can't show whether the offer arrived,
    // which fits the hidden mark below.
    held: async () => undefined,
    hidden: true,
  },
} satisfies Samples
