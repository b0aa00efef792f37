interface Bounds {
  min: number
  max: number
  step: number
}
export type Direction = 'plus' | 'minus'

/** Avoids rounding errors: 0.1 + 0.2 is 0.3. */
const exact = (value: number) => Number(value.toPrecision(12))

/** Undefined if the step would exceed the bound ahead. From beyond the other bound, it returns to that one. */
export const stepped = (shown: number, direction: Direction, { min, max, step }: Bounds) => {
  const next = exact(direction === 'plus' ? shown + step : shown - step)
  if (direction === 'plus') return next > max ? undefined : Math.max(next, min)
  return next < min ? undefined : Math.min(next, max)
}

/** Undefined if the text is no number. */
export const typed = (text: string, { min, max }: Bounds) => {
  const value = text.trim() === '' ? NaN : Number(text.normalize('NFKC'))
  if (Number.isNaN(value)) return undefined
  return value > max ? max : value < min ? min : value
}
