import { $t, type TextKey } from '@/locales'
import { htmlLanguage } from '@/locales/languages'
import { labelled } from '@/locales/phrase'
import { askModal, showFault, type Question } from '@/phone/notices'
import { reasonOf, succeeded, type Outcome } from './requests'
import { isSessionOver, isSignedIn } from './session'

let openPage = () => {}
let isSigningIn = () => false

/** Called when the app starts, as this layer can't import the sign-in pages. */
export const setUpSignIn = (open: () => void, isOpen: () => boolean) => {
  openPage = open
  isSigningIn = isOpen
}
export const openSignIn = () => openPage()

/** Asks guests to sign in for what `label` names. In Chinese, label and reason form one sentence. */
export const memberReason = (label = '') => {
  const reason = $t('needToLogTips')
  return label && !htmlLanguage().startsWith('zh') ? labelled(label, reason) : label + reason
}

let isAsking = false
/** Asks only once at a time: several requests may be refused, or the page may appear again meanwhile. */
const offerSignIn = async (question: Question) => {
  if (isAsking) return
  isAsking = true
  const agreed = await askModal({ ...question, confirmText: $t('LoginImmediately') })
  isAsking = false
  if (agreed) openSignIn()
}

/** Shows why something failed; no reason means no answer. If the session has ended, offers to sign in instead. */
export const showFaultOrSignIn = async (reason?: string) => {
  if (!reason || isSigningIn() || !isSessionOver(reason)) return showFault(reason || $t('noNetwork'))
  await offerSignIn({ content: reason })
}

/**
 * Shows why a request failed: the service's reason or else `fallback`. Without an answer, says that there is no network. A
 * success that lacks what was asked for has no reason: its text says that all went well.
 */
export const showAnswerFault = (answer?: Outcome, fallback = $t('systemError')) =>
  showFaultOrSignIn(answer && ((!succeeded(answer) && reasonOf(answer)) || fallback))

/** Runs `act` for members. Guests are offered to sign in, and have to tap again afterwards. */
export const forMember = async (reason: string, act: () => unknown) => {
  if (isSignedIn() && !isSessionOver()) return act()
  await offerSignIn({ title: $t('tips'), content: reason })
}

/** `forMember` with a fixed reason: `const asMember = membersOnly('golfNeedLoginTips')`. */
export const membersOnly = (reason: TextKey) => (act: () => unknown) => forMember($t(reason), act)

/** Whether a member is signed in. Guests are also offered to sign in, unless `silent`; this returns without waiting. */
export const $isLogin = (label = '', silent = false) => {
  const signedIn = isSignedIn()
  if (!signedIn && !silent) void offerSignIn({ content: memberReason(label) })
  return signedIn
}
