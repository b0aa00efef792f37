/*
 * Types the one command for trips and builds its request function; the literal types fix the
 * request to page 1 with 5 rows.
 */
import type { TripRow } from '@/booking/order/listed'
import { createAsk, type Answer } from '@/service/requests'

export interface OrdersCommands {
  /** A list for each day. */
  GET_MY_TRIP: { sends: { page: 1; rows: 5 }; answers: Answer<{ list_v2: TripRow[][] }> }
}

export const askTrips = createAsk<OrdersCommands>({ GET_MY_TRIP: { data: { list_v2: [[{}]] } } })
