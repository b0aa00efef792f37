import type { PayPage } from '@/booking/pay/pay-page'
import { paidHeading, toHome, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type Asked, type Loaded } from '@/booking/pay/usual-pay'
import { places } from '@/booking/places'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage, switchTab } from '@/phone/pages'
import { askClubMarket, type ClubOrder } from '../service'
import { clubOrderStates } from './states'
import picture from './wide.webp'

/** Memberships of clubs. The prepaid card does not pay for them. */
export const clubPay: PayPage<Asked, Loaded<ClubOrder>> = {
  ...usualPay(clubOrderStates),
  load: loadWith(asked => askClubMarket('M_MEMBERSHIP_ORDER_INFO', asked)),
  about: ({ card_name, issuer_name, total_amount, currency_code = 'CNY' }) => ({
    name: card_name,
    picture,
    facts: [issuer_name, phrase($t('totalOrder'), `${currency_code} ${amountText(total_amount)}`)],
  }),
  wallets: ['BALANCE'],
  send: unifiedPayment({ card: 21 }),
  showResult: ({ order_id }) => openPage(checkoutPages.clubPaid, { order_id }),
}

export const clubPaid: ResultPage = {
  ...paidHeading,
  note: 'PAY_SUCCESSFULLY_TIPS',
  order: clubPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.clubPay, { order_id }),
  ways: [{ text: 'viewOrder', open: () => switchTab(places.myOrders) }, toHome],
}
