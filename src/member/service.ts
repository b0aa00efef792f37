import type { Flag } from '@/service/flags'
import { asks, type Answer } from '@/service/requests'

export interface Currency {
  name: string
  symbol: string
}

export interface MemberCommands {
  /** Says on which phone the member is to be reached with messages. */
  BINDCID: { sends: { cid: string }; answers: Answer }
  /** Here 0 is success. */
  GET_SYSTEM_CURRENCY: { sends: { data_type: 2 }; answers: { succeed: Flag; data: Currency[] } }
  /** Asks for the currency in `currency_type`; the answer tells the one that the account has now. */
  CHANGE_CURRENCY: {
    sends: { currency_type: string }
    answers: { succeed: number; reason?: string; currency_code: string }
  }
}

export const askMember = asks<MemberCommands>({ GET_SYSTEM_CURRENCY: { data: [{}] } })
