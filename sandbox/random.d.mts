/** Random numbers that are always the same for the same seed. */
export interface Random {
  between(low: number, high: number): number
  whole(low: number, high: number): number
  pick<T>(list: readonly T[]): T
  chance(share: number): boolean
  /** -1 or 1. */
  side(): -1 | 1
}
export function seededRandom(seed: string | number): Random
