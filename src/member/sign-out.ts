import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { endSession } from '@/service/session'

/** Nothing is said to the service: the session ends on the phone. */
export const signOut = () => {
  endSession()
  showToast($t('LoggingOutSuccessfully'), 'success')
}
