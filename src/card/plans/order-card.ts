import { rememberPurchase } from '@/booking/pay/purchase'
import type { CardPurchase } from '@/checkout/pages'
import { stored } from '@/phone/storage'
import { is } from '@/service/flags'
import { noAnswer, type Outcome } from '@/service/requests'
import { askCard } from '../service'
import type { CardWish } from '../pages'

/** Identifies the member who recommended the card. */
const shareToken = stored<string>('shareToken', 'personal', '')

const prices = { buy: 'first_price', renewal: 'renew_price', apply: 'recharge_amount' } as const
export const priceIn = (wish: Partial<CardWish>) => wish.type && wish[prices[wish.type]]

/** Whether the wish names a plan or card. */
export const isComplete = ({ type, plan_id, card_id }: Partial<CardWish>) =>
  !!(type === 'apply' ? card_id : type && plan_id)

/** The type is part of the name, since plans and cards can have the same id. */
export const wishName = ({ type, plan_id, card_id }: CardWish) => `${type} ${plan_id ?? card_id}`

/** Milliseconds, rounded down to a full second as the service expects. */
const now = () => Math.trunc(Date.now() / 1000) * 1000

const make = async ({ type, plan_id = '', order_from = '', card_id = '' }: CardWish, holder: string) => {
  if (type === 'apply') {
    const answer = await askCard('ADD_ORDER', { card_id })
    return { answer, order_id: answer.data?.order_info?.order_id }
  }
  const token_share = shareToken.get()
  const share_time = token_share && now()
  const answer = await askCard('SUBMIT_ENTITLE_ORDER', {
    real_name: holder,
    plan_id,
    order_from,
    token_share,
    share_time,
  })
  return { answer, order_id: answer.data?.order_id }
}

/** Orders a card. Returns the query for its pay page, or the service's refusal. */
export const orderCard = async (
  wish: CardWish,
  holder: string,
): Promise<CardPurchase | { refused: Outcome | undefined }> => {
  const made = await make(wish, holder).catch(noAnswer)
  if (!made?.order_id || is(made.answer.succeed, 0)) return { refused: made?.answer }
  const { type, first_price, renew_price, recharge_amount, plan_name } = wish
  const purchase = { order_id: String(made.order_id), type, first_price, renew_price, recharge_amount, plan_name }
  rememberPurchase(wishName(wish), purchase, holder)
  return purchase
}
