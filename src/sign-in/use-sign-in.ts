import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { goBackPast, switchTab, usePage } from '@/phone/pages'
import { memberPages } from '@/member/pages'
import { renewOpenId } from '@/service/open-id'
import { succeeded } from '@/service/requests'
import { completeSignIn } from '@/service/session'
import { signInProof } from '@/service/sign-in-proof'
import { useSubmit } from '@/ui/submit'
import { signInPages } from './pages'
import { askSignIn, type SignedIn } from './service'

export const toMemberCentre = () => switchTab(memberPages.memberCentre)

/** Back to the page that wanted a member, past every other way in. */
export const toAsker = () => goBackPast(Object.values(signInPages)) || toMemberCentre()

export const withPassword = (account: string, password: string) =>
  askSignIn('LOGIN', { authCode: '', uuid: '', account, password })

/** `phone` is the dialling code and the number in one. */
export const withCode = (phone: string, digits: string) =>
  askSignIn('SMS_LOGIN', { uuid: '', phone, login_sms_code: digits, salt_str: signInProof(phone, digits) })

interface Way<Given extends unknown[]> {
  ask: (...given: Given) => Promise<SignedIn>
  /** Where a new member goes on. */
  arrive: () => unknown
  /** What the page says meanwhile. */
  waiting?: string
}

/** The step from a proof to a member who is signed in, in whatever way. Whoever leaves the page meanwhile has given up. */
export const useSignIn = <Given extends unknown[]>({ ask, arrive, waiting }: Way<Given>) => {
  const { isOnTop } = usePage()
  return useSubmit(async (...given: Given) => {
    void renewOpenId()
    const answer = await ask(...given).catch(() => undefined)
    if (!answer?.token || !succeeded(answer)) return showToast(answer?.reason || answer?.msg || $t('noNetwork'))
    if (isOnTop() && (await completeSignIn(answer.token)) && isOnTop()) arrive()
  }, waiting)
}
