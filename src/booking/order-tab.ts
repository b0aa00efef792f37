import { switchTab } from '@/phone/pages'
import { appPages } from './app-pages'

/** Rentals have a list of their own in the order tab; the list of all orders lacks them. */
export type OrderList = 'rentals' | 'others'

let wanted: OrderList | undefined

/** The order tab shows this list when it appears next. */
export const showNext = (list: OrderList = 'others') => {
  wanted = list
}
export const takeWantedList = () => {
  const list = wanted
  wanted = undefined
  return list
}

export const openOrders = (list?: OrderList) => {
  showNext(list)
  return switchTab(appPages.myOrders)
}
