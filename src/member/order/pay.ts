import { shopMethods } from '@/booking/pay/pay-methods'
import type { PayPage } from '@/booking/pay/pay-page'
import { arrivalsOf, purchasePay, type Purchase } from '@/booking/pay/purchase'
import { toHome, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { sumOf } from '@/booking/pay/usual-pay'
import { checkoutPages, type TopUpPurchase } from '@/checkout/pages'
import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { readJson } from '@/service/read-json'
import { succeeded } from '@/service/requests'
import { memberPages } from '../pages'
import picture from '@/ui/pictures/sea.svg'
import { askWallet, type TopUpPlan } from '../wallet/service'

/** The chosen plan, from the pay page's query. */
const planIn = ({ chooseItem }: TopUpPurchase) => readJson<TopUpPlan>(chooseItem)

const creditedAmount = (query: TopUpPurchase) => {
  const { arrive_amounts } = planIn(query)
  return readAmount(arrive_amounts) ? arrive_amounts : query.due_amount
}

/** Pays a top-up of the wallet. */
export const topUpPay: PayPage<TopUpPurchase, Purchase<TopUpPurchase>> = {
  ...purchasePay<TopUpPurchase>(
    {
      due: ({ due_amount }) => due_amount,
      held: ({ user_money }) => String(user_money ?? 0),
      adds: query => ({ to: 'balance', sum: creditedAmount(query) }),
      details: async query => {
        const log = await askWallet('BALCNE_LOG', { type: '2', last_id: '0' })
        return succeeded(log) ? { arrivals: arrivalsOf(creditedAmount(query), log.data) } : undefined
      },
    },
    unifiedPayment({ card: 22, purchase: true }),
  ),
  about: ({ query }) => {
    return {
      name: phrase($t('rechargeAmount'), `CNY ${amountText(creditedAmount(query))}`),
      picture,
      facts: (planIn(query).coupon ?? []).map(({ title_str }) => title_str),
    }
  },
  sum: ({ query }, paymentStatus) =>
    paymentStatus === 'paid'
      ? { text: 'balanceToTheAccount', money: { code: 'CNY', amount: creditedAmount(query) ?? '' } }
      : sumOf(paymentStatus, 'CNY', { due: query.due_amount ?? '' }),
  methods: shopMethods(6, 3, 1),
  showResult: ({ query: { order_id } }) => openPage(checkoutPages.topUpPaid, { order_id }),
}

export const topUpPaid: ResultPage = {
  heading: 'rechargedSucceed',
  gain: true,
  order: topUpPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.topUpPay, { order_id }),
  after: order => {
    const { coupon } = planIn((order as Purchase<TopUpPurchase>).query)
    return coupon?.length ? { note: 'succeedRechargeTips' } : {}
  },
  actions: [{ text: 'checkTheBalance', open: () => openPage(memberPages.wallet) }, toHome],
}
