import { textAt } from './bytes'

/** The user data in the boxes of a video, by the box that contains them. `mpvd` is the video of a moving photo. */
const userData: Record<string, string[]> = {
  '': ['uuid'],
  mpvd: [],
  moov: ['udta', 'meta', 'uuid'],
  trak: ['udta', 'meta'],
}

interface Box {
  type: string
  from: number
  to: number
  head: Uint8Array<ArrayBuffer>
}

const boxAt = async (file: Blob, from: number, limit: number): Promise<Box | undefined> => {
  const bytes = new Uint8Array(await file.slice(from, Math.min(from + 16, limit)).arrayBuffer())
  if (bytes.length < 8) return
  const view = new DataView(bytes.buffer)
  const short = view.getUint32(0)
  const isLong = short === 1 && bytes.length === 16
  const size = isLong ? Number(view.getBigUint64(8)) : short || limit - from
  const head = bytes.subarray(0, isLong ? 16 : 8)
  return size < head.length ? undefined : { type: textAt(bytes, 4, 4), from, to: Math.min(from + size, limit), head }
}

/** Reads only the heads of the boxes, as a video can be larger than the memory. */
const userDataIn = async (file: Blob, parent: string, from: number, limit: number): Promise<Box[]> => {
  const found: Box[] = []
  for (let box, at = from; (box = await boxAt(file, at, limit)); at = box.to)
    if (userData[parent]!.includes(box.type)) found.push(box)
    else if (box.type in userData) found.push(...(await userDataIn(file, box.type, at + box.head.length, box.to)))
  return found
}

/** An empty box of the same size, as videos refer to their images by offset. */
const emptied = ({ from, to, head }: Box) => {
  const bytes = new Uint8Array(to - from)
  bytes.set(head)
  bytes.set(new TextEncoder().encode('free'), 4)
  return bytes
}

/** The parts of a video without its user data, such as the place, the camera and the title. */
export const withoutUserData = async (file: Blob) => {
  const parts: BlobPart[] = []
  let at = 0
  for (const box of await userDataIn(file, '', 0, file.size)) {
    parts.push(file.slice(at, box.from), emptied(box))
    at = box.to
  }
  return [...parts, file.slice(at)]
}
