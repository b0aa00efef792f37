import { md5 } from 'js-md5'
import { twoDigits } from './time-text'

/** MD5 as hexadecimal text. */
export const $md5 = (text: string) => md5(text)

/** Made of random bytes, since randomUUID is missing where the app is tried over plain HTTP. */
export const $uuid = {
  uuid: () => Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => twoDigits(byte.toString(16))).join(''),
}
