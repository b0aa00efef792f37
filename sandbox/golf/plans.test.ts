/*
 * Checks the plans made for a course and day, and the records that customers receive for them.
 * Plans from plansOn are looked up again by id through planOf, then passed to planRecord for
 * customers who differ in token and currency.
 */
import { expect, it } from 'vitest'
import { addDays, today } from '@/service/days'
import { customerOf } from '../customer'
import { courseOf, courses } from './courses'
import { planRecord } from './plan-record'
import { planOf, plansOn } from './plans'

const soon = addDays(today(), 3)
const customer = (token: string, currency: string) =>
  customerOf({ token, currency, language: '4', method: 'POST', header: {}, path: '' })

it('finds each plan by its unique id', () => {
  const plans = courses.flatMap(course => [soon, addDays(soon, 1)].flatMap(day => plansOn(course, day)))
  expect(new Set(plans.map(({ id }) => id)).size).toBe(plans.length)
  // A plan is rebuilt from its id alone, so even its day must come back as the same moment.
  for (const plan of plans) expect(planOf(plan.id)).toEqual(plan)
  // Id 1 gives course number 0, which no course has.
  expect(planOf(1)).toBeUndefined()
})

it('reduces prices by exactly the discounts that it lists, in every currency', () => {
  const reduced = plansOn(courseOf(1)!, soon).flatMap(plan =>
    ['CNY', 'JPY', 'USD'].map(currency => planRecord(plan, customer('member-1', currency))),
  )
  for (const {
    prepay_price,
    point_money,
    member_level_price: { level_price, concessions = 0 },
  } of reduced) {
    expect(Number(level_price) + Number(point_money) + Number(concessions)).toBeCloseTo(Number(prepay_price), 5)
  }
  // Without this, the sums above would also hold if no plan had any discount.
  expect(reduced.some(plan => Number(plan.point_money) > 0 && plan.is_member_level_discount)).toBe(true)
  expect(planRecord(plansOn(courseOf(1)!, soon)[0]!, customer('', 'CNY'))).toMatchObject({
    point_money: 0,
    is_member_level_discount: 0,
  })
})

it('sends local prices only to customers with another currency', () => {
  const [plan] = plansOn(courseOf(6)!, soon)
  expect(planRecord(plan!, customer('', 'CNY')).local_currency_price).toMatchObject({ show_price: plan!.price })
  // Course 6 is priced in yen, so this customer sees the plan's own price.
  expect(planRecord(plan!, customer('', 'JPY'))).toMatchObject({
    show_price: plan!.price,
    local_currency_price: undefined,
  })
})
