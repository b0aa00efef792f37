import type { Flag } from '@/service/flags'
import type { RankedCourse, SubRegion } from './service'

/** The region whose courses are ranked. The world has neither an id nor a name. */
export interface RankedRegion {
  id: string | number
  type: Flag
  name: string
}
export const world: RankedRegion = { id: '', type: '', name: '' }
export const continent = (id: string | number, name: string): RankedRegion => ({ id, type: '-1', name })
export const region = ({ region_id, region_type, region_name }: SubRegion): RankedRegion => ({
  id: region_id,
  type: region_type,
  name: region_name,
})

const columns = { '-1': 'continent', 0: 'country', 1: 'province', 2: 'city' } as const
type Column = 'world' | (typeof columns)[keyof typeof columns]

/** The rank by which a region's courses are sorted, and which is shown. */
export const columnOf = ({ type }: Pick<RankedRegion, 'type'>): Column =>
  columns[String(type) as unknown as keyof typeof columns] ?? 'world'

export const rankText = (course: RankedCourse, column: Column) => {
  const rank = Number(course[column]) || 0
  return rank ? String(rank).padStart(2, '0') : ''
}

/** Courses without reviews get a good score. */
export const scoreOf = (score: Flag | undefined) => Number(score) || 4
