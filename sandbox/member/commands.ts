import type { MemberCommands } from '@/member/service'
import { isMember, refuse, refuseGuest, type Answers } from '../commands'
import { changeCurrency, currenciesIn } from './currencies'
import { finance } from './finance'

export const member: Answers<MemberCommands> = {
  MEMBER_FINANCE_INFO: (_, caller) => isMember(caller) ? { succeed: 1, data: finance } : refuseGuest(),
  GET_SYSTEM_CURRENCY: (_, { language }) => ({ succeed: 0, data: currenciesIn(language) }),
  CHANGE_CURRENCY: ({ currency_type: wish }, caller) => {
    const currency_code = changeCurrency(caller, wish)
    return wish && wish !== currency_code ? { ...refuse('This currency is not offered.'), currency_code } : { succeed: 1, currency_code }
  },
}
