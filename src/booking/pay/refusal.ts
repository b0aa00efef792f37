import { $t } from '@/locales'
import { askModal, showFault } from '@/phone/notices'
import { openPage } from '@/phone/pages'
import { showFaultOrSignIn } from '@/service/sign-in'
import { $errorCodeTips, isKnownCode } from '@/service/tips'
import { appPages } from '../app-pages'
import type { Refusal } from './pay-page'

/** Shows why a payment was refused, or a general message without a reason. */
export const showPaymentRefusal = ({ reason, code }: Refusal = {}) => {
  if (reason && !reason.includes('Code')) return void showFaultOrSignIn(reason)
  const known = [reason, code].find(isKnownCode)
  if (known === undefined) showFault($t('payFailedPleaseAgain'))
  else $errorCodeTips(known)
}

/** Asks after a wrong password whether to try again. If not, opens the page to set a new password. */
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
