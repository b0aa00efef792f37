/*
 * Answers the commands for profile, favourites, finance and currency by reading and changing the
 * member held in memory. Answers that carry record texts pass through translated or levelOf with
 * the caller's language, so the stored records stay English. The finance answer depends on an
 * order of calls: orders and task rewards are brought up to date before the balances are read.
 */
import type { MemberCommands } from '@/member/service'
import type { FavouriteCommands } from '@/service/favourites'
import type { FinanceCommands } from '@/service/finance'
import type { SessionCommands } from '@/service/session'
import { forMembers, refuse, refuseGuest, type Answers } from '../commands'
import { memberOf, type Member } from '../members'
import { ordersOf } from '../booking/lifecycle'
import { sayIn, type Words } from '../words'
import { changeCurrency, currenciesIn } from './currencies'
import { translated } from './finance-texts'
import { levelOf } from './levels'
import { rewardTasks } from './tasks'

const mark = (
  {
    is_collection,
    collection_id,
    collection_type,
  }: Record<'is_collection' | 'collection_id' | 'collection_type', string>,
  { favourites }: Member,
) => {
  const thing = `${collection_type} ${collection_id}`
  // The client sends its wanted state and not a toggle, so repeating a request changes nothing.
  // Only '1' adds, and any other value removes.
  if (is_collection === '1') favourites.add(thing)
  else favourites.delete(thing)
}

const genders: Record<string, Words> = {
  1: ['Male', '男', 'Männlich', '男性', '남'],
  2: ['Female', '女', 'Weiblich', '女性', '여'],
}

export const member: Answers<MemberCommands & SessionCommands & FinanceCommands & FavouriteCommands> = {
  USER_INFO: forMembers((_, member, { language }) => {
    const { user } = member
    const say = sayIn(language)
    // The fields after the spread replace the stored ones. A sex_tem of '2' gives "Female", while
    // '0' has no entry and gives an empty text.
    return {
      succeed: 1,
      data: {
        ...user,
        sex: say(genders[user.sex_tem] ?? ['', '']),
        member_level_info: user.member_level_info && levelOf(member, say),
        qlm_entitlement_card: translated(user.qlm_entitlement_card, say),
      },
    }
  }),
  BINDCID: forMembers(({ cid }, one) => {
    one.pushClient = cid
    return { succeed: 1, data: [] }
  }),
  UPDATE_COLLECTION_STATUS: forMembers((fields, one) => {
    mark(fields, one)
    return { succeed: 1, data: [] }
  }),
  HTOTEL_ISCOLLECT: (fields, caller) => {
    const one = memberOf(caller)
    // Guests are handled here without forMembers because this answer reports code and msg where
    // the others use succeed.
    if (!one) return { code: 2001, msg: refuseGuest(caller).reason }
    mark(fields, one)
    return { code: 1, msg: '' }
  },
  MEMBER_FINANCE_INFO: forMembers((_, member, { language }) => {
    // Updates the orders first: unpaid ones that expire return their points and coupons.
    ordersOf(member)
    // Must run before the answer is built, or points just earned would be missing from it.
    rewardTasks(member)
    const { finance } = member
    const say = sayIn(language)
    // Spread last below, so these two replace the placeholders in the finance record.
    const level = { level_points: finance.total_points, member_level_info: levelOf(member, say) }
    return { succeed: 1, data: { ...translated(finance, say), ...level } }
  }),
  GET_SYSTEM_CURRENCY: (_, { language }) => ({ succeed: 0, data: currenciesIn(language) }),
  CHANGE_CURRENCY: ({ currency_type: wish }, caller) => {
    const currency_code = changeCurrency(caller, wish)
    // An empty wish only asks for the current currency. A refused wish still returns the currency
    // that stays in force.
    return wish && wish !== currency_code
      ? { ...refuse('This currency is not offered.'), currency_code }
      : { succeed: 1, currency_code }
  },
}
