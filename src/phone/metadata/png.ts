import { textAt } from './bytes'
import { orientationOnly } from './exif'

/** The chunks that a reader can't ignore, and those that affect the colours, the size or the animation. */
const picture = /^[A-Z]|^(tRNS|gAMA|cHRM|sRGB|iCCP|cICP|mDCV|cLLI|sBIT|bKGD|hIST|sPLT|pHYs|acTL|fcTL|fdAT)$/

const checksum = (bytes: number[]) => {
  let rest = ~0
  for (const byte of bytes) {
    rest ^= byte
    for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? (rest >>> 1) ^ 0xedb88320 : rest >>> 1
  }
  return ~rest
}

const chunk = (type: string, data: number[]) => {
  const body = [...new TextEncoder().encode(type), ...data]
  const bytes = new Uint8Array([0, 0, 0, data.length, ...body, 0, 0, 0, 0])
  new DataView(bytes.buffer).setInt32(4 + body.length, checksum(body))
  return bytes
}

/** Without metadata, except for the orientation, and without anything that follows the image. */
export const cleanPng = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  const parts = [bytes.subarray(0, 8)]
  for (let at = 8; at + 8 <= bytes.length;) {
    const type = textAt(bytes, at + 4, 4)
    const next = at + 12 + view.getUint32(at)
    const orientation = type === 'eXIf' && orientationOnly(view, at + 8)
    if (picture.test(type)) parts.push(bytes.subarray(at, next))
    else if (orientation) parts.push(chunk(type, orientation))
    if (type === 'IEND') break
    at = next
  }
  return parts
}
