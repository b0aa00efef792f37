import { $t } from '@/locales'
import { askModal, showFault } from '@/phone/notices'
import { openPage } from '@/phone/pages'
import { showFaultOrSignIn } from '@/service/sign-in'
import { $errorCodeTips, isKnownCode } from '@/service/tips'
import { appPages } from '../app-pages'
import type { Refusal } from './pay-page'

/** Says why a payment was refused. There is always something to say. */
export const showPaymentRefusal = ({ reason, code }: Refusal = {}) => {
  if (reason && !reason.includes('Code')) return void showFaultOrSignIn(reason)
  const known = [reason, code].find(isKnownCode)
  if (known === undefined) showFault($t('payFailedPleaseAgain'))
  else $errorCodeTips(known)
}

/** After a wrong password of the prepaid card: whether it is to be typed again. Otherwise a new one can be set. */
export const wantsToRetry = async (reason?: string) => {
  const again = await askModal({
    title: $t('tips'),
    content: reason || $t('WrongPaymentPassword'),
    confirmText: $t('retry'),
    cancelText: $t('ResetPaymentPassword'),
  })
  if (!again) openPage(appPages.payPassword)
  return again
}
