import { $t } from '@/locales'
import { systemInfo } from '@/locales/interface-settings'
import { emit } from '@/phone/events'
import { showFault } from '@/phone/notices'
import { removePersonal } from '@/phone/storage'
import { forgetGuest } from './guest-lookup'
import { noAnswer, createAsk, reasonOf, succeeded, type Answer } from './requests'
import { isSessionOver, loginStatus, token, userInfo, type UserInfo } from './session-record'

export { isSessionOver, loginStatus, token, userInfo, type UserInfo }

export interface SessionCommands {
  USER_INFO: { sends: object; answers: Answer<UserInfo> }
}

const ask = createAsk<SessionCommands>({ USER_INFO: { data: { qlm_entitlement_card: {} } } })

/** A stored record of any content counts. */
export const isSignedIn = () => userInfo.get() !== ''

/** After sign-out or the end of an account: the next member meets nothing of the former one. */
export const endSession = () => {
  removePersonal()
  const settings = systemInfo.get()
  if (settings) systemInfo.set({ ...settings, currency: '', currency_val: '' })
  emit('sessionEnded', undefined)
}

/** The record of the member whose token is stored, or the reason why the service gives none. */
const fetchMember = async (tries = 1): Promise<{ member: UserInfo } | { fault: string }> => {
  const answer = await ask('USER_INFO', {}).catch(noAnswer)
  if (!answer) return tries > 1 ? fetchMember(tries - 1) : { fault: $t('noNetwork') }
  return succeeded(answer) && !answer.empty ? { member: answer.data } : { fault: reasonOf(answer) || $t('systemError') }
}

const keep = (member: UserInfo) => {
  userInfo.set(member)
  loginStatus.set(1)
}

/** Brings the stored record up to date. It stays as it is where the service gives none; then it tells why. */
export const refreshUserInfo = async () => {
  const asker = token.get()
  const answer = await fetchMember()
  if ('fault' in answer) return answer.fault
  if (token.get() === asker) keep(answer.member)
}

/** What is empty may also be missing. */
const contactOf = ({ mobile_phone, email }: UserInfo) => [mobile_phone || '', email || ''].join(' ')
const isSame = (one: UserInfo | '', other: UserInfo) => one !== '' && contactOf(one) === contactOf(other)

/**
 * The last step of every way to sign in. Only a member's record completes it: without one, or when the page has been left
 * meanwhile, all stays as it was. A former member who never signed out leaves no more behind than one who did, also on a
 * phone that was set up from a backup: it has the member's record without the session.
 */
export const completeSignIn = async (given: string, isOnTop: () => boolean) => {
  const former = token.get()
  token.set(given)
  // A code cannot be used again, so a lost answer is asked for once more.
  const answer = await fetchMember(2)
  // Another sign-in has come first.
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
