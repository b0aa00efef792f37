import { ref, shallowRef } from 'vue'
import type { StateTab } from '@/booking/order/order-state'
import { scrollPageTo } from '@/phone/layout'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { fetchOrders, hasOrders } from './fetch-orders'
import { verticalOf, type ListedOrder } from './listed-orders'
import { orderTypes, type OrderType } from './order-types'
import { usePartOf } from './part-of-list'

/** Some lists are narrowed to one state by the service; the others are told apart here. */
const isNarrowed = ({ code }: OrderType) => !!verticalOf({ order_types: code })?.fetch

const join = (pages: ListPage<ListedOrder>[]): ListPage<ListedOrder> =>
  pages.reduce((all, next) =>
    'refused' in all ? all : 'refused' in next ? next : { rows: [...all.rows, ...next.rows], more: next.more },
  )

/** The orders of one type, and of these the ones in the chosen state. */
export const useOrderList = () => {
  const type = shallowRef(orderTypes[0])
  const tab = ref<StateTab>()
  let pagesThere = 0
  let latest = 0

  const all = usePagedList<ListedOrder>({
    waits: true,
    load: async nth => {
      const mine = ++latest
      if (!hasOrders()) return { rows: [], more: false }
      // Asked anew, the list comes as far as it was: nobody loses their place in it.
      const first = nth > 1 ? pagesThere + 1 : 1
      const last = nth > 1 || !all.rows.length ? first : pagesThere
      const pages = Array.from({ length: last - first + 1 }, (_, place) => first + place)
      const found = join(await Promise.all(pages.map(page => fetchOrders(type.value.code, page, tab.value))))
      // The list drops an answer that comes after a newer question, and its pages do not count.
      if ('rows' in found && mine === latest) pagesThere = last
      return found
    },
  })

  const list = usePartOf(all, row => {
    const state = verticalOf(row)?.stateOf(row)
    return !!state && (!type.value.ahead || !tab.value || isNarrowed(type.value) || state.tab === tab.value)
  })

  const chooseType = (chosen: OrderType) => {
    type.value = chosen
    if (isNarrowed(chosen)) tab.value = undefined
    void all.reload()
    void scrollPageTo(0, 0)
  }
  const chooseTab = (chosen?: StateTab) => {
    tab.value = chosen
    if (isNarrowed(type.value)) void all.reload()
    void scrollPageTo(0, 0)
  }
  return { type, tab, all, list, chooseType, chooseTab, forget: all.reload }
}
