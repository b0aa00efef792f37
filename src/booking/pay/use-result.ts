import { computed, onBeforeUnmount, ref, shallowRef, watch } from 'vue'
import { wait } from '@/phone/idle'
import { usePage } from '@/phone/pages'
import { hasRecord, succeeded } from '@/service/requests'
import { uninterrupted } from '../uninterrupted'
import { openPayments } from './open-payments'
import { retryDelays } from './retry-delays'
import type { PaymentStatus, Subject, Sum } from './pay-page'
import type { ResultPage, ResultQuery } from './result-page'
import { surchargeText } from './surcharges'

/** What the success page shows of the order's record. */
interface OrderDetails extends Subject {
  sum?: Sum
  after?: ReturnType<NonNullable<ResultPage['after']>>
}

/** Milliseconds between requests while a reported payment hasn't arrived after `retryDelays`. */
const longDelay = 10_000

/** Loads the order a few times until it is paid, and again whenever the page appears. */
export const useResult = ({ order, payment, sum, gain, after, done }: ResultPage, query: ResultQuery) => {
  const { order_id = '' } = query
  const paymentStatus = ref<PaymentStatus | 'checking' | 'reported' | 'unknown'>(order ? 'checking' : 'paid')
  const details = shallowRef<OrderDetails | undefined>(order ? undefined : { name: '', facts: [], sum: sum?.(query) })
  /** Why the service refuses to send the order. */
  const refusal = ref<string>()
  let latest = 0
  let record: unknown
  const paymentKey = () => (record ? payment?.(record) : undefined) ?? order_id
  const stopWaiting = watch(paymentStatus, now => {
    if (now !== 'paid' && now !== 'booked') return
    stopWaiting()
    done?.(record)
  })

  const ask = async () => {
    const answer = await order!.load({ order_id, order_sn: order_id }).catch(() => undefined)
    refusal.value = answer && !succeeded(answer) ? answer.reason : undefined
    if (!answer || !hasRecord(answer)) return 'unknown'
    const { data } = answer
    record = data
    // "booked" can also mean that the record has no state and nothing is due any more.
    const recorded = order!.paymentStatus(data)
    const found = recorded === 'booked' && openPayments.isReported(paymentKey()) ? 'paid' : recorded
    details.value = { ...order!.about(data), sum: order!.sum?.(data, found), after: after?.(data) }
    if (found === 'paid' || found === 'booked') openPayments.settle(paymentKey())
    return found
  }

  /** The payment app has reported the payment, but the order's record isn't paid yet. */
  const keepChecking = async (mine: number) => {
    paymentStatus.value = 'reported'
    while (mine === latest && paymentStatus.value === 'reported') {
      await wait(longDelay)
      if (mine !== latest) return
      const found = await ask()
      if (mine === latest && found !== 'due' && found !== 'unknown') paymentStatus.value = found
    }
  }

  const check = async (again: number[]) => {
    const mine = ++latest
    for (const delay of [...again, 0]) {
      const found = await ask()
      if (mine !== latest) return
      const isOpen = found === 'due' || found === 'unknown'
      if (!isOpen || !delay || refusal.value !== undefined) {
        if (isOpen && openPayments.isReported(paymentKey())) void keepChecking(mine)
        else paymentStatus.value = found
        return
      }
      await wait(delay)
      if (mine !== latest) return
    }
  }
  const stop = () => {
    latest++
  }
  const { onShow, onHide } = usePage()
  if (order) {
    onShow(() => uninterrupted(check(paymentStatus.value === 'checking' ? retryDelays : [])))
    onHide(stop)
    onBeforeUnmount(stop)
  }

  const checkAgain = () => {
    paymentStatus.value = 'checking'
    return uninterrupted(check(retryDelays))
  }

  /** The sum that was charged, if this phone knows it, or else the one from the order's record. */
  const shownSum = computed((): Sum | undefined => {
    // An order can be cancelled while its payment is on the way.
    const isMade =
      paymentStatus.value === 'reported' ||
      (['checking', 'cancelled'].includes(paymentStatus.value) && openPayments.isReported(paymentKey())) ||
      (paymentStatus.value === 'paid' && !gain)
    const charged = isMade ? openPayments.chargedFor(paymentKey()) : undefined
    if (charged) {
      const { code, amount, percent, surcharge } = charged
      const onTop = surcharge === undefined ? undefined : { code, amount: surcharge }
      return { text: 'amountPaid', money: { code, amount }, note: percent ? surchargeText(percent, onTop) : undefined }
    }
    return paymentStatus.value === 'reported' ? undefined : details.value?.sum
  })
  const mayArrive = computed(() => paymentStatus.value === 'due' && openPayments.has(paymentKey()))
  return { paymentStatus, details, sum: shownSum, mayArrive, refusal, checkAgain }
}
