import { goBackPast, openPages, switchTab, usePage } from '@/phone/pages'
import { memberPages } from '@/member/pages'
import { askOpenId, renewOpenId } from '@/service/open-id'
import { noAnswer, succeeded } from '@/service/requests'
import { completeSignIn } from '@/service/session'
import { tellFault } from '@/service/sign-in'
import { signInProof } from '@/service/sign-in-proof'
import { useSubmit } from '@/ui/submit'
import { waysIn } from './pages'
import { askSignIn, type SignedIn } from './service'

export const toMemberCentre = () => switchTab(memberPages.memberCentre)

/** Back to the page that wanted a member, past every other way in. */
export const toAsker = () => goBackPast(waysIn) || toMemberCentre()

/** New members go on there, too, but a tab has nothing that waits for them. */
export const welcome = () => {
  const asker = [...openPages.value].reverse().find(({ row }) => !waysIn.includes(row))
  return asker?.row.tab ? toMemberCentre() : toAsker()
}

export const withPassword = (account: string, password: string) =>
  askSignIn('LOGIN', { authCode: '', uuid: '', account, password })

/** `phone` is the dialling code and the number in one. */
export const withCode = (phone: string, digits: string) =>
  askSignIn('SMS_LOGIN', { uuid: '', phone, login_sms_code: digits, salt_str: signInProof(phone, digits) })

interface Way<Given extends unknown[]> {
  ask: (...given: Given) => Promise<SignedIn>
  /** Where the member goes on; back to the page that asked, unless said. */
  arrive?: () => unknown
  /** What the page says meanwhile. */
  waiting?: string
}

/** The step from a proof to a member who is signed in, in whatever way. Leaving the page meanwhile gives it up. */
export const useSignIn = <Given extends unknown[]>({ ask, arrive = toAsker, waiting }: Way<Given>) => {
  const { isOnTop } = usePage()
  return useSubmit(async (...given: Given) => {
    const openId = askOpenId()
    const answer = await ask(...given).catch(noAnswer)
    if (!isOnTop()) return
    if (!answer?.token || !succeeded(answer)) return tellFault(answer)
    if (!(await completeSignIn(answer.token, isOnTop))) return
    void renewOpenId(openId)
    arrive()
  }, waiting)
}
