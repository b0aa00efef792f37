import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { succeeded, type Outcome } from './requests'

/** The answer, where the service says yes. Otherwise the person is told why not. */
export const granted = async <Body extends Outcome>(asked: Promise<Body>) => {
  const answer = await asked.catch(() => undefined)
  if (answer && succeeded(answer)) return answer
  showToast(answer?.reason || answer?.msg || $t('noNetwork'))
}
