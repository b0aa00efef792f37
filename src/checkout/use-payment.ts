import { computed } from 'vue'
import { $t } from '@/locales'
import { tellLate } from '@/booking/order/late-news'
import { hideLoading, showLoading, showToast } from '@/phone/notices'
import { openPage, usePage } from '@/phone/pages'
import { checkoutPages } from './pages'
import { useChoice } from '@/booking/pay/pay-choice'
import type { Bill, Choice, Refusal, Reply } from '@/booking/pay/pay-page'
import { createPayer, type Outcome } from '@/booking/pay/payer'
import { tellRefusal, triesAgain } from '@/booking/pay/refusal'
import { usePayable } from './use-payable'
import { walletsFor } from '@/booking/pay/wallets'

const underProcessing = <T>(step: Promise<T>) => {
  showLoading($t('Processing'), true)
  return step.finally(hideLoading)
}

/** All that a pay page can do, without its looks. */
export const usePayment = () => {
  const { isOnTop } = usePage()
  const payable = usePayable()
  const { page, order, finance, paying } = payable
  const choice = useChoice(page)
  /** Nothing is due any more for an order that was cancelled. */
  const bill = computed(() => {
    const due = order.value ? page.bill(order.value, choice.method.value) : undefined
    return Number(due?.due) ? due : undefined
  })
  const wallets = computed(() => (bill.value && finance.value ? walletsFor(page, finance.value, bill.value) : []))

  /** Who has left the page does not want a payment app to open. */
  const send = async (due: Bill, chosen: Choice): Promise<Reply> => {
    const reply = await underProcessing(page.send(due, chosen))
    return 'consume' in reply && !isOnTop() ? { refused: {} } : reply
  }
  const payOnce = createPayer({ send, isPaid: payable.renew })

  const refused = async (refusal?: Refusal) => {
    if (!refusal?.wrongPassword) return tellRefusal(refusal)
    if (await triesAgain()) return attempt()
  }

  const follow = (outcome: Outcome, due: Bill) => {
    if (outcome.kind === 'paid') return payable.succeed(due)
    if (outcome.kind === 'failed') return refused(outcome.refusal)
    if (outcome.kind === 'unknown') return showToast($t('noNetwork'))
    if (outcome.kind !== 'web') return
    openPage(outcome.page === 'cashier' ? checkoutPages.paymentWeb : checkoutPages.cashierWeb, { url: outcome.address })
  }

  const attempt = async (): Promise<void> => {
    const due = bill.value!
    const chosen = await choice.complete(due, wallets.value)
    if (!chosen) return
    payable.tries(due)
    const outcome = await payOnce(due, chosen)
    if (outcome && isOnTop()) await follow(outcome, due)
    else if (outcome?.kind === 'paid') tellLate('paySucceed')
  }

  const pay = async () => {
    if (paying.value) return
    paying.value = true
    await attempt().finally(() => {
      paying.value = false
    })
  }

  return { ...payable, ...choice, bill, wallets, pay }
}
