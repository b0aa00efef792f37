import type { Caller } from './commands'
import { memberOf, type Member } from './members'
import { tradedCurrency } from './money'
import { sayIn, type Say } from './words'

/** The language, the currency and the member that an answer is for. */
export interface Customer {
  say: Say
  currency: string
  member?: Member
}

export const customerOf = (caller: Caller): Customer => ({
  say: sayIn(caller.language),
  currency: tradedCurrency(caller.currency),
  member: memberOf(caller),
})
