import type { TextKey } from '@/locales'
import type { Amount, Money } from '@/service/money'
import type { Answer } from '@/service/requests'
import type { PriceLine } from '../form/price-line'
import type { ForeignCard } from './foreign-card'
import type { PayMethod } from './pay-methods'
import type { Consume, WalletName } from './service'

/** What is to be paid, whatever it is for. */
export interface Bill {
  /** By this name the requests call the order. */
  orderId: string
  /** The phone remembers a payment by this name: the order's own, unless said. */
  payment?: string
  due: Amount
  currency: string
  /** What payment apps charge for an order in another currency. */
  inYuan?: Amount
  /** Something of what was ordered, and a sum, digit by digit as the service wrote them: payments from a wallet prove that they know both. */
  proof?: [item: string | number, sum: Amount]
  /** What the service calls secrets for this order, where that is not the same for the whole page. */
  secretType?: number
  /** Per cent on top, where the order says so itself. */
  surcharge?: Amount
}

/** How somebody wants to pay. */
export interface Choice {
  method: PayMethod
  /** The ticked wallets, and what they hold. */
  wallets: Partial<Record<WalletName, Amount>>
  /** Six digits, where the prepaid card pays. */
  password?: string
  card?: ForeignCard
  /** The user has left the page: what is not sent yet is not wanted any more. */
  hasLeft?: () => boolean
  /** The order form pays, not a pay page. */
  onForm?: true
}

export interface Refusal {
  wrongPassword?: boolean
  reason?: string
  code?: number | string
}

/** What the service says to a payment: it is done, goes on in an app or on a page of the bank, or is refused. */
export type Reply = { paid: true } | { consume: Consume } | { bankPage: string } | { refused: Refusal }

/** What is paid for, as people know it. */
export interface Subject {
  name: string
  /** What the order goes by, where that is not the name that it was asked for by. */
  number?: string
  picture?: string
  /** The picture shows the thing itself: nothing is cut off it or written over it. */
  whole?: boolean
  /** When, where and how many: a line each. */
  facts: string[]
  /** What the sum is called, where only a part of the price is due. */
  due?: string
  /** The whole price, where that is another sum. */
  total?: PriceLine
  /** What was paid before, in the currency of the sum due. */
  paid?: Amount
  /** What is not paid online. */
  later?: PriceLine[]
  /** The price that the order form has shown, where that is not the sum due. */
  ordered?: Money
  note?: string
  /** Until then it has to be paid, in milliseconds since 1970. */
  deadline?: number
  /** The money is a deposit, and the rest is paid on the spot. */
  guarantee?: boolean
}

/** How an order stands: it waits for money, has got it, needs none online, or is cancelled. */
export type PaymentStatus = 'due' | 'paid' | 'booked' | 'cancelled'

export interface Sum {
  text: TextKey
  money: Money
  /** What it includes. */
  note?: string
}

/** An order as the pages around its payment know it. Methods, so that one table holds the orders of all verticals. */
export interface PaidOrder<Query extends object, Order> {
  /** Fails where the service itself does not answer. */
  load(query: Query): Promise<Answer<Order>>
  about(order: Order): Subject
  /** Only the order's own record says whether it is paid: payment apps, banks and links can be wrong. */
  paymentStatus(order: Order): PaymentStatus
  /** The sum that matters, where the record tells it. */
  sum?(order: Order, paymentStatus: PaymentStatus): Sum | undefined
}

/** What somebody agrees to who pays: a sentence, and where it can be read. */
export interface Terms {
  sentence: TextKey
  name: TextKey
  open(): unknown
}

/** Every pay page is one of these; what differs between them is said here and nowhere else. */
export interface PayPage<Query extends object, Order> extends PaidOrder<Query, Order> {
  /** Some orders cost something else with a card from abroad. */
  bill(order: Order, method: PayMethod): Bill
  /** The first is chosen until somebody chooses another. */
  methods: PayMethod[]
  wallets: WalletName[]
  /** Wallets can be seen, and the balance ticked, with nothing in them. */
  emptyWallets?: true
  /** Where both wallets are ticked, the prepaid card pays alone. */
  cardAlone?: true
  /** One of the requests that payments go by. */
  send(bill: Bill, choice: Choice): Promise<Reply>
  back: 'orderList' | 'pageBelow'
  /** Where they are not the usual ones; and what its button says then. */
  terms?: Terms
  button?: TextKey
  /** It asks who sold it. */
  sold?: true
  /** Opens the page that says what became of the payment. */
  showResult(order: Order): void
}
