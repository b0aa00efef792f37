const orientationTag = 0x112
const gpsTag = 0x8825
const cityTags = [0x83bb, 0x8649]
/** Bytes per value, by type. */
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/** Reads the record that begins at `start`. Positions in it count from there. */
const readerOf = (view: DataView, start: number) => {
  const little = view.getUint16(start) === 0x4949
  const short = (at: number) => view.getUint16(at, little)
  const long = (at: number) => view.getUint32(at, little)
  const entries = (list: number) => {
    const count = short(list)
    // Cameras write fewer than 100 entries. More are something else, such as pixels.
    return Array.from({ length: count > 1000 ? 0 : count }, (_, index) => list + 2 + 12 * index)
  }
  return { short, long, entries, first: entries(start + long(start + 4)) }
}

/** A record with nothing but the orientation of another one; undefined if that can't be read. */
export const orientationOnly = (view: DataView, start: number) => {
  try {
    const { short, first } = readerOf(view, start)
    const entry = first.find(at => short(at) === orientationTag)
    const orientation = entry ? short(entry + 8) : 1
    // prettier-ignore
    return [0x4d, 0x4d, 0, 0x2a, 0, 0, 0, 8, 0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0]
  } catch {
    return undefined
  }
}

/** Overwrites the GPS entries and the values that they point to, and other records that can name the city. */
export const wipeLocation = (view: DataView, start: number) => {
  const { short, long, entries, first } = readerOf(view, start)
  const wipe = (from: number, length: number) => new Uint8Array(view.buffer, from, length).fill(0)
  const wipeValue = (entry: number) => {
    const length = (sizes[short(entry + 2)] ?? 0) * long(entry + 4)
    if (length > 4) wipe(start + long(entry + 8), length)
  }
  first.filter(at => cityTags.includes(short(at))).forEach(wipeValue)
  const pointer = first.find(at => short(at) === gpsTag)
  if (pointer === undefined) return
  const list = start + long(pointer + 8)
  for (const entry of entries(list)) {
    wipeValue(entry)
    wipe(entry, 12)
  }
  wipe(list, 2)
}
