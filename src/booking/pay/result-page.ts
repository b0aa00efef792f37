import type { TextKey } from '@/locales'
import { openPage, switchTab, type PageRow } from '@/phone/pages'
import { appPages } from '../app-pages'
import type { PaidOrder, Sum } from './pay-page'

/** Success pages only get the order's number, and load the order themselves. */
export interface ResultQuery {
  order_id?: string
  order_type?: string
  orderType?: string
  /** For packages without an order number. */
  title?: string
}

export interface ResultAction {
  text: TextKey
  open: (query: ResultQuery) => unknown
}

/** All that differs between the success pages of the verticals. */
export interface ResultPage {
  heading: TextKey
  /** The label of the order number; hidden without one. */
  number?: TextKey
  /** More about what has happened. */
  story?: string
  note?: TextKey
  /** Shows the processing times of bookings. */
  times?: true
  order?: PaidOrder<{ order_id: string; order_sn: string }, unknown>
  /** The key in `openPayments`, if it isn't the order number in the page's query. */
  payment?(order: unknown): string
  /** Opens the pay page if the order is still due. */
  pay?: (query: ResultQuery) => unknown
  /** For pages without an order. */
  sum?: (query: ResultQuery) => Sum
  /** For top-ups: shows the sum added instead of the sum charged. */
  gain?: true
  /** The buttons; the first one is the primary one. */
  actions: ResultAction[]
  /** Replaces these fields depending on the order's record. */
  after?(order: unknown): Partial<Pick<ResultPage, 'note' | 'actions'>>
  /** Called once the order is booked or paid. */
  done?(order: unknown): void
}

export const toHome: ResultAction = { text: 'backToHome', open: () => switchTab(appPages.home) }
export const toOrder = (row: PageRow, name = 'order_id'): ResultAction => ({
  text: 'viewOrder',
  open: ({ order_id }) => openPage(row, { [name]: order_id }),
})

export const paidHeading = { heading: 'paySucceed', number: 'orderNum' } as const
