import { ref, watch, type Ref } from 'vue'
import { noAnswer } from '@/service/requests'
import type { CancelledOrder } from './cancelling'

/** Whether a cancelled order still has money to give back: it offers that until somebody has asked for it. */
export const useOwed = <Order>(
  order: Readonly<Ref<Order | undefined>>,
  isCancelled: (order: Order) => boolean,
  { owed }: Pick<CancelledOrder, 'owed'>,
) => {
  const isOwed = ref(false)
  watch(order, async now => {
    const refund = now && isCancelled(now) ? await owed().catch(noAnswer) : undefined
    if (order.value === now) isOwed.value = !!refund?.back
  })
  return isOwed
}
