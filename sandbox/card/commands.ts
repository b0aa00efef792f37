/*
 * Answers the requests about cards and plans, with the PIN commands merged in from `pin`. Ordering
 * a plan or card returns an order id, with which the app then asks for the due amount and pays.
 * Other commands report the card's balance, its movements and the savings. Sums stay in hundredths
 * inside the helpers and become yuan when an answer is built.
 */
import type { CardCommands } from '@/card/service'
import { hundredths } from '@/service/money'
import { dayText } from '@/service/days'
import { charge } from '../booking/charge'
import { orderOf, ordersOf } from '../booking/lifecycle'
import { dueOnline, type Order } from '../booking/order'
import { refusalFor } from '../booking/payment'
import { reasons } from '../booking/words'
import { forMembers, refuse, type Answers } from '../commands'
import { labelOf, momentOf, moneyMoved, nameOf, type Movement } from '../member/movements'
import type { Member } from '../members'
import { pageOf } from '../paging'
import { sayIn, type Say } from '../words'
import { orderPlan, orderValueCard } from './bought'
import { pin } from './pin'
import { cardIntro, cards, cardsIn, plans, plansIn, rules } from './products'

const paidByCard = ({ paid }: Order) => paid.some(({ from }) => from === 'card')
/**
 * An order without a payment has saved nothing yet, and one whose answers have no `saved` counts
 * as 0. The result is in hundredths.
 */
const savedBy = (order: Order) => (order.paidAt || order.paid.length ? (order.answers.saved?.(order) ?? 0) : 0)
const inYuan = (sum: number) => (sum / 100).toFixed(2)
const sumOf = (orders: Order[]) => inYuan(orders.reduce((sum, order) => sum + savedBy(order), 0))

/**
 * Orders paid by card are left out here and counted in the card's `total_saving` instead, so no
 * order adds to both sums.
 */
const savingsOf = (member: Member) => ordersOf(member).filter(order => !paidByCard(order) && savedBy(order))

const classes: Record<Movement['kind'], string> = { spent: '1', returned: '3', received: '2' }

/**
 * `money_number` keeps the sign and `money` drops it: a sum of -12345 gives -123.45 and 123.45.
 * Savings appear just for spending, and as a number rather than a text.
 */
const rowOf = (moved: Movement, say: Say) => ({
  log_title: moved.kind === 'spent' ? nameOf(moved.order, say) : labelOf(moved, say),
  order_sn: moved.order.sn,
  add_time: momentOf(moved.at),
  class_type: classes[moved.kind],
  symbol: '',
  currency: '',
  money_number: inYuan(moved.sum),
  money: inYuan(Math.abs(moved.sum)),
  saving_amount: moved.kind === 'spent' ? savedBy(moved.order) / 100 : 0,
  last_money: inYuan(moved.left),
})

const methods: Record<string, 'WECHAT' | 'ALIPAY' | 'ALLINPAY'> = { 6: 'WECHAT', 3: 'ALIPAY', 13: 'ALLINPAY' }

export const card: Answers<CardCommands> = {
  ...pin,
  PLAN_LIST: (_, { language }) => ({ succeed: 1, data: plansIn(sayIn(language)) }),
  GET_VALID_GIFT_CARD_LIST: (_, { language }) => ({ succeed: 1, data: { card_list: cardsIn(sayIn(language)) } }),
  SUBMIT_ENTITLE_ORDER: forMembers(({ real_name, plan_id }, member, { language }) => {
    // `plan_id` arrives as text, so the id is converted before the strict comparison.
    const plan = plans.find(({ id }) => String(id) === plan_id)
    // If the plan is unknown and the name blank, the plan is the reason given.
    if (!plan || !real_name.trim()) return refuse(sayIn(language)(plan ? reasons.contact : reasons.noPlan))
    return { succeed: 1, data: { order_id: orderPlan(member, plan, real_name.trim()).id } }
  }),
  ADD_ORDER: forMembers(({ card_id }, member, { language }) => {
    const sold = cards.find(({ id }) => String(id) === card_id)
    if (!sold) return refuse(sayIn(language)(reasons.noPlan))
    return { succeed: 1, data: { order_info: { order_id: orderValueCard(member, sold).id } } }
  }),
  ORDER_INFO: forMembers(({ order_id }, member, { language }) => {
    const order = orderOf(member, order_id)
    const say = sayIn(language)
    if (!order) return refuse(say(reasons.noOrder))
    // While something is due, a renewal shows its own price: with 1000 due and a renewal price of
    // 800, the answer is 800. Once nothing is due, it is 0.
    const due_amount = order.brings?.renewal && dueOnline(order) ? order.brings.renewal : dueOnline(order)
    return { succeed: 1, data: { plan_name: nameOf(order, say), payment: { due_amount } } }
  }),
  ValidGiftCardPayment: forMembers(({ order_id, payment_way, ext_params }, member, { language }) => {
    const say = sayIn(language)
    const order = orderOf(member, order_id)
    // Orders of another kind, such as a car ride, are refused just like an unknown id.
    if (order?.vertical !== 'account') return refuse(say(reasons.noOrder))
    // A `payment_way` that isn't in the table is treated as WECHAT.
    const method = methods[payment_way] ?? 'WECHAT'
    const foreignCard = ext_params.secret
    // Balance and card are passed as 0, so neither contributes to buying a plan or card.
    const charged = charge({ order, balance: 0, card: 0, password: '', method, foreignCard, withoutBankPage: true })
    // `data` follows the spread, so a refusal carries an empty object whatever `refusalFor`
    // returns.
    if ('refused' in charged) return { succeed: 0, ...refusalFor(charged.refused, say), data: {} }
    return { succeed: 1, data: 'consume' in charged ? { payment_params: charged.consume } : {} }
  }),

  GET_USER_GIFT_CARD_INFO: forMembers((_, member, { language }) => {
    const { qmx_status, qmx_balance, qlm_card_type_name, qlm_end_valid_time } = member.finance.qlm
    // Having no active card is a normal state: the answer succeeds with empty data instead of a
    // refusal.
    if (qmx_status !== '1') return { succeed: 1, data: {} }
    const say = sayIn(language)
    const card_info = {
      title: qlm_card_type_name,
      intro: say(cardIntro),
      rule: say(rules.card),
      balance: inYuan(hundredths(qmx_balance)),
      valid_time_str: dayText(new Date(qlm_end_valid_time * 1000)),
      total_saving: sumOf(ordersOf(member).filter(paidByCard)),
    }
    return { succeed: 1, data: { card_info } }
  }),
  USER_QLM_LOG: forMembers(({ page, page_size }, member, { language }) => ({
    succeed: 1,
    data: { log_list: pageOf(moneyMoved(member, 'card'), page, page_size).map(moved => rowOf(moved, sayIn(language))) },
  })),
  DISCOUNT_DETAIL_LIST: forMembers((_, member, { language }) => {
    // The rows and the total come from the same list, so the total covers exactly the orders
    // shown.
    const orders = savingsOf(member)
    const rows = orders.map(order => ({
      product_name: nameOf(order, sayIn(language)),
      order_sn: order.sn,
      create_at: momentOf(order.made),
      discount_amount: inYuan(savedBy(order)),
    }))
    return { succeed: 1, data: { discount_total_amount: sumOf(orders), rows } }
  }),
}
