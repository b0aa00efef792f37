import { expect } from 'vitest'
import { packageWish } from '../sandbox/for-tests'
import { members } from '../sandbox/members'
import { golfPackages } from '../sandbox/travel/catalogue'
import { isPricedByPhone } from '../sandbox/travel/golf-package/records'
import { checkoutPages } from '../src/checkout/pages'
import { ordersPages } from '../src/orders/pages'
import { travelPages } from '../src/travel/pages'
import { accountFunds, cancelBooking, orderWithPriceRise } from './booking'
import { payFromBalance } from './payment'
import { addressOf, asked, at, atService, button, field, hold, open, page, shown, story, switches } from './phone'

const { golfPackage, customise, travellers, golfPackageOrder } = travelPages
const sanya = addressOf(golfPackage, { tourism_id: 2 })
const day = (place: number) => shown(golfPackage).locator('.chip').nth(place)
const price = () => shown(golfPackage).locator('.paybar .price').textContent()
const addOne = (what: string) =>
  page.getByRole('group', { name: what }).last().getByRole('button', { name: '+1' }).click()

const fillTravellers = async (...names: string[]) => {
  for (const [place, name] of names.entries()) await field(`${place + 1}. Name`).fill(name)
  await field('Contact person').fill('Lin Yue')
  await field('Phone number').fill('13800000001')
  await field('Email').fill('lin@example.com')
}

story(
  'a customised package is ordered with a coupon and points, paid, cancelled and refunded in full',
  { member: 'Lin', at: sanya },
  async () => {
    members[0]!.finance.user_money = 50_000
    const before = await accountFunds()
    // More than a week ahead, so that cancelling is free.
    await day(4).click()
    await addOne('Number of guests')
    await button('Book now').click()

    await at(customise)
    await button('Book now').click()
    await page.getByText('Please choose all tee times').waitFor()
    const openTeeTimes = shown(customise).getByRole('button', { name: 'Choose a tee time' })
    while (await openTeeTimes.count()) {
      await openTeeTimes.first().click()
      await button('Confirm').click()
    }
    await shown(customise)
      .getByRole('checkbox', { name: /^Sunset sail/ })
      .click()
    await button('Confirm').click()
    await shown(customise)
      .getByRole('checkbox', { name: /^Travel insurance/ })
      .click()
    const firstHotel = await shown(customise).locator('article img').first().getAttribute('src')
    await button('Book now').click()

    await at(travellers)
    expect(await shown(travellers).locator('.trip img').getAttribute('src')).toBe(firstHotel)
    await fillTravellers('Lin Yue', 'Ann')
    await button(/^Coupons/).click()
    await page.getByRole('radio').nth(1).click()
    await button(/points$/).click()
    await page.getByText(/^1,000/).click()
    await button('Confirm').click()
    await orderWithPriceRise('SEE_ORDER_INFO', () => button('Book now').click())

    await at(checkoutPages.packagePay)
    const [{ total_price: customised }, order] = [asked('TRAVEL_TWO')[0]!, asked('TRAVEL_FOUR')[0]!]
    expect(order).toMatchObject({ names: ['Lin Yue', 'Ann'], use_points: '1000', area_code: '86' })
    expect(Number(order.total_price)).toBeLessThan(Number(customised) - 10)
    await payFromBalance()
    await at(checkoutPages.packagePaid)
    await button('View booking').click()

    await at(golfPackageOrder)
    await shown(golfPackageOrder).getByText('Deposit paid').waitFor()
    await button(/^Number of guests/).click()
    await page.getByText('Ann', { exact: true }).waitFor()
    await cancelBooking()
    await button('Submit').click()
    await shown(golfPackageOrder).getByText('Cancelled', { exact: true }).waitFor()
    expect(await accountFunds()).toEqual(before)
  },
)

story('the price always belongs to the chosen date and number of guests', { member: 'Lin', at: sanya }, async () => {
  const first = await price()
  const asksBefore = asked('GET_PRICE_ROOM').length
  const late = hold('GET_PRICE_ROOM')
  await day(1).click()
  await expect.poll(() => asked('GET_PRICE_ROOM').length).toBeGreaterThan(asksBefore)
  await addOne('Number of guests')
  await expect.poll(price).not.toBe(first)
  const forTwo = await price()
  await late()
  expect(await price()).toBe(forTwo)

  switches({ GET_PRICE_ROOM: { refuse: 'Nothing left on this day' } })
  await day(0).click()
  await page.getByText('Nothing left on this day').waitFor()
  switches({ GET_PRICE_ROOM: {} })
  await button('Try again').click()

  const heading = shown(golfPackage).getByRole('heading', { name: 'Travel date' })
  expect(await heading.textContent()).not.toMatch(/\d/)
  await button('View calendar').click()
  await shown(travelPages.priceDay).locator('.month > button:enabled').last().click()
  await expect.poll(() => heading.textContent()).toMatch(/\d{4}-\d\d-\d\d/)
  await button('Book now').click()
  await at(customise)
  await expect.poll(() => asked('TRAVEL_ONE')).toMatchObject([{ num: '2' }])
})

story('guests must sign in before a package loads', { at: sanya }, async () => {
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  await button('Log in now').waitFor()
  expect(asked('TRAVEL_INFO')).toEqual([])
})

story(
  'a package whose price is confirmed by phone is submitted without payment',
  { member: 'Lin', switches: { TRAVEL_INFO: { drop: true, times: 1 } } },
  async () => {
    const holiday = golfPackages.find(isPricedByPhone)!
    await open(addressOf(golfPackage, { tourism_id: holiday.id }))
    await button('Try again').click()
    await shown(golfPackage).getByRole('heading', { name: holiday.name[0] }).first().waitFor()

    const { day: time, tourism_id } = await atService(() => packageWish(holiday))
    const chosen = { title: holiday.name[0], travel_sn: 'GH1', num: 2, time, total_price: 0, tourism_id, price_type: 1 }
    await open(addressOf(travellers, chosen))
    await shown(travellers).locator('.paybar').getByText('???').waitFor()
    await button('Book now').click()
    await shown(travellers).getByText('Enter the player’s name').first().waitFor()
    await fillTravellers('Lin Yue', 'Ann')
    // The order isn't loaded, so its number may be missing.
    switches({ TRAVEL_FOUR: { answer: { succeed: 1, data: [] } } })
    await button('Book now').click()
    await at(checkoutPages.packageSubmitted)
    expect(asked('SEE_ORDER_INFO')).toEqual([])
    await page.getByText(`“${holiday.name[0]}” has been submitted.`).waitFor()
    await button('View booking').click()
    await at(ordersPages.myOrders)
  },
)
