import { computed, reactive, ref, watch, type Ref } from 'vue'
import { noAnswer } from '@/service/requests'
import type { CancelledOrder } from './cancelling'
import type { OrderState } from './order-state'
import { appliedRefunds, hasRefund } from './refund'

/** The refund on the page of a cancelled order, offered until the user has requested it. */
export const useRefund = <Order>(
  order: Readonly<Ref<Order | undefined>>,
  stateOf: (order: Order) => OrderState | undefined,
  { id, loadRefund }: Pick<CancelledOrder, 'id' | 'loadRefund'>,
) => {
  const state = computed(() => order.value && stateOf(order.value))
  const reported = ref(false)
  watch(order, async now => {
    const refund = state.value?.tab === 'cancelled' ? await loadRefund().catch(noAnswer) : undefined
    if (order.value === now) reported.value = !!refund && hasRefund(refund)
  })
  const applied = computed(() => state.value?.tab === 'cancelled' && appliedRefunds.has(id))
  const offered = computed(() => !applied.value && (reported.value || !!state.value?.can?.includes('refund')))
  return reactive({ offered, applied })
}
