import { clubOrderStates } from '@/club-market/order-states'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { checkoutPages } from './pages'
import type { PayPage } from './pay-page'
import { askPayable, loadWith, usualPay, type Asked, type ClubOrder, type Loaded } from './payable-orders'
import picture from './pictures/golf.webp'
import { unifiedPayment } from './unified-payment'

/** Memberships of clubs. The prepaid card does not pay for them. */
export const clubPay: PayPage<Asked, Loaded<ClubOrder>> = {
  ...usualPay(clubOrderStates),
  load: loadWith(asked => askPayable('M_MEMBERSHIP_ORDER_INFO', asked)),
  about: ({ card_name, issuer_name, total_amount, currency_code = 'CNY' }) => ({
    name: card_name,
    picture,
    facts: [issuer_name, phrase($t('totalOrder'), `${currency_code} ${amountText(total_amount)}`)],
  }),
  wallets: ['BALANCE'],
  send: unifiedPayment({ card: 21 }),
  succeed: ({ order_id }, { due, currency }) => {
    openPage(checkoutPages.clubPaid, { order_id, total_amount: due, currency })
  },
}
