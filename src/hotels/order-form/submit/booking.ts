import { followOrder, useOrdering } from '@/booking/order/use-ordering'
import { payFromCard, useCardQuestions } from '@/booking/pay/card-payment'
import { openPayments } from '@/booking/pay/open-payments'
import { showPaymentRefusal } from '@/booking/pay/refusal'
import { uninterrupted } from '@/booking/uninterrupted'
import { $t } from '@/locales'
import { memberPages } from '@/member/pages'
import { openPage, usePage } from '@/phone/pages'
import { showLateSuccess } from '@/service/late-success'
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

/** The card pays whole yuan, so fractions don't count. */
const covers = (balance: number | string, { money }: StayWish) =>
  dropFraction(hundredths(balance)) >= dropFraction(hundredths(money.due))

/** Pays a new order from the prepaid card: asks for the PIN, pays, and opens the page with the result. */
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

  /** If the payment didn't happen here or its outcome is unknown, the order's record decides which page follows. */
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
    /** A top-up goes to the balance, which only the pay page accepts, so that page opens underneath. */
    topUp: () => {
      openPayPage()
      openPage(memberPages.topUp)
    },
    leaveOut: openPayPage,
  })

  /** False if the card has nothing to pay, or an earlier payment may still go through. */
  const start = (id: string, wish: StayWish) => {
    if (!wish.byCard || !wish.money.regular || openPayments.has(id)) return false
    waiting = { id, wish }
    card.ask()
    return true
  }
  return { card, start }
}

/** Orders a stay, and pays it from the prepaid card if chosen. */
export const useStayBooking = (order: NewStay, refused: () => void) => {
  const { card, start } = useCard(() => order.finance?.qlm.qmx_balance ?? order.cardBalance ?? 0)
  const { faults, book } = useOrdering(stayForm, {
    faults: () => faultsIn(order.guests, order.contact),
    isPriced: () => hundredths(order.price.plan_info.package_total_price) > 0,
    wish: () => ({ request: stayRequest(order), byCard: order.payWith === 'qlm', money: order.money }),
    remember: () => rememberContact(order.contact),
    refused,
    pay: async (id, wish) => start(id, wish),
    price: () => ({ code: 'CNY', amount: order.money.due }),
  })
  return { card, faults, book }
}
