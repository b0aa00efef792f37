import { computed } from 'vue'
import { usualCancellation, type OrderRecord } from './cancel-commands'
import type { Amount } from '@/service/money'
import { useCancelling, type CancelledOrder } from './cancelling'
import { orderButtons } from './order-frame'
import type { OrderAction, OrderState } from './order-state'
import { useOrder } from './use-order'
import { useRefund } from './use-refund'

interface OrderPage<Order> {
  record: OrderRecord<Order>
  stateOf: (order: Order) => OrderState | undefined
  /** By default, the order's state decides. */
  can?: (order: Order, action: OrderAction) => unknown
  cancellation: (order: Order) => CancelledOrder
  pay: (order: Order) => unknown
  /** The sum due, if the order's state doesn't say whether there is one. */
  dueOf?: (order: Order) => Amount | undefined
}

/** The page of an order that can be paid, cancelled and refunded in the usual way. */
export const useOrderPage = <Order>(order_id: string, about: OrderPage<Order>) => {
  const { stateOf, cancellation, can = (order, action) => stateOf(order)?.can?.includes(action) } = about
  const { order, fault, load } = useOrder(() => about.record.load({ order_id, order_sn: order_id }))
  const cancelling = useCancelling(load)
  const usual = usualCancellation(order_id, about.record)
  const refund = useRefund(order, stateOf, usual)
  const actions = {
    pay: () => about.pay(order.value!),
    cancel: () => cancelling.start(cancellation(order.value!)),
    refund: () => cancelling.refund(usual),
  }
  const buttons = computed(() =>
    orderButtons(actions, action => (action === 'refund' ? refund.offered : order.value && can(order.value, action)), {
      due: order.value && about.dueOf?.(order.value),
    }),
  )
  return { order, fault, load, cancelling, refund, buttons }
}
