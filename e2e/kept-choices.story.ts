/*
 * Each story makes its choices in one order form, leaves it, opens it again through `reopen` and
 * mostly orders at once, so the values in the order can only come from what the app kept. `start`
 * signs the member in with saved contacts. The address of a form is built once and used for both
 * visits, since choices are kept for one plan and another address may start empty.
 */
import { expect } from 'vitest'
import { driversOf } from '../sandbox/car-rental/drivers'
import { keysOf } from '../sandbox/car-rental/for-tests'
import { findCar } from '../sandbox/car-rental/order/for-tests'
import { packageWish } from '../sandbox/for-tests'
import { chosenPlan } from '../sandbox/hotels/order/for-tests'
import { members } from '../sandbox/members'
import { nextTicket, planOf } from '../sandbox/ski/for-tests'
import { cardPages } from '../src/card/pages'
import { carRentalPages } from '../src/car-rental/pages'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { hotelsPages } from '../src/hotels/pages'
import { skiPages } from '../src/ski/pages'
import { travelPages } from '../src/travel/pages'
import { choosePlayers, chooseStandardBooking, openPlan, savedContacts } from './booking'
import { fillGuests } from './hotel'
import { addressOf, asked, at, atService, back, button, field, open, page, shown, story, switches } from './phone'

/** What is chosen in an order form is still chosen when the form is opened again, and is ordered. */

const [cash, rate] = ['880120260101', '880120260102']
const start = { member: 'Lin', stored: savedContacts } as const

/** The member's points and drivers don't load this time: what was chosen counts all the same. */
const reopen = async (form: string) => {
  // The form has to be left first, so that opening it builds it anew. The switches come before
  // `open`, as the form loads points and drivers when it opens, and they stay in force for the
  // rest of the story.
  await back()
  switches({ MEMBER_FINANCE_INFO: { drop: true }, DRIVERLIST: { drop: true } })
  await open(form)
}
const chooseCoupon = async (name: string) => {
  await button(/^Coupons/).click()
  await page.getByRole('radio', { name }).click()
}
const choosePoints = async (points: string | RegExp) => {
  // The label starts in one of two ways, depending on whether points are being used, and the
  // pattern accepts both.
  await button(/^Points (−|Don’t)/).click()
  await page.getByRole('radio', { name: points }).click()
  await button('Done').click()
}

story('a hotel booking keeps its rooms, arrival time, coupon and payment method', start, async () => {
  // The plan is one with two rooms, but the address asks for one. `room_count` must come after the
  // spread to win, and it makes the later choice of two rooms a real change.
  const form = addressOf(hotelsPages.bookingForm, { ...chosenPlan({ rooms: 2 }), room_count: '1' })
  await open(form)
  await page.getByRole('radio', { name: 'Standard booking' }).click()
  await button(/^Number of rooms/).click()
  await page.getByRole('radio', { name: '2 rooms' }).click()
  await button('Done').click()
  await button(/^Estimated arrival time/).click()
  await page.getByRole('radio', { name: '18:00 - 21:00' }).click()
  await chooseCoupon('One fifth off')
  // Called after the number of rooms is set, because it fills as many guests as the form shows at
  // that moment.
  await fillGuests()

  await reopen(form)
  await button('Submit').click()
  await at(checkoutPages.hotelPay)
  // An empty object matches any guest, so the list checks only that there are four of them.
  expect(asked('HOTEL_CREATE_ORDER')).toMatchObject([
    { room_count: '2', estimated_checkin_time: '18:00 - 21:00', coupon_sn: rate, person_list: [{}, {}, {}, {}] },
  ])
})

story('a golf order keeps its method, points, coupon and remark, but only for its plan', start, async () => {
  // The same `ahead` gives the same plan and address: 30 is opened twice and must remember, 50 is
  // another plan and must not.
  const formFor = (ahead: number) => {
    const { id, offer } = openPlan(1, '07:00', ahead)
    return addressOf(golfPages.orderForm, { combo_id: id, time_begin: '07:00', time_to: offer.to! })
  }
  // A locator is looked up anew at each use, so this one also works in the forms opened later.
  const wantsChat = page.getByRole('checkbox', { name: /^Reachable on/ }).last()
  await open(formFor(30))
  await choosePlayers('07:00-07:30', 'Ann')
  await wantsChat.click()
  await button(/^Remarks/).click()
  await page.getByPlaceholder('Tell us your wishes').fill('Two left-handed sets')
  await button('Done').click()
  await chooseStandardBooking()
  await chooseCoupon('CNY 100 off a round')
  await choosePoints('Don’t use points')

  await reopen(formFor(50))
  // The label shows that the form of the other plan is ready and its remark empty. The attribute
  // below is read just once, so it needs that wait.
  await button('Remarks Optional').waitFor()
  expect(await wantsChat.getAttribute('aria-checked')).toBe('false')
  await reopen(formFor(30))
  await button('Book now').click()
  await at(checkoutPages.golfPay)
  const [order] = asked('GOLF_BEFORE_ORDER')
  expect(order).toMatchObject({
    comments: 'Two left-handed sets',
    is_wechat_addable: '1',
    coupon_no: cash,
    points: '0',
    // The form doesn't ask for the name in Latin letters, which is left from an earlier order.
    linkMan: 'Lin Yue',
    pinyin: ['', ''],
  })
  // `toMatchObject` can't express that a key is missing, so this needs its own check.
  expect(order).not.toHaveProperty('qlm_category')
})

story('ski tickets keep their number, coupon and points', start, async () => {
  const form = addressOf(skiPages.orderForm, planOf(nextTicket()))
  await open(form)
  // The form starts with one ticket, so this makes the '2' expected in the order.
  await button('+1').click()
  await chooseCoupon('CNY 100 off a round')
  await choosePoints(/^Use 2,000/)
  await field('Contact person').fill('Lin Yue')
  await field('Phone number').fill('13800000001')

  await reopen(form)
  await button('Pay', { exact: true }).click()
  await at(checkoutPages.skiPay)
  expect(asked('SUBMIT_SKIING_ORDER')).toMatchObject([{ booking_count: '2', coupon_no: cash, points: '2000' }])
})

story('the chosen coupon stays marked when another one is added', start, async () => {
  await open(addressOf(skiPages.orderForm, planOf(nextTicket())))
  await chooseCoupon('One fifth off')
  await button(/^Coupons/).click()
  await button('Add coupon').click()
  await field('Enter the coupon code').fill('GOLF50')
  await button('Add', { exact: true }).click()
  // Looks at the member in the sandbox itself, so the story goes back only after the service has
  // added the third coupon.
  await expect.poll(() => members[0]!.finance.coupon_list.length).toBe(3)
  await back()
  await page.getByRole('radio', { name: 'CNY 50 off' }).waitFor()
  // The texts are read without waiting, hence the wait for the new coupon above. A list of one
  // entry also proves that the new coupon wasn't marked as well.
  expect(await page.getByRole('radio', { checked: true }).allTextContents()).toEqual([
    expect.stringContaining('One fifth off'),
  ])
})

story('a golf package keeps its coupon and points, and applies them to a new price', start, async () => {
  // With 0 the coupon has no upper limit, so it takes a full fifth of the price, as the last check
  // expects. It is set before the form loads the coupons.
  members[0]!.finance.coupon_list.find(({ serial_num }) => serial_num === rate)!.max_deduction_amount = 0
  const { day: time, tourism_id, total_price } = await atService(() => packageWish())
  const formFor = (price: number) =>
    addressOf(travelPages.travellers, {
      title: 'Golf and sea',
      travel_sn: 'GH1',
      num: 2,
      time,
      total_price: price,
      tourism_id,
      price_type: 0,
    })
  // The first visit has a price lower by 1000. Only the choices may be kept from it, not the
  // discount worked out for that price.
  await open(formFor(total_price - 1000))
  await chooseCoupon('One fifth off')
  await button(/^Points Don’t/).click()
  await page.getByText(/^1,000/).click()
  await button('Confirm').click()
  for (const name of ['1. Name', '2. Name', 'Contact person']) await field(name).fill('Ann')
  await field('Phone number').fill('13800000001')
  await field('Email').fill('ann@example.com')

  await reopen(formFor(total_price))
  await button('Book now').click()
  await at(checkoutPages.packagePay)
  const [order] = asked('TRAVEL_FOUR')
  expect(order).toMatchObject({ serial_num: rate, use_points: '1000' })
  // For a price of 10,000 the coupon takes 2,000 and the 1,000 points take 10, which leaves 7,990.
  // A discount kept from the first visit would be a fifth of 9,000, so 1,800, and would fail. The
  // fifth is rounded down to a whole number.
  expect(Number(order!.total_price)).toBeCloseTo(total_price - Math.floor(total_price / 5) - 10)
})

/**
 * Used by both rental forms, which differ only in the button that opens the drivers. It returns
 * the driver's id, for comparison with the order.
 */
const chooseSecondDriver = async (openDrivers: RegExp) => {
  const driver = driversOf(members[0]!)[1]!
  driver.date_of_birth = '1990-01-01'
  await button(openDrivers).click()
  await page.getByRole('radio', { name: /CHEN/ }).click()
  await button(/^(Child seat|Available)/).click()
  // Places count from 0, so these are the second and fourth extras. The gap between them shows
  // that each number stays with its own extra.
  for (const place of [1, 3]) await page.getByRole('button', { name: '+1' }).nth(place).click()
  return driver.id
}

story('a rental car keeps its driver and extras', start, async () => {
  const form = addressOf(carRentalPages.bookingForm, keysOf(findCar()).quote)
  await open(form)
  const driver_id = await chooseSecondDriver(/^Add main driver/)
  await reopen(form)
  await button('Book now').click()
  await at(checkoutPages.rentalPay)
  const [order] = asked('CREATEORDER')
  expect(order).toMatchObject({ driver_id })
  // The extras travel as JSON text inside the request and are parsed before comparing. Two entries
  // are expected, so extras that weren't chosen are left out.
  expect(JSON.parse(String(order!.extra_service))).toMatchObject([
    { name: 'Child seat', value: 1 },
    { name: 'Golf bag rack', value: 1 },
  ])
})

story('a rental car of the Chinese channel keeps its driver and extras', start, async () => {
  const form = addressOf(carRentalPages.bookingFormChina, keysOf(findCar({ currency: 'CNY' })).package)
  await open(form)
  // This form already has a driver, LIN, so the choice replaces one instead of filling an empty
  // place.
  const driver_id = await chooseSecondDriver(/LIN/)
  await reopen(form)
  // The kept driver has to show before booking, or the order could leave with the driver the form
  // starts with.
  await shown(carRentalPages.bookingFormChina).getByText(/CHEN/).waitFor()
  await button('Book now').click()
  await at(checkoutPages.rentalPayChina)
  expect(asked('ZUCHECREATEORDER')).toMatchObject([
    {
      driver_id,
      extras: [
        { id: 'zzc_8', count: 1 },
        { id: 'zzc_12', count: 1 },
      ],
    },
  ])
})

// Nothing is ordered here: the field itself is compared after the second visit.
story('the name for a card is kept', start, async () => {
  const form = addressOf(cardPages.holderForm, { type: 'buy', plan_id: '1', first_price: '100' })
  await open(form)
  await field('Name on card').fill('Lin Yue')
  await reopen(form)
  expect(await field('Name on card').inputValue()).toBe('Lin Yue')
})
