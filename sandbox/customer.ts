import type { Caller } from './commands'
import { memberOf, type Member } from './members'
import { tradedCurrency } from './money'
import { sayIn, type Say } from './words'

/** Whom an answer is for: it speaks their language, counts in their currency and gives them their prices. */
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
