import { isGolf } from '../golf/order/booking'
import { allOrders, type Order } from './order'

const phoneOf = (order: Order) => (isGolf(order) ? order.contact.phone : order.member.account.phone)

/** The orders for a phone number, given without its dialling code. */
export const ordersWithPhone = (number: string) => allOrders().filter(order => phoneOf(order).endsWith(number))
