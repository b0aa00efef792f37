import { succeeded } from '@/service/requests'
import { isSignedIn } from '@/service/session'
import { usePagedList } from '@/ui/list/paged-list'
import type { TripRow } from './rows'
import { askOrders } from './service'

/** What lies ahead of the member, day by day. The service sends the next five days in one piece. */
export const useTrips = () =>
  usePagedList<TripRow[]>({
    waits: true,
    load: async () => {
      if (!isSignedIn()) return { rows: [], more: false }
      const answer = await askOrders('GET_MY_TRIP', { page: 1, rows: 5 })
      return succeeded(answer) ? { rows: answer.data.list_v2 ?? [], more: false } : { refused: answer.reason ?? '' }
    },
  })
