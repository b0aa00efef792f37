import type { TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import { dayText } from '@/service/days'
import type { Contact } from '../contact'
import { asksLatinContact, namesInLatin, playDayOf, type OrderPlan } from '../order-plan'
import { playersIn, type PlayInfo } from '../../tee-times/play-info'
import { isPast } from '../../tee-times/tee-time-slots'

/** What keeps an order from being made, and the section of the form where it can be mended. */
export interface OrderFault {
  text: TextKey
  section: 'teeTimes' | 'contact'
}

const address = /^[\w.%+-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,}$/
/** Its readers need not give an address. */
const chinese = '1'

/** The first thing that is missing or wrong. */
export const faultIn = (plan: OrderPlan, info: PlayInfo | '', contact: Contact): OrderFault | undefined => {
  const inLatin = asksLatinContact(plan)
  const day = dayText(playDayOf(plan))
  const checks: [wrong: boolean, OrderFault['section'], TextKey][] = [
    [[info || []].flat().some(({ playTeeTime }) => isPast(playTeeTime, day)), 'teeTimes', 'Theselectiontimehasexpired'],
    [!contact.linkMan && !namesInLatin(plan), 'contact', 'pleaseEnterContactName'],
    [!contact.contactTel, 'contact', 'pleaseEnterConfirmMethod'],
    [!playersIn(info), 'teeTimes', 'pleaseSelectTeeTime'],
    [inLatin && !contact.lastPinyin, 'contact', 'PleaseFillInTheNamePinyin'],
    [inLatin && !contact.firstPinyin, 'contact', 'PleaseFillInTheSurnamePinyin'],
    [!contact.linkEmail && languageCode() !== chinese, 'contact', 'Pleaseenteryouremailaddress'],
    [!!contact.linkEmail && !address.test(contact.linkEmail), 'contact', 'CARRENTAL_SUBMITORDER_JS7'],
  ]
  const [, section, text] = checks.find(([wrong]) => wrong) ?? []
  return section && text && { section, text }
}
