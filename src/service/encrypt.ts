import { JSEncrypt } from 'jsencrypt'

const padding = 11
const bytesIn = (text: string) => new TextEncoder().encode(text).length
/** JSEncrypt garbles characters outside the Basic Multilingual Plane. */
const encodable = /^[\0-\uD7FF\uE000-\uFFFF]*$/

/**
 * The service requires this old RSA padding (PKCS #1 v1.5), and MD5 in the proofs of sign-in and payment. Both are weak
 * today, but the service accepts nothing else, and HTTPS protects the requests.
 */

/** Encrypts with a public RSA key. Undefined if the key is invalid or the text is too long for it. */
export const encrypt = (text: string, publicKey: string) => {
  const cipher = new JSEncrypt()
  cipher.setPublicKey(publicKey)
  const empty = cipher.encrypt('')
  const room = empty ? atob(empty).length - padding : 0
  return (encodable.test(text) && bytesIn(text) <= room && cipher.encrypt(text)) || undefined
}
