import type { Id } from '@/service/id'
import type { Consume, PaymentAnswer } from '@/booking/pay/service'
import type { PaymentSecret } from '@/booking/pay/payment-secret'
import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer, type Outcome } from '@/service/requests'

/** A year of member prices. */
export interface Plan {
  plan_id: Id
  plan_name: string
  plan_intro: string
  plan_rule: string
  first_price: Amount
  renew_price: Amount
  /** In years, despite the name. */
  valid_period_months: Amount
  classify: { pic: string }
}

/** A stored-value card. */
export interface CardOnSale {
  card_id: Id
  title: string
  intro: string
  rule: string
  recharge_amount: Amount
  /** In years. */
  validity: Amount
  pic: string
}

interface CardInfo {
  title: string
  intro: string
  rule: string
  balance: Amount
  valid_time_str: string
  total_saving: Amount
}

export interface CardMovement {
  log_title: string
  order_sn?: string
  add_time: string
  /** 1 and 4: spent. 2 and 3: received. */
  class_type: Flag
  symbol?: string
  currency?: string
  /** The amount spent, with its sign. */
  money_number?: Amount
  /** The amount received. */
  money?: Amount
  saving_amount?: Amount
  /** The balance afterwards. */
  last_money?: Amount
}

interface Saving {
  product_name: string
  order_sn?: string
  create_at: string
  discount_amount: Amount
}

interface CardPayment {
  order_id: string
  payment_way: number
  is_web: 0
  ext_params: { app_id: string; mode: string; open_id: string; secret?: PaymentSecret }
  is_uniapp: 1
}

export interface CardCommands {
  PLAN_LIST: { sends: { plan_belong: '0' }; answers: Answer<Plan[]> }
  GET_VALID_GIFT_CARD_LIST: { sends: { language_type: string }; answers: Answer<{ card_list: CardOnSale[] }> }
  SUBMIT_ENTITLE_ORDER: {
    sends: { real_name: string; plan_id: string; order_from: string; token_share: string; share_time: number | '' }
    answers: Answer<{ order_id?: string }>
  }
  ADD_ORDER: { sends: { card_id: string }; answers: Answer<{ order_info: { order_id?: string } }> }
  /** The amount due for a plan: 0 once it is paid. */
  ORDER_INFO: {
    sends: { order_id: string }
    answers: Answer<{ plan_name: string; payment?: { due_amount?: Amount } }>
  }
  ValidGiftCardPayment: {
    sends: CardPayment
    answers: PaymentAnswer<{ payment_params?: Consume }>
  }
  GET_USER_GIFT_CARD_INFO: { sends: object; answers: Answer<{ card_info?: CardInfo }> }
  /** Refused only if `succeed` is 0. */
  USER_QLM_LOG: { sends: { page: number; page_size: number }; answers: Answer<{ log_list: CardMovement[] }> }
  DISCOUNT_DETAIL_LIST: { sends: object; answers: Answer<{ discount_total_amount: Amount; rows: Saving[] }> }
  /** Sends a code to the account's phone. `account` is the dialling code followed by the number. */
  GET_PHONE_CODE: { sends: { type: '2'; account: string }; answers: Outcome }
  VERIFY_CODE: { sends: { code: string; account: string }; answers: Outcome }
  /** The new PIN, typed twice. */
  SET_GC_PWD: { sends: { gc_pwd: string; gc_pwd_c: string }; answers: Outcome }
}

/** Rows per page of the card's log. */
export const logPageSize = 10

export const askCard = createAsk<CardCommands>({
  PLAN_LIST: { data: [{ classify: {} }] },
  GET_VALID_GIFT_CARD_LIST: { data: { card_list: [{}] } },
  SUBMIT_ENTITLE_ORDER: { data: {} },
  ADD_ORDER: { data: { order_info: {} } },
  ORDER_INFO: { data: {} },
  GET_USER_GIFT_CARD_INFO: { data: {} },
  USER_QLM_LOG: { data: { log_list: [{}] } },
  DISCOUNT_DETAIL_LIST: { data: { rows: [{}] } },
})

export const changeCard = createChange<CardCommands>({ SET_GC_PWD: 'sets' })
