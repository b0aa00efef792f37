/*
 * Finds the one fault that the form should tell next. Every check is worked out, but their order
 * decides which is told: with neither a contact name nor players, a plan that needs no Latin name
 * reports the name first.
 */
import type { TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import { dayText } from '@/service/days'
import type { Contact } from '../contact'
import { asksLatinContact, namesInLatin, playDayOf, type OrderPlan } from '../order-plan'
import { playersIn, type PlayInfo } from '../../tee-times/play-info'
import { isPast } from '../../tee-times/tee-time-slots'

/** What keeps an order from being made, and where in the form it can be mended. */
export interface OrderFault {
  text: TextKey
  place: 'teeTimes' | keyof Contact
}

/**
 * Anchored at both ends, so spaces around the address fail. The domain needs a dot followed by at
 * least two letters.
 */
const address = /^[\w.%+-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,}$/
/** Its readers need not give an address. */
const chinese = '1'

/** The first thing that is missing or wrong. */
export const faultIn = (plan: OrderPlan, info: PlayInfo | '', contact: Contact): OrderFault | undefined => {
  const inLatin = asksLatinContact(plan)
  const day = dayText(playDayOf(plan))
  // With no tee time chosen, the check for expired times has nothing to look at; the one for
  // players covers that case. The email may be left empty in one language, but once typed its form
  // is checked in all of them.
  const checks: [wrong: boolean, OrderFault['place'], TextKey][] = [
    [[info || []].flat().some(({ playTeeTime }) => isPast(playTeeTime, day)), 'teeTimes', 'Theselectiontimehasexpired'],
    [!contact.linkMan && !namesInLatin(plan), 'linkMan', 'pleaseEnterContactName'],
    [!contact.contactTel, 'contactTel', 'pleaseEnterConfirmMethod'],
    [!playersIn(info), 'teeTimes', 'pleaseSelectTeeTime'],
    [inLatin && !contact.lastPinyin, 'lastPinyin', 'PleaseFillInTheNamePinyin'],
    [inLatin && !contact.firstPinyin, 'firstPinyin', 'PleaseFillInTheSurnamePinyin'],
    [!contact.linkEmail && languageCode() !== chinese, 'linkEmail', 'Pleaseenteryouremailaddress'],
    [!!contact.linkEmail && !address.test(contact.linkEmail), 'linkEmail', 'CARRENTAL_SUBMITORDER_JS7'],
  ]
  // The empty list stands in when no check fails, so that place and text are undefined.
  const [, place, text] = checks.find(([wrong]) => wrong) ?? []
  return place && text && { place, text }
}
