import { is } from '@/service/flags'
import { noAnswer, reasonOf, succeeded } from '@/service/requests'
import { tellFault } from '@/service/sign-in'
import { askSignIn } from '../service'

/** Nothing where the service does not tell; then the page says why. Of those without an account it may say nothing more. */
export const hasAccount = async (who: { phone: string } | { email: string }) => {
  const answer = await askSignIn('CHECK_REGISTER_STATUS', who).catch(noAnswer)
  const found = answer?.data?.is_reg
  if (answer?.data && (found !== undefined || succeeded(answer) || !reasonOf(answer))) return is(found, 1)
  void tellFault(answer)
}
