import type { ClubMarketCommands, ClubOrder } from '@/club-market/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'

export const clubMarket: Answers<ClubMarketCommands> = {
  M_MEMBERSHIP_ORDER_INFO: answerFor<ClubOrder>('club'),
}
