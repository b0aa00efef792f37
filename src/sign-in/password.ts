import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { succeeded } from '@/service/requests'
import { askSignIn } from './service'

/** Gives the token of a new session; where there is none, the person is told why. `account` is an address, or a dialling code and number in one. */
export const askWithPassword = async (account: string, password: string) => {
  const answer = await askSignIn('LOGIN', { authCode: '', uuid: '', account, password }).catch(() => undefined)
  if (answer?.token && succeeded(answer)) return answer.token
  showToast(answer?.reason || $t('noNetwork'))
}
