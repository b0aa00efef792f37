/*
 * Checks ordering a golf-and-hotel package from the customer's side: first the price of a
 * customised package, then the order itself. `choose` fetches an offer, turns it into choices and
 * sends them back, so that the sandbox's answer can be compared with the sum the app works out.
 * The last test goes through the app's own form and follows one order from booking to cancelling,
 * with the member's points read before, between and after.
 */
import { beforeEach, expect, it } from 'vitest'
import { askOrders } from '@/booking/order/service'
import { addDays, dayText, today } from '@/service/days'
import { sendCommand } from '@/service/requests'
import { initialChoices, customisedPackage, sumOf, type Choices } from '@/travel/golf-package/choices'
import { packageForm, type PackageWish } from '@/travel/golf-package/package-form'
import { askGolfPackage, type CustomisedPackage } from '@/travel/golf-package/service'
import { askTravel } from '@/travel/service'
import { packageWish, reachSandbox } from '../../for-tests'
import { members } from '../../members'
import { resetSandbox } from '../../reset'
import { golfPackages } from '../catalogue'
import { depositOf } from './booking'

// The last test spends points of a member that other tests use too, so each test starts from a
// reset sandbox.
beforeEach(() => {
  resetSandbox()
  reachSandbox()
})

/**
 * The day is counted from today, so the package stays in the future whenever the tests run.
 */
const [tourism_id, date] = [String(golfPackages[3]!.id), dayText(addDays(today(), 20))]

/** Customises a package for three. `changes` tampers with the request. */
const choose = async (wish: Partial<Choices> = {}, changes: Partial<CustomisedPackage> = {}) => {
  const { data: offer } = await askGolfPackage('TRAVEL_ONE', { tourism_id, date, num: '3', uuid: '1' })
  // Takes the last tee time of each course, which must have at least one.
  const teeTimes = offer.course_list.map(({ tee_time }) => tee_time.at(-1)!.time_name)
  const choices = { ...initialChoices(offer), teeTimes, ...wish }
  // `changes` is spread last, so it overrides fields after the app has computed them. That is how
  // a request gets a price that doesn't fit its contents.
  const answer = await askGolfPackage('TRAVEL_TWO', { ...customisedPackage(tourism_id, offer, choices), ...changes })
  return { answer, offer, choices, sum: sumOf(offer, choices) }
}

it('calculates the same price as the app, whatever is chosen', async () => {
  const { data } = await askGolfPackage('GET_PRICE_ROOM', { tourism_id, travel_date: date, travel_num: 3 })
  const { offer, choices } = await choose()
  // The offer carries its price as text and the other command as a number, hence the conversion.
  expect(Number(offer.total_price)).toBe(data.total_price)
  const extras = choices.extras.map(() => ({ taken: true, day: date }))
  // Three rooms in each hotel for three people, the second product without the first, and each
  // extra on the first day. All of this must cost more than the plain offer.
  const { answer, sum } = await choose({ rooms: choices.rooms.map(() => 3), products: [false, true], extras })
  expect(answer.succeed).toBe(1)
  expect(sum).toBeGreaterThan(Number(data.total_price))
})

it('refuses choices that aren’t offered, and wrong prices', async () => {
  const { choices, sum } = await choose()
  // Forty days after the start of the trip, so no extra can be used then.
  const far = dayText(addDays(today(), 60))
  // Each attempt breaks one thing. All requests start while the array is built; the loop only
  // awaits them in turn.
  for (const attempt of [
    choose({}, { total_price: sum - 1 }),
    choose({ rooms: choices.rooms.map(() => 1) }),
    choose({ teeTimes: choices.teeTimes.map(() => '03:00') }),
    choose({ extras: choices.extras.map(() => ({ taken: true, day: far })) }),
    choose({}, { product_num: { 0: 1 } }),
  ])
    expect((await attempt).answer).toMatchObject({ succeed: 0, reason: expect.any(String) })
})

it('refuses orders with a wrong price or contents, and returns the points when an order is cancelled', async () => {
  const wish = await packageWish()
  const order = (changes: Partial<PackageWish>) => packageForm.make({ ...wish, ...changes })
  const { finance } = members[0]!
  // Copied as a number before ordering, because `finance` is the live record that changes below.
  const points = finance.total_points
  // 1000 points without a lower price fail on the price. 500 points with a price lowered by 5
  // agree with each other, and fail because points are taken in thousands.
  for (const changes of [
    { total_price: 1 },
    { use_points: 1000 },
    { use_points: 500, total_price: wish.total_price - 5 },
    { serial_num: 'of somebody else' },
    { names: ['Ann'] },
    { tourism_id: String(golfPackages[6]!.id) },
  ])
    expect(await order(changes)).toMatchObject({ refused: { reason: expect.any(String) } })

  // A point is worth a hundredth, so 1000 points lower the price by 10.
  const made = await order({ use_points: 1000, total_price: wish.total_price - 10 })
  const asked = { order_id: 'id' in made ? made.id : '' }
  expect(finance.total_points).toBe(points - 1000)
  const record = await askTravel('SEE_ORDER_INFO', asked)
  const { total_amount, due_amount } = record.data
  expect(record.data).toMatchObject({
    traveler_num: 2,
    travel_id: wish.tourism_id,
    total_amount: wish.total_price - 10,
  })
  // `depositOf` counts in hundredths: the price is multiplied by 100 for it, and the result
  // divided again.
  expect(due_amount).toBe(depositOf((wish.total_price - 10) * 100) / 100)
  expect(Number(due_amount)).toBeLessThan(Number(total_amount))
  await sendCommand('CANCEL_RULE', { ...asked, cancel_remark: 'Rain' })
  expect(finance.total_points).toBe(points)
  expect((await askOrders('REFUND_INFO_OTHER', asked)).data.paid_amount).toBe(0)
})
