import type { Id } from '@/service/id'

/** A region, or another kind of place that a search can find. */
export interface ChosenPlace<Kind extends string = string> {
  /** Can be missing in stored places. */
  id?: Id
  name: string
  type: 'region' | Kind
}

/** Shape for `stored`. Leaves out `id`, which may be a number or text. */
export const storedPlace = { name: '', type: '' } as const
