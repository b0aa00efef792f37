/*
 * Answers the requests about golf orders: showing a plan for the order form, placing an order,
 * reading it, and changing or refunding it. Most handlers are wrapped in forMembers and look the
 * order up for that member first, so an unknown order or one of another kind ends in a refusal.
 * Orders are changed in place.
 */
import type { GolfOrderCommands } from '@/golf/order/service'
import { forMembers, refuse, type Answers, type Caller } from '../../commands'
import { customerOf } from '../../customer'
import { planOf } from '../plans'
import type { Member } from '../../members'
import { sayIn } from '../../words'
import { refundable } from '../../booking/cancelling'
import { isGolf, type GolfBooking } from './booking'
import { takeGolfOrder } from './place-order'
import { offeredPlan } from './offered-plan'
import { golfRecord } from './record'
import { orderByNumber, orderOf } from '../../booking/lifecycle'
import { reasons } from '../../booking/words'

const refuseFor = (reason: keyof typeof reasons, { language }: Caller) => refuse(sayIn(language)(reasons[reason]))

const golfOrderOf = (member: Member, id: string): GolfBooking | undefined => {
  // An order of another vertical counts as not found, so the handlers can rely on the golf fields.
  const order = orderOf(member, id)
  return isGolf(order) ? order : undefined
}

/** Players can be renamed, but not added or removed. */
const rename = (order: GolfBooking, names: string[]) => {
  // Empty names don't count: groups with Ann, an empty name and Bo need exactly two new names,
  // neither of them empty.
  if (names.length !== order.groups.flatMap(group => group.names).filter(Boolean).length || !names.every(Boolean))
    return false
  // A copy, because shift below uses up the list.
  const left = [...names]
  // Deals the names out in order, group by group. Each group keeps its number of filled names and
  // loses its empty ones.
  order.groups.forEach(group => {
    group.names = group.names.filter(Boolean).map(() => left.shift()!)
  })
  return true
}

export const golfOrders: Answers<GolfOrderCommands> = {
  COURSE_COMBO_DETAIL: ({ combo_id }, caller) => {
    const plan = planOf(combo_id)
    return plan ? { succeed: 1, data: offeredPlan(plan, customerOf(caller)) } : refuseFor('noPlan', caller)
  },
  GOLF_BEFORE_ORDER: forMembers((request, _, caller) => takeGolfOrder(request, customerOf(caller))),
  COURSE_ORDER_DETAIL: forMembers(({ order_id }, member, caller) => {
    const order = golfOrderOf(member, order_id)
    return order ? { succeed: 1, orderInfo: golfRecord(order, sayIn(caller.language)) } : refuseFor('noOrder', caller)
  }),
  /** The code is enough to see the order, without signing in. */
  VANTOROORDERSHORT: ({ short_code }, { language }) => {
    // The short code is the order number in base 36, so "zz" stands for 35 × 36 + 35 = 1295.
    const order = orderByNumber(String(parseInt(short_code, 36)))
    // An unknown code is no refusal here but a success with an empty list.
    return { succeed: 1, data: isGolf(order) ? golfRecord(order, sayIn(language)) : ([] as never) }
  },
  ADD_ORDER_REMARK: forMembers(({ order_id, remark_detail }, member, caller) => {
    const order = golfOrderOf(member, order_id)
    if (!order || !remark_detail.trim()) return refuseFor('noOrder', caller)
    order.remarks.push(remark_detail)
    return { succeed: 1, data: [] }
  }),
  EDIT_PARTICIPATOR: forMembers(({ order_id, player_name: [names] }, member, { language }) => {
    const order = golfOrderOf(member, order_id)
    // All names come in one string, separated by commas. A missing order gets the same answer as a
    // wrong number of names.
    return order && rename(order, names.split(','))
      ? { status: 1 }
      : { status: 0, msg: sayIn(language)(reasons.players) }
  }),
  REFUND_INFO_GOLF: forMembers(({ order_id }, member, caller) => {
    const order = golfOrderOf(member, order_id)
    if (!order) return refuseFor('noOrder', caller)
    // The refund is split by source, the stored-value card and the balance.
    return {
      succeed: 1,
      data: {
        qlm: { money_paid: refundable(order, 'card') },
        balance: { money_paid: refundable(order, 'balance') },
      },
    }
  }),
}
