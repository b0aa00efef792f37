import { payMethods } from '@/booking/pay/pay-methods'
import type { Bill, Choice, PayPage, Reply } from '@/booking/pay/pay-page'
import { arrivalsOf, purchasePay, type Purchase } from '@/booking/pay/purchase'
import { toHome, type ResultPage } from '@/booking/pay/result-page'
import { isFilled, type PaymentAnswer } from '@/booking/pay/service'
import { foreignCardIn, sealed } from '@/booking/pay/trade-key'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { sumOf } from '@/booking/pay/usual-pay'
import { checkoutPages, type CardPurchase } from '@/checkout/pages'
import { homePages } from '@/home/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { $apiurl } from '@/service/endpoints'
import type { MemberFinance } from '@/service/finance'
import { is } from '@/service/flags'
import { openId } from '@/service/open-id'
import { $mode } from '@/service/policies'
import { requireServiceAnswer, succeeded, type AnswerTo } from '@/service/requests'
import { refreshUserInfo, userInfo } from '@/service/session'
import { settings } from '@/service/settings'
import { cardPages } from '../pages'
import { priceIn } from '../plans/order-card'
import picture from '../pictures/card-value.svg'
import { askCard, logPageSize, type CardCommands } from '../service'

/** The plan and its expiry date, or the card's balance. */
const held = ({ qlm, qlm_entitlement_card: plan }: MemberFinance, { type }: CardPurchase) => {
  if (type === 'apply') return String(qlm.qmx_balance ?? 0)
  return is(plan.card_status, 1) ? `${plan.plan_id} ${plan.expire_date}` : ''
}

/** The type of the secret that a bank card payment needs. */
const secretType = 22

/** Foreign cards come without `payment_params`: the service charges them itself. */
const replyOf = ({ succeed, reason, code, data }: PaymentAnswer<AnswerData>): Reply => {
  if (isFilled(data?.payment_params)) return { consume: data.payment_params }
  return succeeded({ succeed }) ? { paid: true } : { refused: { reason, code } }
}
type AnswerData = NonNullable<AnswerTo<CardCommands, 'ValidGiftCardPayment'>['data']>

/** Stored-value cards have a payment command of their own. */
const payValueCard = async ({ orderId: order_id }: Bill, choice: Choice): Promise<Reply> => {
  const made = await sealed(foreignCardIn(choice), choice, order_id, secretType)
  if ('refused' in made) return made
  const answer = await askCard('ValidGiftCardPayment', {
    order_id,
    payment_way: choice.method.code,
    is_web: 0,
    ext_params: { app_id: settings.wechatAppId, mode: $mode, open_id: openId.get(), secret: made.secret },
    is_uniapp: 1,
  })
  // This command need not send a status with its `payment_params`.
  return replyOf(answer.data?.payment_params ? answer : requireServiceAnswer(answer))
}
const payPlan = unifiedPayment({ card: secretType, purchase: true })

/** Whether a plan is paid shows in its order, for a card in the card's log. */
const loadDetails = async ({ order_id, type, plan_name, recharge_amount }: CardPurchase) => {
  if (type === 'apply') {
    const { succeed, data } = await askCard('USER_QLM_LOG', { page: 1, page_size: logPageSize })
    return { name: plan_name, arrivals: is(succeed, 0) ? undefined : arrivalsOf(recharge_amount, data?.log_list ?? []) }
  }
  const { data } = await askCard('ORDER_INFO', { order_id })
  const due = data?.payment?.due_amount
  return { name: data?.plan_name, paid: !!String(due ?? '') && readAmount(due) === 0 }
}

const purchase = purchasePay<CardPurchase>(
  {
    due: priceIn,
    held,
    adds: ({ type, recharge_amount }) => (type === 'apply' ? { to: 'card', sum: recharge_amount } : { to: 'plan' }),
    details: loadDetails,
  },
  // Only the bills of plans have a `secretType`.
  (bill, choice) => (bill.secretType ? payPlan(bill, choice) : payValueCard(bill, choice)),
)

export const cardPay: PayPage<CardPurchase, Purchase<CardPurchase>> = {
  ...purchase,
  load: async query => {
    const answer = await purchase.load(query)
    // Shows the new card everywhere in the app.
    if (answer.data.paid) await refreshUserInfo()
    return answer
  },
  about: ({ query, name }) => ({ name: name || query.plan_name || $t('EquityCard'), picture, facts: [] }),
  bill: bought => ({
    ...purchase.bill(bought),
    secretType: bought.query.type === 'apply' ? undefined : secretType,
    surcharge: 0,
  }),
  sum: ({ query }, paymentStatus) => {
    const price = priceIn(query) ?? ''
    return sumOf(paymentStatus, 'CNY', { due: price, paid: price })
  },
  methods: payMethods(6, 3, 13),
  sold: true,
  button: 'submit',
  terms: {
    sentence: 'clickAgree',
    name: 'lumeroRegulations',
    open: () => openPage(homePages.plainWeb, { url: `${$apiurl.WAP_HOST}qlm_introduce.php?act=qlm_agreement` }),
  },
  showResult: ({ query: { order_id } }) => openPage(checkoutPages.cardPaid, { order_id }),
}

const setPin = {
  text: 'setQlmPayPassword',
  open: () =>
    openPage(cardPages.payPassword, { inputQlmPwdStatus: 'true', title: ` ${$t('setQlmPayPassword')}`, newback: '1' }),
} as const
const toCard = { text: 'viewQlmInfo', open: () => openPage(cardPages.holderHomeOlder) } as const

export const cardPaid: ResultPage = {
  heading: 'OpenedSuccessfully',
  order: cardPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.cardPay, { order_id }),
  actions: [toCard],
  after: () => {
    const pin = (userInfo.get() || undefined)?.qlm_pwd
    return { actions: [...(is(pin, 0) ? [setPin] : is(pin, 1) ? [toHome] : []), toCard] }
  },
}
