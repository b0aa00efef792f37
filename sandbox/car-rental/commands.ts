import type { CarRentalCommands, RentalDue } from '@/car-rental/service'
import { surcharges } from '../booking/charge'
import { orderOf, ordersOf } from '../booking/life'
import { dueOnline } from '../booking/order'
import { reasons } from '../booking/words'
import { forMembers, refuse, type Answers } from '../commands'
import { pageOf } from '../paging'
import { sayIn, type Say } from '../words'
import { isRented, rentalRow, type RentedCar } from './order/row'

const one = <Record>(tell: (order: RentedCar, say: Say) => Record) =>
  forMembers(({ order_sn }: { order_sn: string }, member, { language }) => {
    const order = orderOf(member, order_sn)
    const say = sayIn(language)
    return order && isRented(order) ? { succeed: 1, data: tell(order, say) } : refuse(say(reasons.noOrder))
  })

const dueOf = (chinese: boolean) =>
  one((order): RentalDue => ({
    order_sn: order.sn,
    order_type: 31,
    rmb_amount: dueOnline(order),
    due_amount: dueOnline(order),
    currency: order.currency,
    allinpay_addition_fee: surcharges.ALLINPAY,
    ...(chinese && { lakalapay_addition_fee: surcharges.LAKALAPAY }),
  }))

const list = (chinese: boolean): Answers<CarRentalCommands>['ORDERLIST'] =>
  forMembers(({ page, limit, status }, member, { language }) => {
    const rows = ordersOf(member)
      .filter(isRented)
      .map(order => rentalRow(order, sayIn(language), chinese))
    return {
      succeed: 1,
      data: {
        list: pageOf(
          rows.filter(row => status === '-1' || row.status === status),
          page,
          limit,
        ),
      },
    }
  })

export const carRental: Answers<CarRentalCommands> = {
  ORDERLIST: list(false),
  ZUCHEORDERLIST: list(true),
  ORDERPAYINFO: dueOf(false),
  ZUCHEORDERINFO: dueOf(true),
  ORDERDETAIL: one((order, say) => rentalRow(order, say, false)),
  ZUCHEORDERDETAIL: one((order, say) => rentalRow(order, say, true)),
}
