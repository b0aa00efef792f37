import { withoutUserData } from './boxes'
import { textAt } from './bytes'
import { overwriteLocation } from './in-place'
import { cleanJpeg } from './jpeg'
import { cleanPng } from './png'

type Clean = (file: Blob) => Promise<BlobPart[]>

const whole =
  (clean: (bytes: Uint8Array<ArrayBuffer>) => BlobPart[]): Clean =>
  async file =>
    clean(new Uint8Array(await file.arrayBuffer()))

const inPlace = whole(overwriteLocation)

/** By how files begin, as their type can be missing. */
const formats: [begin: RegExp, Clean][] = [
  [/^\xff\xd8/, whole(cleanJpeg)],
  [/^\x89PNG/, whole(cleanPng)],
  [/^(II\*\0|MM\0\*|RIFF....WEBP)/s, inPlace],
  // HEIC and AVIF, which are built like videos and can contain one
  [/^....ftyp(hei|hev|mi[af]|msf|avi)/s, async file => inPlace(new Blob(await withoutUserData(file)))],
  // MP4 and MOV
  [/^....(ftyp|moov|mdat|wide|free|skip)/s, withoutUserData],
]

/**
 * Removes the place from photos and videos, and other metadata where that is possible, but not the orientation. The
 * image itself isn't encoded again, as many phones fail to do that with large ones.
 */
export const stripMetadata = async (file: File) => {
  const begin = textAt(new Uint8Array(await file.slice(0, 12).arrayBuffer()), 0, 12)
  const clean = formats.find(([format]) => format.test(begin))?.[1]
  return clean ? new File(await clean(file), file.name, { type: file.type }) : file
}
