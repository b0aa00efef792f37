interface Point {
  x: number
  y: number
}

/** Centre and size of a button on the map, in pixels. */
interface Box extends Point {
  width: number
  height: number
  /** Always stays at full size. */
  fixed?: boolean
  /** Always a dot. */
  unfit?: boolean
}

const overlap = (one: Box, other: Box) =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2

/** Margin at the sides of the map. */
const edge = 4

/** The size of a dot with its margin. */
const dotSize = 16
const dotAt = ({ x, y }: Point): Box => ({ x, y, width: dotSize, height: dotSize })

/** The dot where it is if nothing covers it, else at the nearest free position beside the button that does. */
const beside = (dot: Box, taken: Box[], mapWidth: number) => {
  const cover = taken.find(other => overlap(dot, other))
  if (!cover) return dot
  const [wide, high] = [(cover.width + dotSize) / 2, (cover.height + dotSize) / 2]
  const far = ({ x, y }: Point) => Math.hypot(x - dot.x, y - dot.y)
  return (
    [
      { x: dot.x, y: cover.y - high },
      { x: dot.x, y: cover.y + high },
      { x: cover.x - wide, y: dot.y },
      { x: cover.x + wide, y: dot.y },
    ]
      .map(dotAt)
      .sort((one, other) => far(one) - far(other))
      .find(place => place.x > edge && place.x < mapWidth - edge && !taken.some(other => overlap(place, other))) ?? dot
  )
}

const isCut = ({ x, width }: Box, mapWidth: number) =>
  Math.abs(x - mapWidth / 2) < (mapWidth + width) / 2 && Math.abs(x - mapWidth / 2) > (mapWidth - width) / 2 - edge

/** For each box that would overlap another or the map's edge, the position of its dot. Earlier boxes have priority. */
export const findCrowded = (boxes: Box[], mapWidth = Infinity): (Point | undefined)[] => {
  const taken = boxes.filter(({ fixed }) => fixed)
  const crowded = boxes.map(box => {
    if (box.fixed) return false
    if (box.unfit || isCut(box, mapWidth) || taken.some(other => overlap(box, other))) return true
    taken.push(box)
    return false
  })
  return boxes.map((box, index) => {
    if (!crowded[index]) return
    const dot = beside(dotAt(box), taken, mapWidth)
    taken.push(dot)
    return { x: dot.x, y: dot.y }
  })
}
