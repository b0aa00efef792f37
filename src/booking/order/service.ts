import type { Amount } from '@/service/money'
import { createChange } from '@/service/change'
import { createAsk, requireServiceAnswer, succeeded, type Answer } from '@/service/requests'
import type { ListedRow } from './listed'

/** Commands for orders of all verticals. */
export interface OrderCommands {
  /** `tel` and `verify_code` are for guests: their phone number and the code sent to it. */
  GET_ORDER_LISTS: {
    sends: { page: number; rows: 20; order_types: string; tel?: string; verify_code?: string }
    answers: Answer<{ list: ListedRow[] }>
  }
  /** For all orders except golf. */
  REFUND_INFO_OTHER: { sends: { order_id: string }; answers: Answer<{ paid_amount: Amount }> }
  CANCEL_SKIING_ORDER: { sends: { order_id: string; cancel_remark: string }; answers: Answer }
  /** For golf orders and, with `type` 2, packages of golf and hotel. */
  CANCEL_ORDERS: { sends: { order_id: string; cancel_remark: string; type?: 2 }; answers: Answer }
  /** 3 is the original payment method. */
  SUBMIT_REFUND_ORDER: { sends: { order_id: string; refund_method: 3 }; answers: Answer }
}

export const askOrders = createAsk<OrderCommands>({
  GET_ORDER_LISTS: { data: { list: [{}] } },
  REFUND_INFO_OTHER: { data: {} },
})

/** The latest orders of one type, to find an order whose answer was lost. Rejects if the service doesn't list them. */
export const latestOrders = async <Row extends ListedRow>(order_types: Row['order_types']) => {
  const answer = await askOrders('GET_ORDER_LISTS', { page: 1, rows: 20, order_types })
  if (!succeeded(requireServiceAnswer(answer))) throw new Error(answer.reason)
  return answer.data.list as Row[]
}

/** Only the verticals can load their orders and refunds. */
export const createOrderChange = (look: Record<'isCancelled' | 'isRefundRequested', () => Promise<boolean>>) =>
  createChange<OrderCommands>({
    CANCEL_SKIING_ORDER: { isDone: look.isCancelled },
    CANCEL_ORDERS: { isDone: look.isCancelled },
    SUBMIT_REFUND_ORDER: { isDone: look.isRefundRequested, mayBeHidden: true },
  })
