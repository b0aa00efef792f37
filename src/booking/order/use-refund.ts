/*
 * Loads the refund whenever the order changes to one whose state allows a refund, and derives two
 * flags from it. The order's state, the loaded record and the requests noted on this phone
 * together decide whether the refund is offered, so noting a request withdraws the offer without
 * another load.
 */
import { computed, reactive, watch, type Ref } from 'vue'
import { useRecord } from '@/ui/list/record'
import type { CancelledOrder } from './cancelling'
import type { OrderState } from './order-state'
import { appliedRefunds, needsRefundRequest } from './refund'

/** The refund on the page of a cancelled order, offered if its state allows it and there is one to request. */
export const useRefund = <Order>(
  order: Readonly<Ref<Order | undefined>>,
  stateOf: (order: Order) => OrderState | undefined,
  { id, loadRefund }: Pick<CancelledOrder, 'id' | 'loadRefund'>,
) => {
  const state = computed(() => order.value && stateOf(order.value))
  const isAllowed = computed(() => !!state.value?.can?.includes('refund'))
  const refund = useRecord(
    async () => {
      const data = await loadRefund()
      // Puts the bare refund into the form of a service answer: no refund becomes `succeed: 0`.
      return { succeed: data ? 1 : 0, data }
    },
    { manual: true },
  )
  // Not immediate: an order that is already there at setup loads nothing until it changes.
  watch(order, () => {
    if (isAllowed.value) void refund.load()
  })
  const applied = computed(() => state.value?.tab === 'cancelled' && appliedRefunds.has(id))
  const offered = computed(
    () => isAllowed.value && !applied.value && !!refund.record && needsRefundRequest(refund.record),
  )
  return reactive({ offered, applied })
}
