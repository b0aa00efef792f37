import { computed } from 'vue'
import { usePage } from '@/phone/pages'
import { usePagedList } from '@/ui/list/paged-list'
import { renew } from '@/ui/list/renew'

/** The order that a page is about, asked for at each appearance. What is shown stays until something newer has come. */
export const useOrder = <Order>(ask: () => Promise<{ order: Order } | { refused: string }>) => {
  const list = usePagedList<Order>({
    waits: true,
    load: async () => {
      const answer = await ask()
      return 'refused' in answer ? answer : { rows: [answer.order], more: false }
    },
  })
  const load = () => renew(list)
  usePage().onShow(load)
  return {
    order: computed(() => list.rows[0]),
    fault: computed(() => (list.face === 'failed' ? list.fault : undefined)),
    load,
  }
}
