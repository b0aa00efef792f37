import { $t } from '@/locales'
import { guestCode } from '@/service/guest-lookup'
import { sentCode } from '@/ui/code/code'
import { askSignIn } from '../service'

/** What was sent last, for each thing that codes are for. */
export const sentCodes = {
  account: sentCode('codeTime'),
  password: sentCode('passwordCodeTime'),
  guest: guestCode,
  phoneToBind: sentCode('checkbindPhoneTime'),
  emailToBind: sentCode('checkbindEmailTime'),
}

/** To a phone, with which people then sign in. */
export const bySms = {
  fault: (phone: string) => (phone ? undefined : $t('pleaseFillPhone')),
  send: (phone: string) => askSignIn('GET_SMS_LOGIN_CODE', { phone }),
}

/** To an address that has no account yet. */
export const byEmail = {
  fault: (account: string) => (account ? undefined : $t('pleaseEnterEmail')),
  send: (account: string) => askSignIn('GET_EMAIL_CODE', { account }),
}
