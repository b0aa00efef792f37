import { encrypt } from '@/service/encrypt'
import { settings } from '@/service/settings'

/** There is only a key for first passwords. */
const $getPublicKeyByType = (kind = '') =>
  ['resetPhonePwd', 'resetEmailPwd'].includes(kind) ? settings.passwordKey : undefined

/** Undefined if the password can't be encrypted: don't send anything then. */
export const encryptPassword = (password: string, kind: 'resetPhonePwd' | 'resetEmailPwd') =>
  encrypt(password, $getPublicKeyByType(kind) ?? '')
