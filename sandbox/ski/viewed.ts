import type { ViewedItem } from '@/home/service'
import type { Say } from '../words'
import { hotResort, ratingOf } from './records'
import { resortOf } from './resorts'

/** "SKIING 12" as the home tab shows it. Undefined for other types. */
export const viewedResort = (thing: string, say: Say): ViewedItem | undefined => {
  const [type = '', id = ''] = thing.split(' ')
  const resort = type === 'SKIING' && resortOf(id)
  if (!resort) return
  const { score, count } = ratingOf(resort)
  return { type, id: resort.id, name: say(resort.name), img: hotResort(resort, say).image, score, review_num: count }
}
