/** What a search for places shows of each that it finds. */
export interface FoundPlace {
  name: string
  icon: string
  /** Where it lies. */
  where?: string
  /** What stands out in the name, where that is not the typed text. */
  marked?: string
}
