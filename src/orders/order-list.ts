import { ref, shallowRef } from 'vue'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { fetchOrders, hasOrders, pageSizeOf } from './fetch-orders'
import type { StateTab } from '@/booking/order/order-state'
import { orderTypes, type OrderType } from './order-types'
import { usePartOf } from './part-of-list'
import type { ListedOrder } from './rows'
import { stateOf } from './state-of'

/** The service sends rented cars by their state; all others are told apart here. */
const isRental = ({ code }: OrderType) => code === 'CARRENTAL_ORDER'

const join = (pages: ListPage<ListedOrder>[]): ListPage<ListedOrder> =>
  pages.reduce((all, next) =>
    'refused' in all ? all : 'refused' in next ? next : { rows: [...all.rows, ...next.rows], more: next.more },
  )

/** The orders of one type, and of these the ones in the chosen state. */
export const useOrderList = () => {
  const type = shallowRef(orderTypes[0])
  const tab = ref<StateTab>()

  const all = usePagedList<ListedOrder>({
    waits: true,
    load: async nth => {
      if (!hasOrders()) return { rows: [], more: false }
      const there = Math.ceil(all.rows.length / pageSizeOf(type.value))
      // Asked anew, the list comes as far as it was: nobody loses their place in it.
      const pages = nth > 1 ? [there + 1] : Array.from({ length: there || 1 }, (_, place) => place + 1)
      return join(await Promise.all(pages.map(page => fetchOrders(type.value, page, tab.value))))
    },
  })

  const list = usePartOf(all, row => {
    const state = stateOf(row)
    return !!state && (!type.value.ahead || !tab.value || isRental(type.value) || state.tab === tab.value)
  })

  const chooseType = (chosen: OrderType) => {
    type.value = chosen
    if (isRental(chosen)) tab.value = undefined
    void all.reload()
  }
  const chooseTab = (chosen?: StateTab) => {
    tab.value = chosen
    if (isRental(type.value)) void all.reload()
  }
  return { type, tab, list, chooseType, chooseTab, forget: all.reload }
}
