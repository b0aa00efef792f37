/**
 * Removes location and camera data from photos, but not their orientation. The image itself isn't encoded again, as
 * many phones fail to do that with large ones.
 */

const start = 0xffd8
const end = 0xffd9
const scan = 0xffda
const exif = 0xffe1
const adobe = 0xffee

const textAt = (view: DataView, at: number, length: number) =>
  String.fromCharCode(...new Uint8Array(view.buffer, at, Math.min(length, view.byteLength - at)))

/** Keeps the colour profile and the Adobe segment, as both affect the colours. */
const isMetadata = (view: DataView, marker: number, at: number) =>
  marker >= exif && marker <= 0xffef && marker !== adobe && textAt(view, at + 4, 11) !== 'ICC_PROFILE'

const orientationTag = 0x112

/** From 1 (upright) to 8. */
const orientationAt = (view: DataView, tiff: number) => {
  const little = view.getUint16(tiff) === 0x4949
  const list = tiff + view.getUint32(tiff + 4, little)
  for (let entry = list + 2, left = view.getUint16(list, little); left--; entry += 12)
    if (view.getUint16(entry, little) === orientationTag) return view.getUint16(entry + 8, little)
}

/** An Exif segment with nothing but the orientation. */
const orientationRecord = (orientation = 1) =>
  // prettier-ignore
  new Uint8Array([
    0xff, 0xe1, 0, 34, ...new TextEncoder().encode('Exif\0\0MM\0*'), 0, 0, 0, 8,
    0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0,
  ])

/** The end of the image data: the next marker that isn't part of them. */
const afterScan = (bytes: Uint8Array, from: number) => {
  let at = bytes.indexOf(0xff, from)
  while (at >= 0 && (bytes[at + 1] === 0 || (bytes[at + 1]! >= 0xd0 && bytes[at + 1]! <= 0xd7)))
    at = bytes.indexOf(0xff, at + 2)
  return at < 0 ? bytes.length : at
}

const replacementFor = (view: DataView, at: number) => {
  if (textAt(view, at + 4, 4) !== 'Exif') return []
  try {
    return [orientationRecord(orientationAt(view, at + 10))]
  } catch {
    return []
  }
}

/** Leaves out whatever follows the image, often a second one with metadata of its own. */
const partsOf = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  const parts = [bytes.subarray(0, 2)]
  for (let at = 2; at >= 2 && at + 4 <= bytes.length; at = bytes.indexOf(0xff, at)) {
    const marker = view.getUint16(at)
    if (marker === end) break
    const next = marker === 0xffff ? at + 1 : at + 2 + view.getUint16(at + 2)
    const until = marker === scan ? afterScan(bytes, next) : next
    parts.push(...(isMetadata(view, marker, at) ? replacementFor(view, at) : [bytes.subarray(at, until)]))
    at = until
  }
  return [...parts, new Uint8Array([0xff, 0xd9])]
}

const isJpeg = async (file: File) => {
  const head = await file.slice(0, 2).arrayBuffer()
  return head.byteLength === 2 && new DataView(head).getUint16(0) === start
}

const gpsTag = 0x8825
/** Bytes per value, by Exif type. */
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/** Clears the GPS entries of an Exif record, and the values that they point to. */
const wipeLocation = (view: DataView, tiff: number) => {
  const little = view.getUint16(tiff) === 0x4949
  const wipe = (from: number, length: number) => new Uint8Array(view.buffer, from, length).fill(0)
  const entries = (list: number) =>
    Array.from({ length: view.getUint16(list, little) }, (_, index) => list + 2 + 12 * index)
  const pointer = entries(tiff + view.getUint32(tiff + 4, little)).find(at => view.getUint16(at, little) === gpsTag)
  if (pointer === undefined) return
  const list = tiff + view.getUint32(pointer + 8, little)
  for (const at of entries(list)) {
    const length = (sizes[view.getUint16(at + 2, little)] ?? 0) * view.getUint32(at + 4, little)
    if (length > 4) wipe(tiff + view.getUint32(at + 8, little), length)
    wipe(at, 12)
  }
  wipe(list, 2)
}

/** Other formats refer to data by its offset, so the location is overwritten instead of cut out. */
const withoutLocation = (bytes: Uint8Array<ArrayBuffer>) => {
  const view = new DataView(bytes.buffer)
  for (let at = bytes.indexOf(0x2a); at >= 0; at = bytes.indexOf(0x2a, at + 1)) {
    const begins = [at - 2, at - 3].find(
      from => from >= 0 && [0x49492a00, 0x4d4d002a].includes(from + 4 <= bytes.length ? view.getUint32(from) : 0),
    )
    try {
      if (begins !== undefined) wipeLocation(view, begins)
    } catch {
      // Not an Exif record after all.
    }
  }
  return [bytes]
}

const otherFormats = ['image/heic', 'image/heif', 'image/avif', 'image/webp']

export const stripMetadata = async (file: File) => {
  const clean = (await isJpeg(file)) ? partsOf : otherFormats.includes(file.type) ? withoutLocation : undefined
  return clean ? new File(clean(new Uint8Array(await file.arrayBuffer())), file.name, { type: file.type }) : file
}
