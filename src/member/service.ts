import { asks, type Answer } from '@/service/requests'
import type { MemberFinance } from './finance'

export interface MemberCommands {
  /** `type` says what asks: 1 pay pages, 2 booking forms, 4 the ski coupons, 0 all others. */
  MEMBER_FINANCE_INFO: { sends: { type: '0' | '1' | '2' | '4' }; answers: Answer<MemberFinance> }
}

export const askMember = asks<MemberCommands>()
