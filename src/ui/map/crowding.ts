/** The middle of something on the map, and its size, in pixels. */
export interface Box {
  x: number
  y: number
  width: number
  height: number
}

const overlap = (one: Box, other: Box) =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2

/** Tells which ones would cover another. The first in the list get their room first. */
export const findCrowded = (boxes: Box[]) => {
  const roomy: Box[] = []
  return boxes.map(box => {
    const crowded = roomy.some(other => overlap(box, other))
    if (!crowded) roomy.push(box)
    return crowded
  })
}
