import { isEmail } from '@/booking/form/is-email'
import { $t, type TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import { dayText } from '@/service/days'
import type { Contact } from '../contact'
import { asksLatinContact, namesInLatin, playDayOf, type OrderPlan } from '../order-plan'
import type { PlayInfo } from '../../tee-times/play-info'
import { playersIn } from '../../tee-times/players'
import { isPast } from '../../tee-times/tee-time-slots'

/** Error messages by field. */
export type OrderFaults = { [Field in 'teeTimes' | keyof Contact]?: string }

/** In this language, the email address is optional. */
const chinese = '1'

export const faultsIn = (plan: OrderPlan, info: PlayInfo | '', contact: Contact): OrderFaults => {
  const inLatin = asksLatinContact(plan)
  const day = dayText(playDayOf(plan))
  const checks: [wrong: boolean, keyof OrderFaults, TextKey][] = [
    [
      [info || []].flat().some(({ playTeeTime }) => isPast(playTeeTime, day, plan.golf_course_id)),
      'teeTimes',
      'Theselectiontimehasexpired',
    ],
    [!contact.linkMan && !namesInLatin(plan), 'linkMan', 'pleaseEnterContactName'],
    [!contact.contactTel, 'contactTel', 'pleaseEnterConfirmMethod'],
    [!playersIn(info), 'teeTimes', 'pleaseSelectTeeTime'],
    [inLatin && !contact.lastPinyin, 'lastPinyin', 'PleaseFillInTheNamePinyin'],
    [inLatin && !contact.firstPinyin, 'firstPinyin', 'PleaseFillInTheSurnamePinyin'],
    [!contact.linkEmail && languageCode() !== chinese, 'linkEmail', 'Pleaseenteryouremailaddress'],
    [!!contact.linkEmail && !isEmail(contact.linkEmail), 'linkEmail', 'CARRENTAL_SUBMITORDER_JS7'],
  ]
  const faults: OrderFaults = {}
  for (const [wrong, field, text] of checks) if (wrong) faults[field] ??= $t(text)
  return faults
}
