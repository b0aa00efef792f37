import { golfPages } from '@/golf/pages'
import { homePages } from '@/home/pages'
import type { TextKey } from '@/locales'
import { openPage, switchTab, type PageRow } from '@/phone/pages'
import { travelPages } from '@/travel/pages'
import { checkoutPages } from './pages'
import type { Subject } from './pay-page'
import { teeTimePay } from './tee-time-pay'

/** What success pages are told. */
export interface PaidQuery {
  order_id?: string
  order_type?: string
  /** What was paid, and in which currency: CNY unless it says otherwise. */
  total_amount?: string
  currency?: string
}

interface Way { text: TextKey; open: (query: PaidQuery) => unknown }

/** What a success page says, and where it leads. */
export interface PaidPage {
  heading: TextKey
  /** What the order's number and the sum are called; without a name they do not show. */
  number?: TextKey
  sum?: TextKey
  note?: TextKey
  /** When the booking will be dealt with. */
  times?: true
  /** Tells what was booked, and by which number. */
  find?: (query: PaidQuery) => Promise<Subject & { number: string } | undefined>
  /** The first is the one step forward. */
  ways: Way[]
}

const toHome: Way = { text: 'backToHome', open: () => switchTab(homePages.home) }
const toOrder = (row: PageRow): Way => ({ text: 'viewOrder', open: ({ order_id }) => openPage(row, { order_id }) })

const findRound = async ({ order_id = '' }: PaidQuery) => {
  const order = await teeTimePay.load({ order_id })
  return order && { ...teeTimePay.about(order), number: order.order_sn }
}

const golf: Omit<PaidPage, 'heading'> = { number: 'orderNumber', times: true, find: findRound, ways: [toOrder(golfPages.orderDetail), toHome] }
const combo: PaidPage = { heading: 'paySucceed', number: 'orderNum', sum: 'orderPrice', ways: [toOrder(travelPages.comboOrder), toHome] }

/** By address. */
export const paidPages: Record<string, (query: PaidQuery) => PaidPage> = {
  [checkoutPages.golfPaid.address]: ({ order_type }) => order_type === 'combo' ? combo : { ...golf, heading: 'paySucceed', sum: 'orderPrice' },
  [checkoutPages.golfBooked.address]: () => ({ ...golf, heading: 'hasBeenSubmitteds', note: 'paySuccese.tips0' }),
}
