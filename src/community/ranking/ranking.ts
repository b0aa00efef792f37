import type { Flag } from '@/service/flags'
import type { RankedCourse, SubRegion } from './service'

/** Whose courses are ranked. The world has neither a number nor a name here. */
export interface Ranked {
  id: string | number
  type: Flag
  name: string
}
export const world: Ranked = { id: '', type: '', name: '' }
export const continent = (id: string | number, name: string): Ranked => ({ id, type: '-1', name })
export const region = ({ region_id, region_type, region_name }: SubRegion): Ranked => ({
  id: region_id,
  type: region_type,
  name: region_name,
})

const columns = { '-1': 'continent', 0: 'country', 1: 'province', 2: 'city' } as const
type Column = 'world' | (typeof columns)[keyof typeof columns]

/** What a region is sorted by is also the rank that shows. */
export const columnOf = ({ type }: Pick<Ranked, 'type'>): Column =>
  columns[String(type) as unknown as keyof typeof columns] ?? 'world'

export const rankText = (course: RankedCourse, column: Column) => {
  const rank = Number(course[column]) || 0
  return rank ? String(rank).padStart(2, '0') : ''
}

/** Courses that nobody has reviewed count as good ones. */
export const scoreOf = (score: Flag | undefined) => Number(score) || 4
