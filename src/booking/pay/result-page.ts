import type { TextKey } from '@/locales'
import { openPage, switchTab, type PageRow } from '@/phone/pages'
import { appPages } from '../app-pages'
import type { PaidOrder, Sum } from './pay-page'

/** What success pages are told: which order they are about. What was paid is the order's to say. */
export interface ResultQuery {
  order_id?: string
  order_type?: string
  orderType?: string
  /** Of packages whose order cannot be told yet. */
  title?: string
}

export interface ResultAction {
  text: TextKey
  open: (query: ResultQuery) => unknown
}

/** What a success page says, and where it leads. */
export interface ResultPage {
  heading: TextKey
  /** What the order's number is called; without a name it does not show. */
  number?: TextKey
  /** What has happened, where the heading does not tell all. */
  story?: string
  note?: TextKey
  /** When the booking will be dealt with. */
  times?: true
  order?: PaidOrder<{ order_id: string; order_sn: string }, unknown>
  /** By which name the phone remembers its payment, if not by the one that the page was opened with. */
  payment?(order: unknown): string
  /** Opens the page where it can be paid, if it still waits for that. */
  pay?: (query: ResultQuery) => unknown
  /** Where there is no order to tell it. */
  sum?: (query: ResultQuery) => Sum
  /** What was bought is a sum itself, which matters more than what was paid for it. */
  gain?: true
  /** The first is the one step forward. */
  actions: ResultAction[]
  /** In their place, where the order's record decides. */
  after?(order: unknown): Partial<Pick<ResultPage, 'note' | 'actions'>>
  /** Runs once, when the page says that the order is booked or paid. */
  done?(order: unknown): void
}

export const toHome: ResultAction = { text: 'backToHome', open: () => switchTab(appPages.home) }
export const toOrder = (row: PageRow, name = 'order_id'): ResultAction => ({
  text: 'viewOrder',
  open: ({ order_id }) => openPage(row, { [name]: order_id }),
})

export const paidHeading = { heading: 'paySucceed', number: 'orderNum' } as const
