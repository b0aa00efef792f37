import { switchTab } from '@/phone/pages'
import { appPages } from './app-pages'

/** Rentals have a list of their own in the order tab; the list of all orders lacks them. */
export type OrderList = 'rentals' | 'others'

let selected: OrderList | undefined

/** Selects the list for the next time that the order tab appears. */
export const selectList = (list: OrderList = 'others') => {
  selected = list
}
export const takeSelectedList = () => {
  const list = selected
  selected = undefined
  return list
}

export const openOrders = (list?: OrderList) => {
  selectList(list)
  return switchTab(appPages.myOrders)
}
