import { is } from '@/service/flags'
import { noAnswer, reasonOf, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { askSignIn } from '../service'

/** Undefined, with an error shown, if the service doesn't say. Without an account, its flag may be missing. */
export const hasAccount = async (contact: { phone: string } | { email: string }) => {
  const answer = await askSignIn('CHECK_REGISTER_STATUS', contact).catch(noAnswer)
  const found = answer?.data?.is_reg
  if (answer?.data && (found !== undefined || succeeded(answer) || !reasonOf(answer))) return is(found, 1)
  void showAnswerFault(answer)
}
