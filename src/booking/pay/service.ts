import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'
import type { PaymentSecret, TradeKey } from './payment-secret'

/** The account's balance and the prepaid card. */
export type WalletName = 'BALANCE' | 'QLM'

/** Parameters for the payment app or the cashier page. The fields depend on the method. */
export interface Consume {
  appid?: string
  noncestr?: string
  package?: string
  partnerid?: string
  prepayid?: string
  timestamp?: string
  sign?: string
  pay_info?: string
  errCode?: string
  qrCode?: string
  mUrl?: string | null
  pay_url?: string | null
  error?: { err_code: string; err_code_des: string }
}

/** The service sends an empty record or list if the payment is complete. */
export const isFilled = (consume: Consume | [] | null | undefined): consume is Consume =>
  !!consume && Object.keys(consume).length > 0

interface BankPage {
  /** "P000" or "0000": the payment continues on the bank's page at `pay_url`. */
  resultCode?: string
  pay_url?: string
}

/** Whether the payment continues at the bank. Nothing is charged before its page was shown. */
export const isForBank = (data?: BankPage) => ['P000', '0000'].includes(data?.resultCode ?? '')

export interface PaymentAnswer<Data> {
  succeed: number | string
  /** 3010 for a wrong card password. */
  code?: number | string
  /** 1 for a wrong card password on golf orders. */
  pay_pwd_err?: Flag
  reason?: string
  data?: Data
}

export type AskPaymentData = BankPage & Partial<Record<'wechat_pay' | 'ali' | 'lakala', Consume | [] | null>>
export type PaymentData = BankPage & { third_party?: { consume?: Consume } }

/** Without the currency of the app's settings, as an order is charged in its own. */
interface WithoutCurrency {
  language: string
}

export interface AskPayment extends WithoutCurrency {
  /** 1 a tee time, 2 a package of golf and hotel. */
  type: 1 | 2
  order_id: string
  /** Proof of a payment from a wallet. */
  key?: string
  balance: number
  gift_card: number
  pay_pwd?: string
  /** The code of the payment method. */
  payment: number
  ext_params: { app_id: string; mode: string; open_id: string }
  is_uniapp?: 1
  secret?: PaymentSecret
}

export interface Payment extends WithoutCurrency {
  order_id: string
  due_amount: Amount
  payment: {
    wallet?: { pay_type: WalletName; pay_amount: number }[]
    third_party: {
      method: string
      mode: string
      ext_params: { openid: string; app_id: string; secret?: PaymentSecret }
      pay_channel?: number | ''
    }
  }
  /** 1 Android, 2 iOS. */
  terminal: number
  is_uniapp: 1
  /** The prepaid card's password. */
  secret?: PaymentSecret
}

export interface PayCommands {
  ASK_PAYMENT_S: { sends: AskPayment; answers: PaymentAnswer<AskPaymentData> }
  PAYMENT: { sends: Payment; answers: PaymentAnswer<PaymentData> }
  /** A one-time key. `order_type` is the type of payment secret. */
  SECRET_TRADE_KEY: { sends: { order_id: string; order_type: Flag }; answers: Answer<TradeKey> }
  /** Surcharges in percent. */
  GET_FOREIGN_CARD_CHARGE: { sends: object; answers: Answer<{ ALLINPAY: Amount; LAKALAPAY: Amount }> }
}

export const askPay = createAsk<PayCommands>({ SECRET_TRADE_KEY: { data: {} }, GET_FOREIGN_CARD_CHARGE: { data: {} } })
