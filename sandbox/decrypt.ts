import { constants, privateDecrypt } from 'node:crypto'

/** Node refuses to take the padding off itself: a 0, a 2, anything but 0, then a 0 and the text. */
export const decrypt = (privateKey: string, text: string) => {
  try {
    const block = privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(text, 'base64'))
    return block[0] === 0 && block[1] === 2 ? block.subarray(block.indexOf(0, 2) + 1).toString() : ''
  } catch {
    return ''
  }
}
