/**
 * Cameras note in a JPEG where it was taken, and with what. None of that is for those who see the picture later, only
 * which way up it is. The picture itself is not drawn anew: many phones cannot do that with large ones.
 */

const start = 0xffd8
const end = 0xffd9
const scan = 0xffda
const exif = 0xffe1
const adobe = 0xffee

const textAt = (view: DataView, at: number, length: number) =>
  String.fromCharCode(...new Uint8Array(view.buffer, at, Math.min(length, view.byteLength - at)))

/** Colours depend on the profile, and on what one maker's programs note. */
const isNote = (view: DataView, mark: number, at: number) =>
  mark >= exif && mark <= 0xffef && mark !== adobe && textAt(view, at + 4, 11) !== 'ICC_PROFILE'

const orientationTag = 0x112

/** From 1, upright, to 8. */
const orientationAt = (view: DataView, tiff: number) => {
  const little = view.getUint16(tiff) === 0x4949
  const list = tiff + view.getUint32(tiff + 4, little)
  for (let entry = list + 2, left = view.getUint16(list, little); left--; entry += 12)
    if (view.getUint16(entry, little) === orientationTag) return view.getUint16(entry + 8, little)
}

/** A record that says nothing but this. */
const orientationRecord = (orientation = 1) =>
  // prettier-ignore
  new Uint8Array([
    0xff, 0xe1, 0, 34, ...new TextEncoder().encode('Exif\0\0MM\0*'), 0, 0, 0, 8,
    0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0,
  ])

/** Where the picture's data end: at the next mark that is none of their own. */
const afterScan = (bytes: Uint8Array, from: number) => {
  let at = bytes.indexOf(0xff, from)
  while (at >= 0 && (bytes[at + 1] === 0 || (bytes[at + 1]! >= 0xd0 && bytes[at + 1]! <= 0xd7)))
    at = bytes.indexOf(0xff, at + 2)
  return at < 0 ? bytes.length : at
}

const inPlaceOf = (view: DataView, at: number) => {
  if (textAt(view, at + 4, 4) !== 'Exif') return []
  try {
    return [orientationRecord(orientationAt(view, at + 10))]
  } catch {
    return []
  }
}

/** What follows the picture's end is left out, too: often a second picture with notes of its own. */
const partsOf = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  const parts = [bytes.subarray(0, 2)]
  for (let at = 2; at >= 2 && at + 4 <= bytes.length; at = bytes.indexOf(0xff, at)) {
    const mark = view.getUint16(at)
    if (mark === end) break
    const next = mark === 0xffff ? at + 1 : at + 2 + view.getUint16(at + 2)
    const until = mark === scan ? afterScan(bytes, next) : next
    parts.push(...(isNote(view, mark, at) ? inPlaceOf(view, at) : [bytes.subarray(at, until)]))
    at = until
  }
  return [...parts, new Uint8Array([0xff, 0xd9])]
}

const isJpeg = async (file: File) => {
  const head = await file.slice(0, 2).arrayBuffer()
  return head.byteLength === 2 && new DataView(head).getUint16(0) === start
}

export const withoutNotes = async (file: File) => {
  if (!(await isJpeg(file))) return file
  const parts = partsOf(new Uint8Array(await file.arrayBuffer()))
  return new File(parts, file.name, { type: file.type })
}
