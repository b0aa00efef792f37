import type { ViewedItem } from '@/home/service'
import { ratingOf } from '../reviews/generated'
import type { Say } from '../words'
import { picturesOf, routeOf } from './routes'

/** "CAR 12" as the home tab shows it. Undefined for other types. */
export const viewedRoute = (thing: string, say: Say): ViewedItem | undefined => {
  const [type = '', id = ''] = thing.split(' ')
  const route = type === 'CAR' && routeOf(id)
  if (!route) return
  const { score, count } = ratingOf('route', id)
  return { type, id: route.id, name: say(route.name), img: picturesOf(route)[0]!, score, review_num: count }
}
