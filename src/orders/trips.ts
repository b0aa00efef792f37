import { reasonOf, succeeded } from '@/service/requests'
import { isSignedIn } from '@/service/session'
import { usePagedList } from '@/ui/list/paged-list'
import { verticalOf, type Trip } from './listed-orders'
import { askTrips } from './service'

/** Leaves out unknown kinds of orders, and days without any other. */
export const knownTrips = (days: Trip[][]) => days.map(trips => trips.filter(verticalOf)).filter(trips => trips.length)

/** The member's itinerary. The service sends the next five days at once. */
export const useTrips = () =>
  usePagedList<Trip[]>({
    manual: true,
    load: async () => {
      if (!isSignedIn()) return { rows: [], more: false }
      const answer = await askTrips('GET_MY_TRIP', { page: 1, rows: 5 })
      if (!succeeded(answer)) return { refused: reasonOf(answer) }
      return { rows: knownTrips(answer.data.list_v2 as Trip[][]), more: false }
    },
  })
