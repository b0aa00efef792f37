import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { $errorCodeTips, isKnownCode } from '@/service/tips'
import type { Refusal } from './pay-page'

/** Says why a payment was refused. There is always something to say. */
export const tellRefusal = ({ reason, code }: Refusal = {}) => {
  if (reason && !reason.includes('Code')) return showToast(reason)
  const known = [reason, code].find(isKnownCode)
  if (known === undefined) showToast($t('payFailedPleaseAgain'))
  else $errorCodeTips(known)
}
