import { JSEncrypt } from 'jsencrypt'

const padding = 11
const bytesIn = (text: string) => new TextEncoder().encode(text).length
/** Characters beyond these come out garbled. */
const writable = /^[\0-\uD7FF\uE000-\uFFFF]*$/

/**
 * The service asks for this old RSA padding (PKCS #1 v1.5), and for MD5 in the proofs of sign-in and payment. Both are
 * weak today; they stay because the service reads nothing else, and HTTPS protects what is sent.
 */

/** With a public RSA key. Nothing where the key is none or the text does not fit into it. */
export const encrypt = (text: string, publicKey: string) => {
  const cipher = new JSEncrypt()
  cipher.setPublicKey(publicKey)
  const empty = cipher.encrypt('')
  const room = empty ? atob(empty).length - padding : 0
  return (writable.test(text) && bytesIn(text) <= room && cipher.encrypt(text)) || undefined
}
