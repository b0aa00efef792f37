import { $t, type TextKey } from '@/locales'
import { htmlLanguage } from '@/locales/languages'
import { labelled } from '@/locales/phrase'
import { askModal, showFault } from '@/phone/notices'
import { reasonOf, type Outcome } from './requests'
import { isSessionOver, isSignedIn } from './session'

let openPage = () => {}
let isSigningIn = () => false

/** The sign-in pages belong to a domain of their own: the app says at its start how to open one, and whether one shows. */
export const setUpSignIn = (open: () => void, isOpen: () => boolean) => {
  openPage = open
  isSigningIn = isOpen
}
export const openSignIn = () => openPage()

/** Why a guest is asked to sign in. Only in Chinese do what was tapped and the reason make one sentence. */
export const memberReason = (label = '') => {
  const reason = $t('needToLogTips')
  return label && !htmlLanguage().startsWith('zh') ? labelled(label, reason) : label + reason
}

const offerSignIn = async (label: string) => {
  if (await askModal({ content: memberReason(label), confirmText: $t('LoginImmediately') })) openSignIn()
}

/** Says why something did not come about; without a reason, nothing answered. A session that has ended can be renewed at once. */
export const showFaultOrSignIn = async (reason?: string) => {
  if (!reason || isSigningIn() || !isSessionOver(reason)) return showFault(reason || $t('noNetwork'))
  if (await askModal({ content: reason, confirmText: $t('LoginImmediately') })) openSignIn()
}

/** Says what went wrong with a request: the service's reason, or `fallback` where it gives none, or that nothing answered. */
export const showAnswerFault = (answer?: Outcome, fallback = $t('systemError')) =>
  showFaultOrSignIn(answer && (reasonOf(answer) || fallback))

/** For what only members can do. Guests are told why they should sign in; when they are back, they tap again. */
export const forMember = async (reason: string, act: () => unknown) => {
  if (isSignedIn() && !isSessionOver()) return act()
  const willing = await askModal({
    title: $t('tips'),
    content: reason,
    cancelText: $t('cancel'),
    confirmText: $t('LoginImmediately'),
  })
  if (willing) openSignIn()
}

/** The same for all of a domain: `const asMember = membersOnly('golfNeedLoginTips')`. */
export const membersOnly = (reason: TextKey) => (act: () => unknown) => forMember($t(reason), act)

/** Whether a member is signed in. If not, offers to, unless asked silently; the answer does not wait for that. */
export const $isLogin = (label = '', silent = false) => {
  const signedIn = isSignedIn()
  if (!signedIn && !silent) void offerSignIn(label)
  return signedIn
}
