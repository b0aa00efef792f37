import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { endSession } from '@/service/session'

/** The session ends only on the phone. The service isn't notified. */
export const signOut = () => {
  endSession()
  showToast($t('LoggingOutSuccessfully'), 'success')
}
