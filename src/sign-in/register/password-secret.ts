import { encrypt } from '@/service/encrypt'
import { settings } from '@/service/settings'

/** The key for a first password; there is none for anything else. */
const $getPublicKeyByType = (kind = '') =>
  ['resetPhonePwd', 'resetEmailPwd'].includes(kind) ? settings.passwordKey : undefined

/** Nothing where the password cannot be written: then nothing may be sent. */
export const passwordSecret = (password: string, kind: 'resetPhonePwd' | 'resetEmailPwd') =>
  encrypt(password, $getPublicKeyByType(kind) ?? '')
