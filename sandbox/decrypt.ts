import { constants, privateDecrypt } from 'node:crypto'

/** Removes the PKCS #1 v1.5 padding (0, 2, non-zero bytes, 0) itself, as Node refuses to. */
export const decrypt = (privateKey: string, text: string) => {
  try {
    const block = privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(text, 'base64'))
    return block[0] === 0 && block[1] === 2 ? block.subarray(block.indexOf(0, 2) + 1).toString() : ''
  } catch {
    return ''
  }
}
