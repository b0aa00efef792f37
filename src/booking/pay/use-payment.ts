import { computed } from 'vue'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { askModal, showFault } from '@/phone/notices'
import { openPage, usePage } from '@/phone/pages'
import { showLateSuccess } from '@/service/late-success'
import { hundredths } from '@/service/money'
import { withLoading } from '@/ui/submit'
import { appPages } from '../app-pages'
import { shownPrices } from '../shown-prices'
import { uninterrupted, useUninterrupted } from '../uninterrupted'
import { chargedFor } from './charged'
import { openPayments } from './open-payments'
import { useChoice } from './pay-choice'
import type { Bill, Choice, Refusal, Reply } from './pay-page'
import { paymentOf, payOnce, type PaymentResult } from './payer'
import { showPaymentRefusal, wantsToRetry } from './refusal'
import { surchargeOf } from './surcharges'
import { usePayable, type AnyPayPage } from './use-payable'
import { walletsFor } from './wallets'

const underProcessing = <T>(step: Promise<T>) => withLoading(step, $t('Processing'))

/** The logic of the pay page. */
export const usePayment = (page: AnyPayPage) => {
  const { isOnTop } = usePage()
  useUninterrupted()
  const payable = usePayable(page)
  const { order, finance, surcharges, paying } = payable
  const choice = useChoice(page)
  /** Undefined if nothing is due, as for a cancelled order. */
  const bill = computed(() => {
    const due = order.value ? page.bill(order.value, choice.method.value) : undefined
    return readAmount(due?.due) ? due : undefined
  })
  const wallets = computed(() => (bill.value && finance.value ? walletsFor(page, finance.value, bill.value) : []))
  /** In percent; undefined if it is unknown. */
  const surcharge = computed(() => bill.value && surchargeOf(bill.value, choice.method.value, surcharges.value))

  /** Everything that the user agrees to by tapping the button. */
  const sumShown = () => {
    const { due, currency, inYuan } = bill.value ?? {}
    return JSON.stringify([hundredths(due), currency, hundredths(inYuan), surcharge.value && Number(surcharge.value)])
  }

  /** Don't open the payment app once the page is left. */
  const send = async (due: Bill, chosen: Choice): Promise<Reply> => {
    const reply = await underProcessing(page.send(due, { ...chosen, hasLeft: () => !isOnTop() }))
    return 'consume' in reply && !isOnTop() ? { refused: {} } : reply
  }

  const refused = async (agreed: string, refusal?: Refusal) => {
    void payable.load()
    if (!refusal?.wrongPassword) return showPaymentRefusal(refusal)
    if (await wantsToRetry()) return attempt(agreed, true)
  }

  const follow = (outcome: PaymentResult) => {
    if (outcome.kind === 'paid') return payable.showResult()
    if (outcome.kind === 'unknown')
      return outcome.refusal
        ? showPaymentRefusal(outcome.refusal)
        : askModal({ content: $t('paymentUnclear'), confirmText: $t('know'), cancel: false })
    if (outcome.kind !== 'web') return
    const { address: url } = outcome
    if (outcome.page === 'bank') openPage(appPages.bankPage, { url })
    else openPage(appPages.cashierPage, { url, ...(page.listedIn && { listed_in: page.listedIn }) })
  }

  /** Loads the order again before each payment. If the sum has changed, the user has to tap again. */
  const isStillDue = async (agreed: string) => {
    const paymentStatus = await underProcessing(payable.renew()).catch(() => undefined)
    if (!isOnTop()) return false
    if (paymentStatus && paymentStatus !== 'due') return void payable.showResult()
    if (!paymentStatus) return void showPaymentRefusal({ reason: payable.refusal.value || $t('noNetwork') })
    if (agreed !== sumShown()) return void showFault($t('amountChanged'))
    return true
  }

  /** Asks for confirmation, as an earlier payment may still arrive. */
  const paysAgain = async (agreed: string) =>
    (await isStillDue(agreed)) && askModal({ content: $t('maybePaidAlready'), confirmText: $t('toPay') })

  /** `isSure` skips the confirmation when only the password has to be entered again. */
  const attempt = async (agreed: string, isSure = false): Promise<void> => {
    const due = bill.value
    if (!due || (!isSure && openPayments.has(paymentOf(due)) && !(await paysAgain(agreed)))) return
    const chosen = await choice.complete(due, wallets.value)
    if (!chosen || !(await isStillDue(agreed))) return
    payable.tried.value = true
    shownPrices.forget(due.orderId)
    const outcome = await payOnce(
      {
        send,
        paymentStatus: payable.renew,
        charged: (due, choice) => chargedFor(due, choice, surchargeOf(due, choice.method, surcharges.value)),
      },
      bill.value!,
      chosen,
    )
    if (isOnTop()) await (outcome.kind === 'failed' ? refused(agreed, outcome.refusal) : follow(outcome))
    else if (outcome.kind === 'paid') showLateSuccess('paymentMade')
  }

  const pay = async () => {
    if (paying.value) return
    paying.value = true
    await uninterrupted(attempt(sumShown())).finally(() => {
      paying.value = false
    })
  }

  return { ...payable, ...choice, bill, wallets, surcharge, pay }
}
