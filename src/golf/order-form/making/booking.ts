/*
 * Leads an order from the button to payment. Booking remembers the contact, lets members through
 * and checks the entries; then it either asks for the card password or submits at once. The
 * ordering helper calls back here with refusals and for the payment. The password and the check
 * type are kept between these steps, outside the form.
 */
import type { OrderRefusal } from '@/booking/order/ordering'
import { useOrdering } from '@/booking/order/use-ordering'
import { payFromCard, useCardQuestions } from '@/booking/pay/card-payment'
import { tellRefusal } from '@/booking/pay/refusal'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { memberPages } from '@/member/pages'
import { askModal } from '@/phone/notices'
import { openPage, redirectTo } from '@/phone/pages'
import { isSessionOver } from '@/service/session'
import { asMember } from '../../member-gate'
import { roundPay } from '../../order/pay'
import { playInfo } from '../../tee-times/play-info'
import { rememberContact } from '../contact'
import { entriesOf, type NewOrder } from '../new-order'
import { faultIn, type OrderFault } from './order-check'
import { cardCovers } from '../price/order-methods'
import type { OrderEntries } from './order-request'
import { roundForm, type RoundWish } from './round-form'

interface Reports {
  /** Something is missing. */
  fault: (fault: OrderFault) => void
  /** The service sees the order in another way than the form does. */
  refused: () => void
}

/** A new order proves the payment by the plan and the price that the form knows. */
const paidByCard = ({ plan, money }: RoundWish): typeof roundPay => ({
  ...roundPay,
  bill: (...due) => ({ ...roundPay.bill(...due), proof: [plan.golf_course_id, money.price] }),
})

/** From the tap on the button to the page that says what became of it. */
export const useBooking = (order: NewOrder, { fault, refused }: Reports) => {
  let cardPassword = ''
  // Stays '1' until the service answers with a reminder; the next submit then sends an empty text.
  let check_type: OrderEntries['check_type'] = '1'
  const balance = () => order.finance?.qlm.qmx_balance ?? 0

  const explain = async (refusal: OrderRefusal) => {
    // A reminder is not reported to the form as a refusal, since the same order may simply be sent
    // again.
    if (refusal.reminder) check_type = ''
    else refused()
    if (refusal.wrongPassword) await card.askAgain(refusal.reason)
    else if (isSessionOver(refusal.reason)) tellRefusal(refusal)
    else await askModal({ title: $t('warnTips'), content: refusal.reason || $t('systemError'), cancel: false })
  }

  /** Where the card does not pay, the order waits on its pay page. */
  const pay = async (order_id: string, wish: RoundWish) => {
    if (wish.entries.method !== 'qlm') return false
    const { money, entries } = wish
    // The sum is the online amount that the form calculated, handed over with the balance and the
    // password as typed for this order.
    const promised = { sums: [money.online], balance: balance(), password: entries.cardPassword }
    const outcome = await payFromCard(order_id, paidByCard(wish), promised)
    if (outcome?.kind === 'paid') redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'golf' })
    if (outcome?.kind === 'failed') tellRefusal(outcome.refusal)
    // No outcome at all also counts as not paid, but tells the member nothing here.
    return outcome?.kind === 'paid'
  }

  const send = useOrdering(roundForm, { refused: explain, pay, made: playInfo.remove })
  const submit = () => {
    const entries = { ...entriesOf(order), check_type, cardPassword }
    // Emptied once it is copied into the entries, so that a later submit can't send an old
    // password.
    cardPassword = ''
    return send({ plan: order.plan, entries, money: order.money })
  }

  const start = () => {
    const found = faultIn(order.plan, order.teeTimes, order.contact)
    if (found) return fault(found)
    // Nothing is sent yet: the submit follows when the password has been entered.
    if (order.method === 'qlm') card.ask()
    else void submit()
  }
  const book = () => {
    rememberContact(order.contact)
    return asMember(start)
  }

  // Declared after the functions that use it, which works because they run only after this setup
  // is done.
  const card = useCardQuestions({
    covers: () => cardCovers(balance(), order.money),
    entered: digits => {
      cardPassword = digits
      void submit()
    },
    topUp: () => openPage(memberPages.topUp),
    // Goes through the whole booking again, checks included, now with the other method.
    leaveOut: () => {
      order.method = 'normal'
      return book()
    },
  })
  return { card, book }
}
