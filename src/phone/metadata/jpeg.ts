import { textAt } from './bytes'
import { orientationOnly } from './exif'

const end = 0xffd9
const scan = 0xffda
const exif = 0xffe1
const adobe = 0xffee
const comment = 0xfffe

/** Keeps the colour profile and the Adobe segment, as both affect the colours. */
const isMetadata = (bytes: Uint8Array, marker: number, at: number) =>
  marker === comment ||
  (marker >= exif && marker <= 0xffef && marker !== adobe && textAt(bytes, at + 4, 11) !== 'ICC_PROFILE')

/** The end of the image data: the next marker that isn't part of them. */
const afterScan = (bytes: Uint8Array, from: number) => {
  let at = bytes.indexOf(0xff, from)
  while (at >= 0 && (bytes[at + 1] === 0 || (bytes[at + 1]! >= 0xd0 && bytes[at + 1]! <= 0xd7)))
    at = bytes.indexOf(0xff, at + 2)
  return at < 0 ? bytes.length : at
}

const replacementFor = (bytes: Uint8Array, view: DataView, at: number) => {
  const orientation = textAt(bytes, at + 4, 4) === 'Exif' && orientationOnly(view, at + 10)
  return orientation
    ? [new Uint8Array([0xff, 0xe1, 0, 34, ...new TextEncoder().encode('Exif\0\0'), ...orientation])]
    : []
}

/** Without metadata, except for the orientation, and without a second image that follows the first. */
export const cleanJpeg = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  const parts = [bytes.subarray(0, 2)]
  for (let at = 2; at >= 2 && at + 4 <= bytes.length; at = bytes.indexOf(0xff, at)) {
    const marker = view.getUint16(at)
    if (marker === end) break
    const next = marker === 0xffff ? at + 1 : at + 2 + view.getUint16(at + 2)
    const until = marker === scan ? afterScan(bytes, next) : next
    parts.push(...(isMetadata(bytes, marker, at) ? replacementFor(bytes, view, at) : [bytes.subarray(at, until)]))
    at = until
  }
  return [...parts, new Uint8Array([0xff, 0xd9])]
}
