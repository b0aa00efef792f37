import { onBeforeUnmount, ref, shallowRef, watch } from 'vue'
import { usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { underWay } from '../under-way'
import { openPayments } from './open-payments'
import type { Standing, Subject, Sum } from './pay-page'
import type { ResultPage, ResultQuery } from './result-page'

/** What the order's record says once somebody has paid. */
interface Told extends Subject {
  sum?: Sum
  after?: ReturnType<NonNullable<ResultPage['after']>>
}

/** Payments can take a moment to arrive. In milliseconds, from one question to the next. */
const pauses = [1000, 2000, 4000, 8000]

/** Asks a few times whether an order is paid: nobody else knows. Whoever comes back to the page sees how it stands then. */
export const useResult = ({ order, sum, after, done }: ResultPage, query: ResultQuery) => {
  const { order_id = '' } = query
  const standing = ref<Standing | 'checking' | 'unknown'>(order ? 'checking' : 'paid')
  const told = shallowRef<Told | undefined>(order ? undefined : { name: '', facts: [], sum: sum?.(query) })
  /** Why the service does not say how it stands. */
  const refusal = ref<string>()
  let latest = 0
  let record: unknown
  const stopWaiting = watch(standing, now => {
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
    const found = order!.standing(data)
    told.value = { ...order!.about(data), sum: order!.sum?.(data, found), after: after?.(data) }
    if (found !== 'due') openPayments.settle(order_id)
    return found
  }

  const check = async (again: number[]) => {
    const mine = ++latest
    for (const pause of [...again, 0]) {
      const found = await ask()
      if (mine !== latest) return
      const mayChange = refusal.value === undefined && (found === 'due' || found === 'unknown')
      if (!mayChange || !pause) return void (standing.value = found)
      await new Promise(resolve => {
        setTimeout(resolve, pause)
      })
      if (mine !== latest) return
    }
  }
  const stop = () => {
    latest++
  }
  const { onShow, onHide } = usePage()
  if (order) {
    onShow(() => underWay(check(standing.value === 'checking' ? pauses : [])))
    onHide(stop)
    onBeforeUnmount(stop)
  }

  const checkAgain = () => {
    standing.value = 'checking'
    return underWay(check(pauses))
  }
  return { standing, told, refusal, checkAgain }
}
