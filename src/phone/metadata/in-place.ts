import { findText } from './bytes'
import { wipeLocation } from './exif'

const wipeExif = (bytes: Uint8Array<ArrayBuffer>, mark: string) => {
  const view = new DataView(bytes.buffer)
  for (let at = findText(bytes, mark); at >= 0; at = findText(bytes, mark, at + 1))
    try {
      wipeLocation(view, at)
    } catch {
      // Not an Exif record after all.
    }
}

const xmpEnd = '</rdf:RDF>'
const wipeXmp = (bytes: Uint8Array) => {
  for (let at = findText(bytes, '<rdf:RDF'); at >= 0; at = findText(bytes, '<rdf:RDF', at)) {
    const end = findText(bytes, xmpEnd, at)
    bytes.fill(0x20, at, end < 0 ? undefined : end + xmpEnd.length)
  }
}

/** For formats that refer to data by its offset: the location is overwritten instead of cut out. */
export const overwriteLocation = (bytes: Uint8Array<ArrayBuffer>) => {
  wipeExif(bytes, 'II*\0')
  wipeExif(bytes, 'MM\0*')
  wipeXmp(bytes)
  return [bytes]
}
