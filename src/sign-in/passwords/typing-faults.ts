import { $t } from '@/locales'
import { hasPhoneRule, regPhone } from '@/service/phone-rules'
import type { PhoneNumber } from '../fields/phone-number'

/** Slips that no code need be sent for. Where we do not know better, the service judges: people must get back in. */

export const phoneFault = ({ code, number }: PhoneNumber) => {
  if (!number) return $t('pleaseFillPhone')
  if (hasPhoneRule(code) && !regPhone(number, code)) return $t('pleaseEnterConfirmMethod')
}

export const emailFault = (email: string) => {
  if (!email) return $t('pleaseEnterEmail')
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return $t('pleaseEnterConfirmEmail')
}
