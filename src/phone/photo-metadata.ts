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

const placeTag = 0x8825
/** How many bytes a value takes, by the code of its kind. */
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/** Empties the list of what a record says of the place, with the values that stand elsewhere. */
const wipePlace = (view: DataView, tiff: number) => {
  const little = view.getUint16(tiff) === 0x4949
  const wipe = (from: number, length: number) => new Uint8Array(view.buffer, from, length).fill(0)
  const entries = (list: number) =>
    Array.from({ length: view.getUint16(list, little) }, (_, place) => list + 2 + 12 * place)
  const pointer = entries(tiff + view.getUint32(tiff + 4, little)).find(at => view.getUint16(at, little) === placeTag)
  if (pointer === undefined) return
  const list = tiff + view.getUint32(pointer + 8, little)
  for (const at of entries(list)) {
    const length = (sizes[view.getUint16(at + 2, little)] ?? 0) * view.getUint32(at + 4, little)
    if (length > 4) wipe(tiff + view.getUint32(at + 8, little), length)
    wipe(at, 12)
  }
  wipe(list, 2)
}

/** Other kinds of pictures count on where each of their bytes stands: nothing is cut out of them. */
const withoutPlace = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  for (let at = bytes.indexOf(0x2a); at >= 0; at = bytes.indexOf(0x2a, at + 1)) {
    const begins = [at - 2, at - 3].find(
      from => from >= 0 && [0x49492a00, 0x4d4d002a].includes(from + 4 <= bytes.length ? view.getUint32(from) : 0),
    )
    try {
      if (begins !== undefined) wipePlace(view, begins)
    } catch {
      // It only looked like a record.
    }
  }
  return [bytes]
}

const otherKinds = ['image/heic', 'image/heif', 'image/avif', 'image/webp']

export const stripMetadata = async (file: File) => {
  const clean = (await isJpeg(file)) ? partsOf : otherKinds.includes(file.type) ? withoutPlace : undefined
  return clean ? new File(clean(new Uint8Array(await file.arrayBuffer())), file.name, { type: file.type }) : file
}
