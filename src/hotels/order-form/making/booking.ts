import { followOrder, useOrdering } from '@/booking/order/use-ordering'
import { showLateSuccess } from '@/booking/order/late-success'
import { payFromCard, useCardQuestions } from '@/booking/pay/card-payment'
import { openPayments } from '@/booking/pay/open-payments'
import { showPaymentRefusal } from '@/booking/pay/refusal'
import { uninterrupted } from '@/booking/uninterrupted'
import { $t } from '@/locales'
import { memberPages } from '@/member/pages'
import { openPage, usePage } from '@/phone/pages'
import { hundredths, dropFraction } from '@/service/money'
import { useSubmit } from '@/ui/submit'
import { stayPay } from '../../order/pay'
import { payHotelByCard } from '../../order/payment'
import { rememberContact } from '../contact'
import type { NewStay } from '../new-stay'
import { faultsIn } from './stay-check'
import { stayForm, type StayWish } from './stay-form'
import { stayRequest } from './stay-request'

const paidByCard = { ...stayPay, send: payHotelByCard }

/** The card pays whole units: what is left of one does not keep it from paying. */
const covers = (balance: number | string, { money }: StayWish) =>
  dropFraction(hundredths(balance)) >= dropFraction(hundredths(money.due))

/** An order that was made, from the question for the card's PIN to the page that says what became of it. */
const useCard = (balance: () => number | string) => {
  const { isOnTop } = usePage()
  let waiting: { id: string; wish: StayWish } | undefined

  const send = useSubmit(
    (id: string, { money }: StayWish, password: string) =>
      uninterrupted(
        payFromCard(id, paidByCard, { sums: [money.due, money.regular], balance: balance(), password }).then(
          outcome => outcome ?? 'elsewhere',
        ),
      ),
    $t('Processing'),
  )

  /** What is not paid here, and may yet be under way, goes on by what the order's record says. */
  const pay = async (password: string) => {
    const { id, wish } = waiting!
    const outcome = await send(id, wish, password)
    if (!outcome) return
    const { kind } = outcome === 'elsewhere' ? { kind: outcome } : outcome
    if (!isOnTop()) return void (kind === 'paid' && showLateSuccess('paySucceed'))
    if (kind === 'paid') return stayForm.next.paid(id)
    if (outcome === 'elsewhere' || outcome.kind !== 'failed') return followOrder(stayForm, { id })
    if (outcome.refusal?.wrongPassword) return card.askAgain($t('WrongPaymentPass'))
    showPaymentRefusal(outcome.refusal)
  }

  const openPayPage = () => stayForm.next.due(waiting!.id)
  const card = useCardQuestions({
    covers: () => covers(balance(), waiting!.wish),
    entered: pay,
    /** That fills the balance, with which only the pay page pays: it waits below. */
    topUp: () => {
      openPayPage()
      openPage(memberPages.topUp)
    },
    leaveOut: openPayPage,
  })

  /** False where there is nothing for the card to pay, or an earlier payment may still arrive. */
  const start = (id: string, wish: StayWish) => {
    if (!wish.byCard || !wish.money.regular || openPayments.has(id)) return false
    waiting = { id, wish }
    card.ask()
    return true
  }
  return { card, start }
}

/** Orders a stay, and pays it from the prepaid card where that was chosen. */
export const useStayBooking = (order: NewStay, refused: () => void) => {
  const { card, start } = useCard(() => order.finance?.qlm.qmx_balance ?? order.cardBalance ?? 0)
  const { faults, book } = useOrdering(stayForm, {
    faults: () => faultsIn(order.guests, order.contact),
    isPriced: () => hundredths(order.price.plan_info.package_total_price) > 0,
    wish: () => ({ request: stayRequest(order), byCard: order.way === 'qlm', money: order.money }),
    remember: () => rememberContact(order.contact),
    refused,
    pay: async (id, wish) => start(id, wish),
    price: () => ({ code: 'CNY', amount: order.money.due }),
  })
  return { card, faults, book }
}
