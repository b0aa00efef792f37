import { isGolf } from '../golf/order/booking'
import { allOrders, type Order } from './order'

const phoneOf = (order: Order) => (isGolf(order) ? order.contact.phone : order.member.account.phone)

/** The orders that were made with a number, which comes without its dialling code. */
export const ordersBehind = (number: string) => allOrders().filter(order => phoneOf(order).endsWith(number))
