import { clubOrderStates } from './states'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { checkoutPages } from '@/checkout/pages'
import type { PayPage } from '@/booking/pay/pay-page'
import { askPayable, loadWith, usualPay, type Asked, type ClubOrder, type Loaded } from '@/checkout/payable-orders'
import picture from '@/checkout/pictures/golf.webp'
import { unifiedPayment } from '@/booking/pay/unified-payment'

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
