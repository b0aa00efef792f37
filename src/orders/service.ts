import type { Amount } from '@/service/money'
import { asks, type Answer } from '@/service/requests'
import type { OrderRow, RentalRow, TripRow } from './rows'

/** `status` -1 is for all. */
interface RentalQuery {
  page: number
  limit: 5
  status: '-1' | '0' | '1' | '2'
}

export interface OrdersCommands {
  /** Guests give the number that they booked with, and the code that it was sent. */
  GET_ORDER_LISTS: {
    sends: { page: number; rows: 20; order_types: OrderRow['order_types'] | 'ALL'; tel?: string; verify_code?: string }
    answers: Answer<{ list: OrderRow[] }>
  }
  GET_MY_TRIP: { sends: { page: 1; rows: 5 }; answers: Answer<{ list_v2: TripRow[][] }> }
  /** Rented cars: the first for people who read simplified Chinese, the second for everybody else. */
  ZUCHEORDERLIST: { sends: RentalQuery; answers: Answer<{ list: RentalRow[] }> }
  ORDERLIST: { sends: RentalQuery; answers: Answer<{ list: RentalRow[] }> }
  /** All but golf orders. */
  REFUND_INFO_OTHER: { sends: { order_id: string }; answers: Answer<{ paid_amount: Amount }> }
  CANCEL_SKIING_ORDER: { sends: { order_id: string; cancel_remark: string }; answers: Answer }
  /** 3 is the way that the money came. */
  SUBMIT_REFUND_ORDER: { sends: { order_id: string; refund_method: 3 }; answers: Answer }
}

export const askOrders = asks<OrdersCommands>()
