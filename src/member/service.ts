import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import { createAsk, type Answer } from '@/service/requests'

export interface Currency {
  name: string
  symbol: string
}

export interface MemberCommands {
  /** Registers the phone for push messages to the member. */
  BINDCID: { sends: { cid: string }; answers: Answer }
  /** `succeed` is 0 for success here. */
  GET_SYSTEM_CURRENCY: { sends: { data_type: 2 }; answers: { succeed: Flag; data: Currency[] } }
  /** The answer has the currency that the account has afterwards. An empty `currency_type` changes nothing. */
  CHANGE_CURRENCY: {
    sends: { currency_type: string }
    answers: { succeed: Flag; reason?: string; currency_code: string }
  }
}

export const askMember = createAsk<MemberCommands>({ GET_SYSTEM_CURRENCY: { data: [{}] } })

export const changeMember = createChange<MemberCommands>({ BINDCID: 'sets', CHANGE_CURRENCY: 'sets' })
