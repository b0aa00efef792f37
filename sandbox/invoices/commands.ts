/*
 * Answers the invoice commands of members: which orders can still be invoiced, requests for
 * invoices and receipts, and the saved invoice titles. What is left of an order isn't stored but
 * worked out each time from the order and the member's earlier requests, so a new request at once
 * lowers what the next command sees. Requests are kept by `addRequest`, titles in a map in this
 * module, both in memory only. Parts of orders are counted in hundredths and divided by 100 for
 * the answers.
 */
import type { InvoiceableMonth, InvoiceCommands, InvoiceTitle } from '@/invoices/service'
import { hundredths } from '@/service/money'
import { timeText } from '@/service/time-text'
import { ordersOf } from '../booking/lifecycle'
import { paidOnline, type Order } from '../booking/order'
import { forMembers, type Answers } from '../commands'
import type { Member } from '../members'
import { sayIn, type Say } from '../words'
import { companies, contents, kinds, reasons, states, verticals } from './words'
import { addRequest, requestsOf, type InvoiceRequest } from './requests'

const day = (moment: number) => timeText(new Date(moment), 'YYYY-MM-DD')

/** The product's name, or else the order's name in the order list. */
const titleOf = (order: Order, say: Say) => {
  const row = Object.entries(order.answers.row?.(order, say) ?? {})
  // Takes the first filled field whose key ends in 'name' or 'title'. 'hotel_name' counts,
  // 'status_name' and 'type_name' don't, as they describe the order and not the product.
  const listed = row.find(([name, text]) => /(?<!status_|type_)(name|title)$/.test(name) && text)
  // The order number is the last resort.
  return order.answers.name?.(order, say) ?? String(listed?.[1] ?? order.sn)
}

/**
 * In hundredths, over all requests of the member; a request that doesn't include the order adds 0.
 */
const invoiced = (member: Member, order: Order) =>
  requestsOf(member).reduce((sum, { parts }) => sum + (parts.get(order.id) ?? 0), 0)
const byCard = ({ paid }: Order) => paid.reduce((sum, { from, yuan }) => sum + (from === 'card' ? yuan : 0), 0)

/**
 * In hundredths: what was paid online for a finished order, but not from a card. Top-ups are invoiced through the orders
 * that they paid for.
 */
const invoiceable = (member: Member, order: Order) =>
  order.stage === 'done' && order.currency === 'CNY' && order.vertical !== 'account'
    ? hundredths(paidOnline(order)) - byCard(order) - invoiced(member, order)
    : 0

const lineOf = (order: Order, say: Say) => ({
  order_type_name: say(verticals[order.vertical]),
  travel_title: titleOf(order, say),
  start_time: day(order.ends),
  money_total: order.total,
})

/**
 * No state is stored: a request counts as issued once it is more than 60 seconds old.
 */
const stateOf = ({ requestedAt }: InvoiceRequest, say: Say) =>
  say(Date.now() - requestedAt > 60_000 ? states.issued : states.waiting)

/**
 * Relies on `INVOICE_ADD` having checked the content index before the request was kept.
 */
const requestRow = (request: InvoiceRequest, say: Say) => ({
  invoice_type: request.kind,
  invoice_type_name: say(kinds[request.kind]),
  invoice_status_name: stateOf(request, say),
  open_content_name: say(contents[request.content]!),
  money_due: [...request.parts.values()].reduce((sum, part) => sum + part, 0) / 100,
})

/** Assigns the sum to the orders, one after the other. */
const partsOf = (member: Member, orders: Order[], sum: number) => {
  // What is still to be assigned. With 25000 to assign, orders that allow 20000 and 10000 get
  // 20000 and 5000; with 15000 the second gets 0 and stays in the map. The caller makes sure that
  // the sum doesn't exceed what the orders allow together, or the remainder would be lost.
  let rest = sum
  return new Map(
    orders.map(order => {
      const part = Math.min(rest, invoiceable(member, order))
      rest -= part
      return [order.id, part]
    }),
  )
}

const titles = new Map<number, InvoiceTitle[]>()
export const forgetTitles = () => titles.clear()
/**
 * Returns the stored list itself, not a copy, and creates it on first use.
 */
const titlesOf = ({ id }: Member) => {
  if (!titles.has(id)) titles.set(id, [])
  return titles.get(id)!
}
/**
 * Goes on counting after `forgetTitles`, so an ID isn't used twice.
 */
let lastTitle = 0
/**
 * Serves adding and editing alike: a title with the same ID is replaced, and sorting by ID puts an
 * edited one back in its old place.
 */
const keepTitle = (member: Member, title: InvoiceTitle) => {
  const others = titlesOf(member).filter(({ invoice_id }) => invoice_id !== title.invoice_id)
  // A member has at most one default title, so a new default takes the mark from the others.
  if (Number(title.is_default)) others.forEach(other => (other.is_default = 0))
  titles.set(
    member.id,
    [...others, title].sort((one, other) => Number(one.invoice_id) - Number(other.invoice_id)),
  )
}
/**
 * Copies the fields one by one, so that nothing else from the request is stored, and turns the
 * type and the default mark into numbers.
 */
const titleIn = (fields: Omit<InvoiceTitle, 'invoice_id' | 'remarks'>) => ({
  invoice_type: Number(fields.invoice_type),
  rise_name: fields.rise_name,
  invoice_num: fields.invoice_num,
  invoice_phone: fields.invoice_phone,
  address_phone: fields.address_phone,
  account: fields.account,
  invoice_account: fields.invoice_account,
  is_default: Number(fields.is_default),
})
/**
 * Type 1 needs a taxpayer ID as well as a name; for other types the name is enough. Blanks count
 * as empty.
 */
const isIncomplete = ({
  invoice_type,
  rise_name,
  invoice_num,
}: {
  invoice_type: unknown
  rise_name: string
  invoice_num: string
}) => !rise_name?.trim() || (Number(invoice_type) === 1 && !invoice_num?.trim())

/**
 * The field that reports success differs by command: `status` for `INVOICE_ADD`, `success` for
 * changes to titles and `succeed` for the rest.
 */
export const invoices: Answers<InvoiceCommands> = {
  INVOICE_LIST: forMembers((_, member, { language }) => ({
    succeed: 1,
    data: requestsOf(member).map(request => ({
      id: request.id,
      date_time: timeText(new Date(request.requestedAt), 'YYYY-MM-DD HH:mm'),
      ...requestRow(request, sayIn(language)),
    })),
  })),
  INVOICE_INFO: forMembers(({ id }, member, { language }) => {
    const say = sayIn(language)
    const request = requestsOf(member).find(request => String(request.id) === id)
    if (!request) return { succeed: 0, reason: say(reasons.notFound), data: [] as never }
    // Orders without a part in the request, or with a part of 0, are left out.
    const order = ordersOf(member).flatMap(order => {
      const part = request.parts.get(order.id)
      return part ? { order_sn: order.sn, ...lineOf(order, say), money_due: part / 100 } : []
    })
    // The entries come after the row and would win over fields of the same name; `INVOICE_ADD`
    // keeps `invoice_type` out of them, so the row's value stands.
    return { succeed: 1, data: { ...requestRow(request, say), ...request.entries, order } }
  }),
  GET_LIST: forMembers((_, member, { language }) => {
    // Keyed by year and month, so that the same month of two years stays apart, although the
    // answer only gives the month: '03' becomes '3'.
    const months = new Map<string, InvoiceableMonth>()
    for (const order of ordersOf(member)) {
      const money_due = invoiceable(member, order) / 100
      if (money_due <= 0) continue
      const month = day(order.ends).slice(0, 7)
      if (!months.has(month)) months.set(month, { month: String(Number(month.slice(5))), data: [] })
      months.get(month)!.data.push({ id: order.id, ...lineOf(order, sayIn(language)), money_due })
    }
    // The default sort compares the entries as text, which begins with the key, so reversing puts
    // the latest month first.
    return {
      succeed: 1,
      data: [...months]
        .sort()
        .reverse()
        .map(([, group]) => group),
    }
  }),
  OPEN_CONTENT: forMembers((_, _member, { language }) => ({
    succeed: 1,
    data: contents.map((content, id) => ({ id: id + 1, content: sayIn(language)(content) })),
  })),
  INVOICE_ADD: forMembers((fields, member, { language }) => {
    const refuse = (why: keyof typeof reasons) => ({ status: 0, msg: sayIn(language)(reasons[why]) })
    // The type of the fields lacks `invoice_index_id`, hence the cast.
    const ids = (fields as unknown as { invoice_index_id?: string[] }).invoice_index_id ?? []
    const orders = ordersOf(member).filter(order => ids.includes(order.id) && invoiceable(member, order) > 0)
    const sum = hundredths(fields.order_amount)
    const max = orders.reduce((total, order) => total + invoiceable(member, order), 0)
    // The filter above drops unknown orders and those with nothing left. If three IDs leave two
    // orders, the whole request is refused rather than cut down; a repeated ID has the same
    // effect.
    if (!orders.length || orders.length < ids.length) return refuse('noOrders')
    // Less than the maximum is fine: the remainder can be invoiced later.
    if (sum <= 0 || sum > max) return refuse('sum')
    if (!fields.email?.includes('@')) return refuse('email')
    // `OPEN_CONTENT` numbers the contents from 1. A missing or unreadable number finds no content
    // and is refused below.
    const content = Number(fields.open_content) - 1
    if (!contents[content]) return refuse('content')
    const { invoice_type, order_amount: _, custom_amount: _part, open_content: _content, ...entries } = fields
    const isReceipt = Number(invoice_type) === 3
    // Receipts need no title, nor do requests without the field `rise_name`. Here the type of
    // title is in `invoice_rise`, as `invoice_type` tells invoices from receipts.
    if (!isReceipt && 'rise_name' in entries && isIncomplete({ ...entries, invoice_type: entries.invoice_rise }))
      return refuse('title')
    // Must come before `addRequest`, which reduces what `invoiceable` returns for these orders.
    const parts = partsOf(member, orders, sum)
    return { status: 1, id: addRequest(member, { kind: isReceipt ? 3 : 2, content, parts, entries }) }
  }),
  GET_INVOICE_RECORDS: forMembers(({ invoice_type }, member) => ({
    succeed: 1,
    data: titlesOf(member).filter(title => !invoice_type || String(title.invoice_type) === invoice_type),
  })),
  ADD_INVOICE_RECORDS: forMembers((fields, member, { language }) => {
    if (isIncomplete(fields)) return { success: 0, msg: sayIn(language)(reasons.title) }
    keepTitle(member, { invoice_id: ++lastTitle, ...titleIn(fields) })
    return { success: 1 }
  }),
  EDIT_INVOICE_RECORDS: forMembers((fields, member, { language }) => {
    const existing = titlesOf(member).find(({ invoice_id }) => String(invoice_id) === fields.invoice_id)
    if (!existing || isIncomplete(fields)) return { success: 0, msg: sayIn(language)(reasons.title) }
    // Keeps the number from the stored title, as the request has the ID as text.
    keepTitle(member, { invoice_id: existing.invoice_id, ...titleIn(fields) })
    return { success: 1 }
  }),
  DEL_INVOICE_RECORDS: forMembers(({ invoice_id }, member) => {
    // An unknown ID leaves the list as it is and still counts as a success.
    titles.set(
      member.id,
      titlesOf(member).filter(title => String(title.invoice_id) !== invoice_id),
    )
    return { success: 1 }
  }),
  SEARCH_TAX_NUMBER: forMembers(({ keyword }) => ({
    succeed: 1,
    data: companies.filter(({ nsrmc }) => nsrmc.toLowerCase().includes(keyword.trim().toLowerCase())),
  })),
}
