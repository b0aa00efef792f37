import type { PayableOrder } from '@/booking/pay/usual-pay'
import { asks, type Answer } from '@/service/requests'

export interface ClubOrder extends PayableOrder {
  card_name: string
  issuer_name: string
}

export interface ClubMarketCommands {
  M_MEMBERSHIP_ORDER_INFO: { sends: { order_id: string }; answers: Answer<ClubOrder> }
}

export const askClubMarket = asks<ClubMarketCommands>({ M_MEMBERSHIP_ORDER_INFO: { data: {} } })
