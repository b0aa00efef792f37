import type { MemberCommands } from '@/member/service'
import { isMember, refuseGuest, type Answers } from '../commands'
import { finance } from './finance'

export const member: Answers<MemberCommands> = {
  MEMBER_FINANCE_INFO: (_, caller) => isMember(caller) ? { succeed: 1, data: finance } : refuseGuest(),
}
