import { notePurchase } from '@/booking/pay/purchase'
import type { CardPurchase } from '@/checkout/pages'
import { stored } from '@/phone/storage'
import { is } from '@/service/flags'
import { noAnswer, type Outcome } from '@/service/requests'
import { askCard } from '../service'
import type { CardWish } from '../pages'

/** Who recommended the card. */
const shareToken = stored<string>('shareToken', 'personal', '')

const prices = { buy: 'first_price', renewal: 'renew_price', apply: 'recharge_amount' } as const
export const priceIn = (wish: Partial<CardWish>) => wish.type && wish[prices[wish.type]]

/** Whether it says which plan or card to order. */
export const isWhole = ({ type, plan_id, card_id }: Partial<CardWish>) =>
  !!(type === 'apply' ? card_id : type && plan_id)

/** Cards and plans count apart. */
export const wishName = ({ type, plan_id, card_id }: CardWish) => `${type} ${plan_id ?? card_id}`

/** The app and the service agree on whole seconds here, written in milliseconds. */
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

/** Orders a card, and gives what its pay page is opened with, or what the service said in place of an order. */
export const orderCard = async (
  wish: CardWish,
  holder: string,
): Promise<CardPurchase | { refused: Outcome | undefined }> => {
  const made = await make(wish, holder).catch(noAnswer)
  if (!made?.order_id || is(made.answer.succeed, 0)) return { refused: made?.answer }
  const { type, first_price, renew_price, recharge_amount, plan_name } = wish
  const purchase = { order_id: String(made.order_id), type, first_price, renew_price, recharge_amount, plan_name }
  notePurchase(wishName(wish), purchase, holder)
  return purchase
}
