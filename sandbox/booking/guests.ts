import { isGolf } from '../golf/order/booking'
import { allOrders, type Order } from './order'

/** Goes to the telephone of somebody who looks for their orders without an account; here it is the same for everybody. */
const sentCode = '202700'

const phoneOf = (order: Order) => (isGolf(order) ? order.contact.phone : order.member.account.phone)

/** The orders that were made with a number, which comes without its dialling code. */
export const ordersBehind = (number: string, code: string) =>
  code === sentCode && number.length > 6 ? allOrders().filter(order => phoneOf(order).endsWith(number)) : undefined
