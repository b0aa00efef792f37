import { ref, shallowRef } from 'vue'
import type { StateTab } from '@/booking/order/order-state'
import type { OrderList } from '@/booking/order-tab'
import { scrollPageTo } from '@/phone/layout'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { fetchOrders, hasOrders } from './fetch-orders'
import { verticalOf, type ListedOrder } from './listed-orders'
import { orderTypes, type OrderType } from './order-types'
import { useFilteredList } from './filtered-list'

/** Whether the service filters the list by state. The other lists are filtered here. */
const isFilteredByService = ({ code }: OrderType) => !!verticalOf({ order_types: code })?.fetch

const join = (pages: ListPage<ListedOrder>[]): ListPage<ListedOrder> =>
  pages.reduce((all, next) =>
    'refused' in all ? all : 'refused' in next ? next : { rows: [...all.rows, ...next.rows], more: next.more },
  )

/** The orders of one type, filtered by state. */
export const useOrderList = () => {
  const type = shallowRef(orderTypes[0])
  const tab = ref<StateTab>()
  let loadedPages = 0
  let latest = 0

  const all = usePagedList<ListedOrder>({
    manual: true,
    load: async nth => {
      const mine = ++latest
      if (!hasOrders()) return { rows: [], more: false }
      // A refresh loads as many pages as before, so that the list keeps its scroll position.
      const first = nth > 1 ? loadedPages + 1 : 1
      const last = nth > 1 || !all.rows.length ? first : loadedPages
      const pages = Array.from({ length: last - first + 1 }, (_, place) => first + place)
      const found = join(await Promise.all(pages.map(page => fetchOrders(type.value.code, page, tab.value))))
      // The list drops stale responses, so their pages don't count.
      if ('rows' in found && mine === latest) loadedPages = last
      return found
    },
  })

  const list = useFilteredList(all, row => {
    const state = verticalOf(row)?.stateOf(row)
    return !!state && (!type.value.ahead || !tab.value || isFilteredByService(type.value) || state.tab === tab.value)
  })

  const chooseType = (chosen: OrderType) => {
    type.value = chosen
    if (isFilteredByService(chosen)) tab.value = undefined
    void all.reload()
    void scrollPageTo(0, 0)
  }
  /** Keeps the chosen type if its orders are in this list. The caller refreshes the list. */
  const chooseList = (selected: OrderList) => {
    const isRental = ({ code }: OrderType) => code === 'CARRENTAL_ORDER'
    if (isRental(type.value) === (selected === 'rentals')) return
    type.value = selected === 'rentals' ? orderTypes.find(isRental)! : orderTypes[0]
    tab.value = undefined
    all.clear()
  }
  const chooseTab = (chosen?: StateTab) => {
    tab.value = chosen
    if (isFilteredByService(type.value)) void all.reload()
    void scrollPageTo(0, 0)
  }
  return { type, tab, list, chooseType, chooseTab, chooseList, reload: all.reload }
}
