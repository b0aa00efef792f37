/*
 * Answers the commands for booking a golf-and-hotel package, which build on each other.
 * `TRAVEL_ONE` stores the priced offer, `TRAVEL_TWO` checks the guest's choices against it and
 * stores the result, and `TRAVEL_FOUR` orders that result. Both are kept in memory between the
 * steps, so a later step doesn't take its price from the request.
 */
import type { GolfPackageCommands } from '@/travel/golf-package/service'
import { cancelFor } from '../../booking/cancelling'
import { reasons as orderReasons } from '../../booking/words'
import { forMembers, refuse, type Answers, type Caller } from '../../commands'
import { sayIn, type Text } from '../../words'
import { customise, type Customised } from './customised'
import { requestedParty, packageOf, type Party } from './party'
import { offerRecord, packageRecord } from './records'
import { takePackage } from './place-order'
import { reasons } from './texts'

/** Offered and customised packages, by session. */
const offered = new Map<string, Party>()
const customisedPackages = new Map<string, Customised>()
/**
 * Token and package together, so one session can have several packages open; asking again for the
 * same package replaces its offer.
 */
const keyOf = ({ token }: Caller, tourism_id: string) => `${token} ${tourism_id}`

const refuseFor = (why: Text, { language }: Caller) => refuse(sayIn(language)(why))
/**
 * Undefined both for an unknown package and for a date or number that can't be booked; callers
 * answer either with the same reason.
 */
const partyFor = (tourism_id: string, date: string, num: string) => {
  const holiday = packageOf(tourism_id)
  return holiday && requestedParty(holiday, date, num)
}

export const golfPackages: Answers<GolfPackageCommands> = {
  TRAVEL_INFO: forMembers(({ tourism_id }, _, caller) => {
    const holiday = packageOf(tourism_id)
    if (!holiday) return refuseFor(reasons.gone, caller)
    const say = sayIn(caller.language)
    const share = { url: `/vantoro_wap/travel/${holiday.id}`, content: say(holiday.subtitle) }
    return { succeed: 1, share, data: packageRecord(holiday, say) }
  }),
  GET_PRICE_ROOM: forMembers(({ tourism_id, travel_date, travel_num }, _, caller) => {
    // Only quotes: nothing is stored, so trying other dates leaves the offer from `TRAVEL_ONE` as
    // it was.
    const party = partyFor(tourism_id, travel_date, travel_num)
    return party ? { succeed: 1, data: { total_price: party.price / 100 } } : refuseFor(reasons.gone, caller)
  }),
  TRAVEL_ONE: forMembers(({ tourism_id, date, num }, _, caller) => {
    const party = partyFor(tourism_id, date, num)
    if (!party) return refuseFor(reasons.gone, caller)
    offered.set(keyOf(caller, tourism_id), party)
    return { succeed: 1, data: offerRecord(party, sayIn(caller.language)) }
  }),
  TRAVEL_TWO: forMembers((sent, _, caller) => {
    const key = keyOf(caller, sent.tourism_id)
    const party = offered.get(key)
    // Without a stored offer, as after a restart, this step fails like a changed price.
    const customised = party ? customise(party, sent) : 'price'
    // `customise` returns a string for a fault and an object for success.
    if (typeof customised === 'string')
      return refuseFor(customised === 'price' ? orderReasons.price : reasons[customised], caller)
    customisedPackages.set(key, customised)
    return { succeed: 1, data: [] }
  }),
  TRAVEL_FOUR: forMembers((request, member, caller) => {
    const customised = customisedPackages.get(keyOf(caller, request.tourism_id))
    if (!customised) return refuseFor(orderReasons.price, caller)
    const { order, fault } = takePackage(customised, request, member, caller.language)
    return order ? { succeed: 1, data: { order_id: order.id } } : refuseFor(fault, caller)
  }),
  CANCEL_RULE: forMembers(cancelFor),
}
