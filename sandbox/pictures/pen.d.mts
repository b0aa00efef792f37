/** Random numbers that are always the same for the same seed. */
export interface Chance {
  between(low: number, high: number): number
  whole(low: number, high: number): number
  pick<T>(list: readonly T[]): T
  chance(share: number): boolean
}
export function dice(seed: string | number): Chance
