import { $t } from '@/locales'
import { guestCode } from '@/service/guest-lookup'
import { sentCode } from '@/ui/verification-code/verification-code'
import { askSignIn } from '../service'

/** The last code sent for each purpose. */
export const sentCodes = {
  account: sentCode('codeTime'),
  password: sentCode('passwordCodeTime'),
  guest: guestCode,
  phoneToBind: sentCode('checkbindPhoneTime'),
  emailToBind: sentCode('checkbindEmailTime'),
}

/** Sends codes to phones, to sign in. */
export const bySms = {
  fault: (phone: string) => (phone ? undefined : $t('pleaseFillPhone')),
  send: (phone: string) => askSignIn('GET_SMS_LOGIN_CODE', { phone }),
}

/** Sends codes to email addresses that have no account yet. */
export const byEmail = {
  fault: (account: string) => (account ? undefined : $t('pleaseEnterEmail')),
  send: (account: string) => askSignIn('GET_EMAIL_CODE', { account }),
}
