import { onBeforeUnmount, ref, shallowRef } from 'vue'
import type { Money } from '@/service/money'
import { succeeded } from '@/service/requests'
import type { Standing, Subject } from './pay-page'
import type { ResultPage, ResultQuery } from './result-page'

/** What the order's record says once somebody has paid. */
interface Told extends Subject {
  number: string
  paid?: Money
}

/** Payments can take a moment to arrive. In milliseconds, from one question to the next. */
const pauses = [1000, 2000, 4000, 8000]

/** Asks a few times whether an order is paid: nobody else knows. */
export const useResult = ({ order, paid }: ResultPage, query: ResultQuery) => {
  const standing = ref<Standing | 'checking' | 'unknown'>(order ? 'checking' : 'paid')
  const told = shallowRef<Told | undefined>(
    order || !paid ? undefined : { name: '', facts: [], number: '', paid: paid(query) },
  )
  let timer: ReturnType<typeof setTimeout> | undefined
  let left = false

  const ask = async () => {
    const { order_id = '' } = query
    const answer = await order!.load({ order_id, order_sn: order_id }).catch(() => undefined)
    if (!answer || !succeeded(answer)) return 'unknown'
    const { data } = answer
    told.value = { ...order!.about(data), number: data.order_sn, paid: order!.paid?.(data) }
    return order!.standing(data)
  }

  const check = async (nth = 0) => {
    const found = await ask()
    if (left) return
    const goesOn = (found === 'due' || found === 'unknown') && nth < pauses.length
    standing.value = goesOn ? 'checking' : found
    if (goesOn) timer = setTimeout(check, pauses[nth], nth + 1)
  }
  if (order) void check()
  onBeforeUnmount(() => {
    left = true
    clearTimeout(timer)
  })

  return { standing, told, check }
}
