import { $t } from '@/locales'
import { systemInfo } from '@/locales/interface-settings'
import { emit } from '@/phone/events'
import { showFault } from '@/phone/notices'
import { removePersonal } from '@/phone/storage'
import { forgetGuest } from './guest-lookup'
import { noAnswer, createAsk, reasonOf, hasRecord, type Answer } from './requests'
import { isSessionOver, loginStatus, token, userInfo, type UserInfo } from './session-record'

export { isSessionOver, loginStatus, token, userInfo, type UserInfo }

export interface SessionCommands {
  USER_INFO: { sends: object; answers: Answer<UserInfo> }
}

const ask = createAsk<SessionCommands>({ USER_INFO: { data: {} } })

/** Even an empty record counts. */
export const isSignedIn = () => userInfo.get() !== ''

let members = 1
/** Identifies the member until they sign out or another one signs in, also across a renewed session. 0 for guests. */
export const currentMember = () => isSignedIn() && members

/** Removes everything personal, after signing out or closing the account. */
export const endSession = () => {
  members++
  removePersonal()
  const settings = systemInfo.get()
  if (settings) systemInfo.set({ ...settings, currency: '', currency_val: '' })
  emit('sessionEnded', undefined)
}

/** The record of the member whose token is stored, or the reason why there is none. */
const fetchMember = async (tries = 1): Promise<{ member: UserInfo } | { fault: string }> => {
  const answer = await ask('USER_INFO', {}).catch(noAnswer)
  if (!answer) return tries > 1 ? fetchMember(tries - 1) : { fault: $t('noNetwork') }
  return hasRecord(answer) ? { member: answer.data } : { fault: reasonOf(answer) || $t('systemError') }
}

const keep = (member: UserInfo) => {
  userInfo.set(member)
  loginStatus.set(1)
}

/** Updates the stored record. If that fails, the record stays and the reason is returned. */
export const refreshUserInfo = async () => {
  const asker = token.get()
  const answer = await fetchMember()
  if ('fault' in answer) return answer.fault
  if (token.get() === asker) keep(answer.member)
}

const contactOf = ({ mobile_phone, email }: UserInfo) => [mobile_phone, email].filter(Boolean).join(' ')
/** Members without contact details count as different, to keep their data apart. */
const isSame = (one: UserInfo | '', other: UserInfo) =>
  one !== '' && contactOf(one) !== '' && contactOf(one) === contactOf(other)

/**
 * The last step of every kind of sign-in. If the member's record can't be loaded or the page has been left, the former
 * session is restored. Another member's data is removed even if they never signed out. A phone restored from a backup
 * has such data without a token.
 */
export const completeSignIn = async (sent: string | number, isOnTop: () => boolean) => {
  const given = String(sent)
  const former = token.get()
  token.set(given)
  // Retry once: after a failed sign-in, the user would need a new code.
  const answer = await fetchMember(2)
  // Another sign-in was faster.
  if (token.get() !== given) return false
  if ('fault' in answer || !isOnTop()) {
    if (former) token.set(former)
    else token.remove()
    if ('fault' in answer && isOnTop()) showFault(answer.fault)
    return false
  }
  if ((former || isSignedIn()) && !isSame(userInfo.get(), answer.member)) {
    endSession()
    token.set(given)
  }
  forgetGuest()
  keep(answer.member)
  return true
}
