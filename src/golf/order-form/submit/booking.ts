import { watch } from 'vue'
import type { OrderRefusal } from '@/booking/order/ordering'
import { useOrdering } from '@/booking/order/use-ordering'
import { payFromCard, useCardQuestions } from '@/booking/pay/card-payment'
import { showPaymentRefusal } from '@/booking/pay/refusal'
import { checkoutPages } from '@/checkout/pages'
import { memberPages } from '@/member/pages'
import { openPage, redirectTo, topPage } from '@/phone/pages'
import { roundPay } from '../../order/pay'
import { playInfo } from '../../tee-times/play-info'
import { rememberContact } from '../contact'
import { entriesOf, type NewOrder } from '../new-order'
import { faultsIn } from './order-check'
import { cardCovers } from '../price/order-methods'
import type { OrderEntries } from './order-request'
import { roundForm, type RoundWish } from './round-form'

/** For a new order, the proof of payment is made from the plan and price in the form. */
const paidByCard = ({ plan, money }: RoundWish): typeof roundPay => ({
  ...roundPay,
  bill: (...due) => ({ ...roundPay.bill(...due), proof: [plan.golf_course_id, money.price] }),
})

/** Orders a round, and pays for it with the stored-value card if chosen. */
export const useBooking = (order: NewOrder, refused: () => void) => {
  let cardPassword = ''
  let check_type: OrderEntries['check_type'] = '1'
  const balance = () => order.finance?.qlm.qmx_balance ?? 0

  const wish = (): RoundWish => {
    const entries = { ...entriesOf(order), check_type, cardPassword }
    cardPassword = ''
    return { plan: order.plan, entries, money: order.money }
  }

  /** Returns false if the order is still to be paid on its pay page. */
  const pay = async (order_id: string, wish: RoundWish) => {
    if (wish.entries.method !== 'qlm') return false
    const { money, entries } = wish
    const promised = { sums: [money.online], balance: balance(), password: entries.cardPassword }
    const outcome = await payFromCard(order_id, paidByCard(wish), promised)
    if (outcome?.kind === 'paid') redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'golf' })
    // Shown on the pay page, which opens next and would clear a message on the form.
    if (outcome?.kind === 'failed') watch(topPage, () => showPaymentRefusal(outcome.refusal), { once: true })
    return outcome?.kind === 'paid'
  }

  const explain = ({ reminder, wrongPassword, reason }: OrderRefusal) => {
    if (reminder) check_type = ''
    if (wrongPassword) void card.askAgain(reason)
    return !!wrongPassword
  }

  const ordering = useOrdering(roundForm, {
    faults: () => faultsIn(order.plan, order.teeTimes, order.contact),
    isPriced: () => order.money.isPriced,
    wish,
    confirm: (): unknown => (order.method === 'qlm' ? card.ask() : ordering.send()),
    explain,
    refused,
    pay,
    price: () => ({ code: order.money.onlineCode, amount: order.money.online }),
    made: playInfo.remove,
  })
  const book = () => {
    rememberContact(order.contact)
    return ordering.book()
  }

  const card = useCardQuestions({
    covers: () => cardCovers(balance(), order.money),
    entered: digits => {
      cardPassword = digits
      void ordering.send()
    },
    topUp: () => openPage(memberPages.topUp),
    leaveOut: () => {
      order.method = 'normal'
      return book()
    },
  })
  return { card, faults: ordering.faults, book }
}
