import { noAnswer } from '@/service/requests'
import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { is } from '@/service/flags'
import { askSignIn } from '../service'

/** Nothing where the service does not say it; then the person is told why. */
export const hasAccount = async (who: { phone: string } | { email: string }) => {
  const answer = await askSignIn('CHECK_REGISTER_STATUS', who).catch(noAnswer)
  const found = answer?.data?.is_reg
  if (found === undefined) showToast(answer?.reason || $t('noNetwork'))
  else return is(found, 1)
}
