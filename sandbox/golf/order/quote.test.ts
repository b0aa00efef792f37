/*
 * Compares two independent calculations of the same order: orderMoney from the app and quote from
 * the sandbox. For each combination of member, currency, plan, method and number of players, both
 * feeds one choice of coupon, points and extras to the two sides and returns their amounts in
 * matching order. The test expects the pairs to be equal, then checks which kinds of order it met.
 */
import { expect, it } from 'vitest'
import { couponFits } from '@/booking/form/coupon-worth'
import { couponOff, orderMethods, playersOnCard, type OrderMethod } from '@/golf/order-form/price/order-methods'
import { orderMoney } from '@/golf/order-form/price/order-money'
import { payKind, pricesOf } from '@/golf/order-form/price/order-prices'
import { addDays, today } from '@/service/days'
import { is } from '@/service/flags'
import { hundredths } from '@/service/money'
import { customerOf, type Customer } from '../../customer'
import { courseOf } from '../courses'
import { plansOn, type DayPlan } from '../plans'
import { offeredPlan } from './offered-plan'
import { quote } from './quote'

/**
 * Translates the app's order methods into the card names that quote takes.
 */
const cards = { qlm: 'value', qlmEntitle: 'entitlement', normal: undefined } as const

/** The amounts of one order as calculated by the app and by the sandbox. */
const both = (plan: DayPlan, customer: Customer, method: OrderMethod, players: number) => {
  // The number of players also varies the other choices. One player tries a type 1 coupon without
  // points, two a type 2 coupon with points, and three a type 1 coupon with points.
  const { finance } = customer.member!
  const offered = offeredPlan(plan, customer)
  const { code } = pricesOf(offered.data)
  // Coupons need a payment in advance. The limits of percentage coupons are in CNY, so the app only knows them in CNY.
  const coupon =
    is(offered.data.is_prepay, 1) && (customer.currency === 'CNY' || players % 2)
      ? finance.coupon_list.find(held => held.type === (players % 2 ? 1 : 2) && couponFits(held, code))
      : undefined
  // Skips as many extras as there are players, so the number of ticked extras changes from round
  // to round.
  const chosen = offered.data.surcharge_info.slice(players).map(({ name_id }) => Number(name_id))
  const shown = orderMoney(offered.data, {
    method,
    players,
    onCard: playersOnCard(method, finance),
    ticked: chosen,
    usePoints: players > 1,
    coupon: coupon && couponOff(coupon, offered.data, method),
  })
  const asked = quote(plan, customer, { players, card: cards[method], coupon, usePoints: players > 1, chosen })
  // The app's amounts go through hundredths because quote already answers in that unit. The order
  // of the fields must be the same in both lists.
  return [
    [
      shown.onlineCode,
      hundredths(shown.online),
      hundredths(shown.price),
      hundredths(shown.atCourse),
      shown.extras.length,
    ],
    [asked.currency, asked.online, asked.withoutExtras, asked.atCourse, asked.extras.length],
  ]
}

it('charges exactly what the app shows, for every kind of plan, card, currency and number of players', () => {
  // Without this set the test would also pass if the loops found no plans or a kind of plan
  // vanished from the samples.
  const kinds = new Set<string>()
  for (const token of ['member-1', 'member-2', 'member-3'])
    for (const currency of ['CNY', 'JPY', 'USD']) {
      const customer = customerOf({ token, currency, language: '4', method: 'POST', header: {}, path: '' })
      for (const plan of [1, 4, 6, 7, 12].flatMap(id => plansOn(courseOf(id)!, addDays(today(), 12)))) {
        const offered = offeredPlan(plan, customer)
        for (const method of orderMethods(offered))
          for (const players of [1, 2, 3, 4]) {
            const [shown, asked] = both(plan, customer, method, players)
            expect(shown, `${plan.id} ${token} ${currency} ${method} ${players}`).toEqual(asked)
            kinds.add(`${payKind(offered.data)} ${method}`)
          }
      }
    }
  expect([...kinds].sort()).toEqual([
    'deposit normal',
    'fee normal',
    'full normal',
    'full qlm',
    'full qlmEntitle',
    'part normal',
  ])
})
