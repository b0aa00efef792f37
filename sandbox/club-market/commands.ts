import type { ClubRow } from '@/club-market/order/listed'
import type { ClubMarketCommands } from '@/club-market/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'

export const clubMarket: Answers<ClubMarketCommands> = {
  M_MEMBERSHIP_ORDER_INFO: answerFor('club', ({ card_name, issuer_name }: ClubRow) => ({ card_name, issuer_name })),
}
