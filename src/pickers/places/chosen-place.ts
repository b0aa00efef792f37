/** A region, or what a search of its own kind finds. */
export interface ChosenPlace<Kind extends string = string> {
  id: string
  name: string
  type: 'region' | Kind
}

/** For `stored`. The service writes identifiers as numbers or as texts, so they are no part of it. */
export const storedPlace = { name: '', type: '' } as const
