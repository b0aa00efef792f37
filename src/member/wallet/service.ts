/*
 * Defines what each wallet command sends and answers, and builds two callers from that one type:
 * `askWallet` for requests and `changeWallet` for redeeming a gift card.
 */
import { createChange } from '@/service/change'
import { askMemberFinance, type Coupon } from '@/service/finance'
import type { Flag } from '@/service/flags'
import type { Id } from '@/service/id'
import { raises } from '@/service/lost-changes'
import type { Amount } from '@/service/money'
import { createAsk, dataOf, type Answer, type Outcome } from '@/service/requests'

export interface BalanceMovement {
  /** 1 and 4: spent. 2 and 3: received. */
  class_type: Flag
  class_type_str: string
  add_time_fmt: string
  symbol?: string
  currency?: string
  money: Amount
}

export interface TopUpPlan {
  balance_recharge_id: Id
  arrive_amounts: Amount
  /** The top-up guidelines, as markup. */
  remarks: string
  /** The coupons that come with the top-up. */
  coupon?: Pick<Coupon, 'title_str'>[]
}

export interface WalletCommands {
  /**
   * The literal types admit only this one request, so asking for rows after another `last_id`
   * needs a change here.
   */
  BALCNE_LOG: { sends: { type: '2'; last_id: '0' }; answers: Outcome & { data: BalanceMovement[] } }
  RECHARGE_LIST: { sends: object; answers: Answer<TopUpPlan[]> }
  RECHARGE_ORDER_SUBMIT: {
    sends: { balance_recharge_id: Id; order_from: '2' }
    /**
     * Both fields are optional, so callers must cope with a successful answer that lacks them.
     */
    answers: Answer<{ order_id?: string; money?: Amount }>
  }
  /** Adds the money of a gift card to the wallet. */
  CONVERION_BALANCE_RECHARGE_CARD: { sends: { card_secret: string }; answers: Outcome }
}

export const askWallet = createAsk<WalletCommands>({
  BALCNE_LOG: { data: [{}] },
  RECHARGE_LIST: { data: [{ 'coupon?': [{}] }] },
  RECHARGE_ORDER_SUBMIT: { data: {} },
})

/**
 * `raises` gets a function instead of a number, so the balance is requested when the function is
 * called and not at import.
 */
export const changeWallet = createChange<WalletCommands>({
  CONVERION_BALANCE_RECHARGE_CARD: {
    ...raises(async () => dataOf(await askMemberFinance('0')).user_money),
    secret: true,
  },
})
