import { computed, onBeforeUnmount, ref, shallowRef, watch } from 'vue'
import { usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { uninterrupted } from '../uninterrupted'
import { openPayments } from './open-payments'
import { wait, retryDelays } from './retry-delays'
import type { PaymentStatus, Subject, Sum } from './pay-page'
import type { ResultPage, ResultQuery } from './result-page'
import { surchargeText } from './surcharges'

/** What the order's record says once somebody has paid. */
interface Told extends Subject {
  sum?: Sum
  after?: ReturnType<NonNullable<ResultPage['after']>>
}

/** Then it is looked up at this pace, where an app has reported the payment. In milliseconds. */
const lastingPause = 10_000

/** Asks a few times whether an order is paid: nobody else knows. Whoever comes back to the page sees how it stands then. */
export const useResult = ({ order, payment, sum, gain, after, done }: ResultPage, query: ResultQuery) => {
  const { order_id = '' } = query
  const paymentStatus = ref<PaymentStatus | 'checking' | 'reported' | 'unknown'>(order ? 'checking' : 'paid')
  const told = shallowRef<Told | undefined>(order ? undefined : { name: '', facts: [], sum: sum?.(query) })
  /** Why the service does not say how it stands. */
  const refusal = ref<string>()
  let latest = 0
  let record: unknown
  const remembered = () => (record ? payment?.(record) : undefined) ?? order_id
  const stopWaiting = watch(paymentStatus, now => {
    if (now !== 'paid' && now !== 'booked') return
    stopWaiting()
    done?.(record)
  })

  const ask = async () => {
    const answer = await order!.load({ order_id, order_sn: order_id }).catch(() => undefined)
    refusal.value = answer && !succeeded(answer) ? answer.reason : undefined
    if (!answer || !succeeded(answer)) return 'unknown'
    const { data } = answer
    record = data
    // A record without a state tells only that nothing is due any more.
    const stands = order!.paymentStatus(data)
    const found = stands === 'booked' && openPayments.isReported(remembered()) ? 'paid' : stands
    told.value = { ...order!.about(data), sum: order!.sum?.(data, found), after: after?.(data) }
    if (found === 'paid' || found === 'booked') openPayments.settle(remembered())
    return found
  }

  /** What an app has reported is on its way, though the order's record does not say so yet. */
  const lookOn = async (mine: number) => {
    paymentStatus.value = 'reported'
    while (mine === latest && paymentStatus.value === 'reported') {
      await wait(lastingPause)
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
        if (isOpen && openPayments.isReported(remembered())) void lookOn(mine)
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

  /** The record of an order tells what it costs, and not always what was charged for it now. */
  const shownSum = computed((): Sum | undefined => {
    // An order can be cancelled while its money is on the way.
    const isMade =
      paymentStatus.value === 'reported' ||
      (paymentStatus.value === 'cancelled' && openPayments.isReported(remembered())) ||
      (paymentStatus.value === 'paid' && !gain)
    const charged = isMade ? openPayments.chargedFor(remembered()) : undefined
    if (charged) {
      const { code, amount, percent, surcharge } = charged
      const onTop = surcharge === undefined ? undefined : { code, amount: surcharge }
      return { text: 'amountPaid', money: { code, amount }, note: percent ? surchargeText(percent, onTop) : undefined }
    }
    return paymentStatus.value === 'reported' ? undefined : told.value?.sum
  })
  const mayArrive = computed(() => paymentStatus.value === 'due' && openPayments.has(remembered()))
  return { paymentStatus, told, sum: shownSum, mayArrive, refusal, checkAgain }
}
