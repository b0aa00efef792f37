interface Point {
  x: number
  y: number
}

/** The middle of something on the map, and its size, in pixels. */
export interface Box extends Point {
  width: number
  height: number
  /** It has its room before all others. */
  chosen?: boolean
}

const overlap = (one: Box, other: Box) =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2

/** Kept free at the sides of the map. */
const edge = 4

/** A dot, with a little room around it. */
const dotSize = 16
const dotAt = ({ x, y }: Point): Box => ({ x, y, width: dotSize, height: dotSize })

/** The dot itself where nothing covers it, else the nearest free place beside what does. */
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
  x >= 0 && x <= mapWidth && (x < width / 2 + edge || x > mapWidth - width / 2 - edge)

/** Where a dot stands for what would cover another one, or be cut by the map's edge. The first get their room first. */
export const findCrowded = (boxes: Box[], mapWidth = Infinity): (Point | undefined)[] => {
  const taken = boxes.filter(({ chosen }) => chosen)
  const crowded = boxes.map(box => {
    if (box.chosen) return false
    if (isCut(box, mapWidth) || taken.some(other => overlap(box, other))) return true
    taken.push(box)
    return false
  })
  return boxes.map((box, place) => {
    if (!crowded[place]) return
    const dot = beside(dotAt(box), taken, mapWidth)
    taken.push(dot)
    return { x: dot.x, y: dot.y }
  })
}
