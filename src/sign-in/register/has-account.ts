import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { is } from '@/service/flags'
import { noAnswer, reasonOf } from '@/service/requests'
import { askSignIn } from '../service'

/** Nothing where the service does not say it; then the person is told why. Of those without an account it may say nothing more. */
export const hasAccount = async (who: { phone: string } | { email: string }) => {
  const answer = await askSignIn('CHECK_REGISTER_STATUS', who).catch(noAnswer)
  const found = answer?.data?.is_reg
  const reason = answer && reasonOf(answer)
  if (answer?.data && (found !== undefined || !reason)) return is(found, 1)
  showFault(reason || $t('noNetwork'))
}
