/*
 * Checks the car service from the app's side: prices must agree between answers, invalid forms
 * must be refused, and a submitted order must read back as entered. Forms start from `wantedRide`,
 * then go to `askCarService` for a price or through `rideForm.make` for an order.
 */
import { beforeEach, expect, it } from 'vitest'
import type { RideWish } from '@/car-service/order-form/ride-form'
import { rideForm } from '@/car-service/order-form/ride-form'
import { askCarService } from '@/car-service/service'
import { askGolf } from '@/golf/service'
import { addDays, dayText, today } from '@/service/days'
import { orderByNumber } from '../booking/lifecycle'
import { reachSandbox } from '../for-tests'
import { requests } from '../switches'
import { wantedRide } from './for-tests'

// Passing JPY gives the CNY checks below their point: car prices must not follow it.
beforeEach(() => reachSandbox('member-1', 'JPY'))

const priced = ({ trip, cars }: RideWish) =>
  askCarService('BEFORE_ORDER_DATA', { language: '4', ...trip, route_car_list: cars })

it('gives a route the same price in every answer', async () => {
  const { data: course } = await askGolf('COURSE_DETAIL', {
    golf_course_id: '1',
    playDate: dayText(addDays(today(), 20)),
  })
  const [offered] = course.car_list
  const route_id = String(offered!.route_id)
  const start_date = dayText(addDays(today(), 20))
  const trip = { route_id, start_date, end_date: start_date, date_list: [{ booking_date: start_date, route_id }] }
  const { data } = await askCarService('GET_ROUTE_INFO', { route_id, start_date })
  const [car] = data.car_list
  const cars = [{ route_car_id: car!.route_car_id, route_car_num: 2 }]
  const { data: table } = await askCarService('GET_ROUTE_PRICE', { route_id })
  const { data: days } = await askCarService('SEARCH_ROUTE_LIST', { route_id, start_date, end_date: start_date })
  const { data: form } = await priced({ ...wantedRide(), trip, cars })
  // The form asks for two cars, so its total is halved to compare it with the prices for one.
  const prices = [
    offered!.price,
    car!.price_sum,
    table[start_date]!.price,
    days[start_date]![0]!.min_price,
    Number(form.everyday_list.price_all) / 2,
  ]
  // `Number` evens out texts and numbers, such as '300' and 300. A set of size 1 then means that
  // the prices are equal.
  expect(new Set(prices.map(Number)).size).toBe(1)
  expect([offered!.currency, car!.currency, table[start_date]!.currency_code]).toEqual(['CNY', 'CNY', 'CNY'])
})

/**
 * Together with `ahead: 0` this is midnight at the start of today, which has passed by the time
 * the test runs.
 */
const late = { time: '00:00' }
// Most cases spoil one part of a valid two-day form. Moving `end_date` to day 90 breaks its match
// with the last listed day, and 0.5 fails the whole-number check. The case of the passed time
// ignores the given form and builds its own.
it.each<[string, (wish: RideWish) => RideWish]>([
  ['a day without a route', wish => ({ ...wish, trip: { ...wish.trip, end_date: dayText(addDays(today(), 90)) } })],
  ['a car that does not exist', wish => ({ ...wish, cars: [{ route_car_id: '77', route_car_num: 1 }] })],
  ['half a car', wish => ({ ...wish, cars: [{ ...wish.cars[0]!, route_car_num: 0.5 }] })],
  ['no time', wish => ({ ...wish, time: '' })],
  ['a time that has passed', () => wantedRide({ ahead: 0, ...late })],
  ['no phone number', wish => ({ ...wish, contact: { ...wish.contact, number: '' } })],
])('takes no order with %s', async (_, change) => {
  expect(await rideForm.make(change(wantedRide({ days: 2 })))).toMatchObject({
    refused: { reason: expect.any(String) },
  })
})

it('receives foreign phone numbers in the message, and no common fields', async () => {
  // The code 49 is expected on a new line of the message, together with the number, while
  // `contact_phone` keeps the bare number.
  const wish = wantedRide({ contact: { name: 'Ann', code: '49', number: '1512345678' }, message: 'Two bags' })
  const { id } = (await rideForm.make(wish)) as { id: string }
  const { data: order } = await askCarService('ORDER_CAR_INFO', { order_id: id })
  expect(order).toMatchObject({ contact_phone: '1512345678', stay_message: 'Two bags\n+49 1512345678' })
  expect(Number(order.total_amount)).toBe(orderByNumber(id)!.price)
  // `findLast` takes the newest submission, in case the list still holds requests from earlier
  // tests.
  const { fields } = requests.findLast(({ key }) => key === 'SUBMIT_ROUTE_CAR_ORDER')!
  expect(Object.keys(fields)).not.toContain('currency_type')
  expect(Object.keys(fields)).not.toContain('region_id')
})
