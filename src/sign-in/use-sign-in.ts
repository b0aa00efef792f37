import { goBackPast, openPages, switchTab, usePage } from '@/phone/pages'
import { memberPages } from '@/member/pages'
import { askOpenId, renewOpenId } from '@/service/open-id'
import { noAnswer, succeeded } from '@/service/requests'
import { completeSignIn } from '@/service/session'
import { showAnswerFault } from '@/service/sign-in'
import { signInProof } from '@/service/sign-in-proof'
import { useSubmit } from '@/ui/submit'
import { guestPages } from './pages'
import { askSignIn, type SignedIn } from './service'

export const openMemberCentre = () => switchTab(memberPages.memberCentre)

/** Returns to the page that required the sign-in, or else to the member centre. */
export const returnToCaller = () => goBackPast(guestPages) || openMemberCentre()

/** New members also return to that page, but go to the member centre if it is a tab. */
export const leaveRegistration = () => {
  const caller = [...openPages.value].reverse().find(({ row }) => !guestPages.includes(row))
  return caller?.row.tab ? openMemberCentre() : returnToCaller()
}

export const signInWithPassword = (account: string, password: string) =>
  askSignIn('LOGIN', { authCode: '', uuid: '', account, password })

/** `phone` includes the dialling code. */
export const signInWithCode = (phone: string, digits: string) =>
  askSignIn('SMS_LOGIN', { uuid: '', phone, login_sms_code: digits, salt_str: signInProof(phone, digits) })

interface SignInSteps<Given extends unknown[]> {
  ask: (...given: Given) => Promise<SignedIn>
  /** By default, returns to the page that required the sign-in. */
  onSuccess?: () => unknown
  /** Loading text. */
  waiting?: string
}

/** Submits any kind of sign-in. Leaving the page cancels it. */
export const useSignIn = <Given extends unknown[]>({
  ask,
  onSuccess = returnToCaller,
  waiting,
}: SignInSteps<Given>) => {
  const { isOnTop } = usePage()
  return useSubmit(async (...given: Given) => {
    const openId = askOpenId()
    const answer = await ask(...given).catch(noAnswer)
    if (!isOnTop()) return
    if (!answer?.token || !succeeded(answer)) return showAnswerFault(answer)
    if (!(await completeSignIn(answer.token, isOnTop))) return
    void renewOpenId(openId)
    onSuccess()
  }, waiting)
}
