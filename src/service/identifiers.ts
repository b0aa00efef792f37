import { md5 } from 'js-md5'
import { twoDigits } from './time-text'

/** In hexadecimal. */
export const $md5 = (text: string) => md5(text)

/** Made of random bytes, since `crypto.randomUUID` is missing when the app is served over plain HTTP. */
export const $uuid = {
  uuid: () => Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => twoDigits(byte.toString(16))).join(''),
}
