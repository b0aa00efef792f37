import type { Flag } from '@/service/flags'
import type { TextKey } from '@/locales'
import type { Amount, Money } from '@/service/money'
import type { Answer } from '@/service/requests'
import type { PriceLine } from '../form/price-line'
import type { OrderList } from '../order-tab'
import type { ForeignCard } from './foreign-card'
import type { PayMethod } from './pay-methods'
import type { Consume, WalletName } from './service'

/** The payment for an order of any vertical. */
export interface Bill {
  /** The order's identifier in payment requests. */
  orderId: string
  /** The key in `openPayments`, if it isn't `orderId`. */
  payment?: string
  due: Amount
  currency: string
  /** The amount in CNY that payment apps charge for an order in another currency. */
  inYuan?: Amount
  /** Two values from the order's record, exactly as the service sent them. Payments from a wallet are signed with them. */
  proof?: [item: string | number, sum: Amount]
  /** The service's type of payment secret, if it differs between the page's orders. */
  secretType?: Flag
  /** The surcharge in percent, if the order's record has one. */
  surcharge?: Amount
}

/** How the user wants to pay. */
export interface Choice {
  method: PayMethod
  /** The selected wallets and their balances. */
  wallets: Partial<Record<WalletName, Amount>>
  /** The prepaid card's password. */
  password?: string
  card?: ForeignCard
  /** Whether the user has left the page: then nothing more is sent. */
  hasLeft?: () => boolean
  /** The order form pays, not a pay page. */
  onForm?: true
}

export interface Refusal {
  wrongPassword?: boolean
  reason?: string
  code?: number | string
}

/** The result of a payment request: paid, to be continued in a payment app or on the bank's page, or refused. */
export type Reply = { paid: true } | { consume: Consume } | { bankPage: string } | { refused: Refusal }

/** The description of what is paid for. */
export interface Subject {
  name: string
  /** The order number to show, if it differs from the one in the page's address. */
  number?: string
  picture?: string
  /** Shows the whole picture, without cropping it or writing on it. */
  whole?: boolean
  /** The date, the place and the number, a line each. */
  facts: string[]
  /** The label of the sum, if only a part of the price is due. */
  due?: string
  /** The whole price, if it isn't the sum due. */
  total?: PriceLine
  /** The sum already paid, in the currency of the sum due. */
  paid?: Amount
  /** What is paid later, and not online. */
  later?: PriceLine[]
  /** The price shown on the order form, if it isn't the sum due. */
  ordered?: Money
  note?: string
  /** In milliseconds since 1970. */
  deadline?: number
  /** The payment is a deposit, and the rest is paid on site. */
  guarantee?: boolean
}

/** "booked" means that nothing has to be paid online. */
export type PaymentStatus = 'due' | 'paid' | 'booked' | 'cancelled'

export interface Sum {
  text: TextKey
  money: Money
  /** Says what the sum includes. */
  note?: string
}

/** How pay and success pages read an order. With methods, as these allow one table for all verticals' types. */
export interface PaidOrder<Query extends object, Order> {
  /** Rejects if the service doesn't answer. */
  load(query: Query): Promise<Answer<Order>>
  about(order: Order): Subject
  /** Read from the order's record only, as payment apps, banks and links can be wrong. */
  paymentStatus(order: Order): PaymentStatus
  /** The sum due or paid, if the record has it. */
  sum?(order: Order, paymentStatus: PaymentStatus): Sum | undefined
}

/** The payment terms: a sentence that names them, and their page. */
export interface Terms {
  sentence: TextKey
  name: TextKey
  open(): unknown
}

/** All that differs between the pay pages of the verticals. */
export interface PayPage<Query extends object, Order> extends PaidOrder<Query, Order> {
  /** Depends on the method, as some orders have another price for foreign cards. */
  bill(order: Order, method: PayMethod): Bill
  /** The first one is the default. */
  methods: PayMethod[]
  wallets: WalletName[]
  /** Shows empty wallets, too, and lets the user select an empty balance. */
  emptyWallets?: true
  /** If both wallets are selected, only the prepaid card pays. */
  cardAlone?: true
  /** Sends the payment request. */
  send(bill: Bill, choice: Choice): Promise<Reply>
  back: 'orderList' | 'pageBelow'
  /** The list in the order tab that has the order. */
  listedIn?: OrderList
  /** The order as the previous page loaded it, shown until it has loaded again. */
  cached?(query: Query): Order | undefined
  /** How many lines the description of an order usually has, to reserve the room while it loads. Default: 1. */
  lines?: number
  /** Default: the booking policy. */
  terms?: Terms
  /** The text of the pay button. */
  button?: TextKey
  /** Shows a field for the seller's number. */
  sold?: true
  /** Opens the success page. */
  showResult(order: Order): void
}
