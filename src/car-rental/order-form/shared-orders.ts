import type { IsNew } from '@/booking/order/order-matching'
import { madeFrom, type Made, type OrderForm } from '@/booking/order/ordering'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { is } from '@/service/flags'
import { requireServiceAnswer, succeeded, type AnswerTo } from '@/service/requests'
import { rentalPay, rentalPayChina } from '../order/pay'
import { rentalOrderStates } from '../order/states'
import { asMember, carRentalPages } from '../pages'
import { maybeSameMoment, rentalOf } from '../rental'
import { askCarRental, type CarRentalCommands, type RentalOrder } from '../service'
import type { RentalWish, OrderTraits } from './offer'

/** The user can fix the form. After any other refusal, the car has to be searched for again. */
export const fixableInForm = 4000

export const orderResult = (answer: AnswerTo<CarRentalCommands, 'CREATEORDER'>): Made => {
  const { data, succeed } = answer
  const made = madeFrom(answer, data?.order_sn)
  return 'refused' in made ? { refused: { ...made.refused, code: is(succeed, 2) ? fixableInForm : data?.code } } : made
}

const mayMatch = (order: RentalOrder, traits: OrderTraits) => {
  const { car, from, to } = rentalOf(order)
  return (
    rentalOrderStates[order.status]?.tab !== 'cancelled' &&
    (!car.name || !traits.car || car.name === traits.car) &&
    maybeSameMoment(from, traits.from) &&
    maybeSameMoment(to, traits.to)
  )
}

/** The lists have no documented order, so several pages are searched. */
const maxPages = 4

const findIn = (list: 'ORDERLIST' | 'ZUCHEORDERLIST') => async (traits: OrderTraits, isNew: IsNew) => {
  for (let page = 1; page <= maxPages; page++) {
    const answer = requireServiceAnswer(await askCarRental(list, { page, limit: 5, status: '-1' }))
    if (!succeeded(answer)) throw new Error(answer.reason)
    const found = answer.data.list.find(order => isNew(order.order_sn) && mayMatch(order, traits))
    if (found) return String(found.order_sn)
    if (!answer.data.list.length) return
  }
}

const whatOf = ({ offer: { rental } }: RentalWish): OrderTraits => ({
  car: rental.car.name,
  from: rental.from,
  to: rental.to,
})

type Common = Omit<OrderForm<RentalWish<never, never>, OrderTraits>, 'make' | 'request'>

export const internationalOrders: Common = {
  kind: 'rental',
  asMember,
  whatOf,
  find: findIn('ORDERLIST'),
  order: rentalPay,
  next: {
    due: order_sn => openPage(checkoutPages.rentalPay, { order_sn }),
    paid: order_id => redirectTo(checkoutPages.rentalPaid, { order_id }),
    booked: order_sn => redirectTo(carRentalPages.orderDetail, { order_sn }),
  },
}

export const chineseOrders: Common = {
  kind: 'rentalChina',
  asMember,
  whatOf,
  find: findIn('ZUCHEORDERLIST'),
  order: rentalPayChina,
  next: {
    due: order_sn => openPage(checkoutPages.rentalPayChina, { order_sn }),
    paid: order_id => redirectTo(checkoutPages.rentalPaidChina, { order_id }),
    booked: order_sn => redirectTo(carRentalPages.orderDetailChina, { order_sn }),
  },
}
