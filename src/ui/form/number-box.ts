/** The rules of a count that is taken in steps between two bounds, or typed. */
export interface Bounds {
  min: number
  max: number
  step: number
}
export type Direction = 'plus' | 'minus'

/** Sums of decimals as people write them: 0.1 and 0.2 are 0.3. */
const exact = (value: number) => Number(value.toPrecision(12))

/** Nothing where the step would cross the bound ahead: it is refused whole. From beyond the other bound it comes back to it. */
export const stepped = (shown: number, direction: Direction, { min, max, step }: Bounds) => {
  const next = exact(direction === 'plus' ? shown + step : shown - step)
  if (direction === 'plus') return next > max ? undefined : Math.max(next, min)
  return next < min ? undefined : Math.min(next, max)
}

/** Nothing for a text that holds no number. */
export const typed = (text: string, { min, max }: Bounds) => {
  const value = text.trim() === '' ? NaN : Number(text)
  if (Number.isNaN(value)) return undefined
  return value > max ? max : value < min ? min : value
}
