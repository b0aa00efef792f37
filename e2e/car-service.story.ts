/*
 * Books cars with a driver, from the choice of a route to payment, cancellation and refund, and
 * repeats a recent trip search from the home page. The helpers at the top hold the steps that
 * several stories share: filling in the pick-up, choosing a near date, adding a car and reading
 * the total. Chosen cars belong to a date, so a story has to set the date first and add cars
 * afterwards. Switches make the service lose or replace an answer, and the recorded requests show
 * what the app really sent.
 */
import type { Locator } from 'playwright-core'
import { expect } from 'vitest'
import { daysFrom } from '../sandbox/car-service/order/samples'
import { carServicePages } from '../src/car-service/pages'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import type { AnyPage } from '../src/phone/pages'
import { addDays, today, unpaddedDay } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import { cancelBooking, savedContacts } from './booking'
import { payFromBalance } from './payment'
import { sessionEnded } from './sign-in'
import { addressOf, asked, at, back, button, dayButton, field, page, shown, stored, story, switches } from './phone'

/**
 * Confirms the time that the wheels propose and fills in the place. The order form is not sent
 * without these.
 */
const choosePickUp = async () => {
  await button(/^Pick-up time/).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await field('Pick-up location').fill('Phoenix Airport, exit 2')
}
/** Chooses tomorrow, or the day after if the route has no cars tomorrow. Today may be too late. */
const chooseSoon = async () => {
  await button('Change date').click()
  const [tomorrow, after] = [1, 2].map(ahead => dayButton(addDays(today(), ahead))) as [Locator, Locator]
  // Both days match, the disabled ones are filtered out, and the first in the document is clicked.
  // That is tomorrow whenever it can be booked.
  await tomorrow.or(after).and(page.locator(':enabled')).first().click()
}
const addButton = (car: string) => page.getByRole('group', { name: car }).last().getByRole('button', { name: '+1' })
/**
 * Returns the price as the page writes it, so two pages agree only if they also format it alike.
 */
const total = (row: AnyPage) => shown(row).locator('.paybar .price').textContent()

story(
  'a three-day trip is booked with a route for each day, paid, cancelled and refunded',
  {
    member: 'Lin',
    at: addressOf(carServicePages.carHome, { type: 'car' }),
    stored: { _car_input: { ...savedContacts._car_input, mobile_local: '77' } },
  },
  async () => {
    const first = addDays(today(), 20)
    await button('Choose a departure city').click()
    await button('Sanya').click()
    await button(/1 day$/).click()
    await dayButton(first).click()
    // Both ends count here: 20, 21 and 22 days ahead make 3 days. A car rental counts only the
    // days between its ends.
    await dayButton(addDays(first, 2)).click()
    await button('Confirm').click()
    await shown(carServicePages.carHome).getByText('3 days').waitFor()
    await button('Search').click()

    const trip = shown(carServicePages.routes)
    await trip.getByRole('radio').first().waitFor()
    await button('Next').click()
    await page.getByText('Please choose a route for day 1').waitFor()
    // One step for each day. After the last route the button leads on to the cars and has another
    // label.
    for (const step of ['Next', 'Next', 'Next: choose a car']) {
      await trip.getByRole('radio').first().click()
      await button(step).click()
    }

    // Two cars are added, so the total that the order form has to repeat covers more than one.
    await addButton('Saloon').click()
    await addButton('Saloon').click()
    await button('Details', { exact: true }).waitFor()
    const price = await total(carServicePages.chooseCar)
    await button('Book', { exact: true }).click()
    await at(carServicePages.orderForm)
    expect(await total(carServicePages.orderForm)).toBe(price)
    await button('Book now').click()
    await shown(carServicePages.orderForm).getByRole('alert').first().waitFor()
    // The pick-up is still missing, so the form shows alerts and no order may have been sent.
    expect(asked('SUBMIT_ROUTE_CAR_ORDER')).toEqual([])
    await choosePickUp()
    await button('Book now').click()
    await at(checkoutPages.carPay)
    await payFromBalance()
    await at(checkoutPages.carPaid)
    // The stored contact began with the code '+86', which is now '86'. The local number 77 has to
    // survive although the story never touches it.
    expect(await stored('_car_input')).toMatchObject({ full_name: 'Lin Yue', phoneCode: '86', mobile_local: '77' })

    await button('View booking').click()
    const order = shown(carServicePages.orderDetail)
    await order.getByText('Phoenix Airport, exit 2').waitFor()
    // Cancelling leaves the sheet with the refund open, which is why it is closed next.
    await cancelBooking()
    // The refund can still be requested after closing the sheet.
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
    await button('Request refund').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click()
    await order.getByRole('heading', { name: 'Cancelled', exact: true }).waitFor()
    await button('Request refund').waitFor({ state: 'hidden' })
  },
)

const [{ route }] = daysFrom(0, 1) as [ReturnType<typeof daysFrom>[0]]

story(
  'guests must sign in to book a car; a new date clears the chosen cars, and the page of a car keeps them',
  { at: addressOf(carServicePages.routeDetail, { id: route.id }), stored: { _sel_car_date: '2020-1-1' } },
  async () => {
    await addButton('Saloon').click()
    const price = await total(carServicePages.routeDetail)
    await button(/^Saloon/).click()
    await at(carServicePages.carModel)
    await back()
    await at(carServicePages.routeDetail)
    // Looking at the page of a car and coming back must not lose the car that was added.
    expect(await total(carServicePages.routeDetail)).toBe(price)
    await button('Book', { exact: true }).click()
    await button('Log in now').click()
    await at(signInPages.phoneSignIn)
    await back()
    // The stored date is long past, so the app has to replace it before it asks for the route.
    expect(asked('GET_ROUTE_INFO').every(({ start_date }) => start_date !== '2020-1-1')).toBe(true)

    await chooseSoon()
    // A car was added before the date changed. Being asked for one now shows that the change
    // cleared it.
    await button('Book', { exact: true }).click()
    await page.getByText('Please choose at least one car').waitFor()
  },
)

story(
  'a recent trip search is repeated with the same number of days, and a city without cars says so',
  {
    member: 'Lin',
    stored: {
      searchHistory: [
        {
          icon: 'car',
          name: 'Sanya',
          type: 'region',
          time: unpaddedDay(addDays(today(), 9)),
          dayCount: 3,
          url: addressOf(carServicePages.routes, { id: '310', type: 'region' }),
        },
      ],
    },
  },
  async () => {
    // The first answer is lost, so the page has to offer another try, which then succeeds.
    switches({ SEARCH_ROUTE_LIST: { drop: true, times: 1 } })
    await shown(homePages.home).getByRole('button', { name: 'Sanya' }).first().click()
    await button('Try again').click()
    const trip = shown(carServicePages.routes)
    // Each day of the trip has a tab, so the stored `dayCount` of 3 has to give three.
    await expect.poll(() => trip.getByRole('tab').count()).toBe(3)
    await back()
    // An empty list means that the city has no cars. The app says so and stays on the home page
    // instead of opening an empty list.
    switches({ SEARCH_ROUTE_LIST: { answer: { succeed: 0, reason: 'No cars', data: [] } } })
    await shown(homePages.home).getByRole('button', { name: 'Sanya' }).first().click()
    await page.getByText('No cars are available in this city').first().waitFor()
    await at(homePages.home)
    // The list is empty again, but the answer says that the session has ended. That has to win, so
    // the app asks the member to log in.
    switches({ SEARCH_ROUTE_LIST: { answer: { ...sessionEnded.answer, data: [] } } })
    await shown(homePages.home).getByRole('button', { name: 'Sanya' }).first().click()
    await button('Log in now').waitFor()
  },
)

story(
  'a car order whose answer is lost is not sent again',
  {
    member: 'Lin',
    at: addressOf(golfPages.courseDetail, { golf_course_id: 1 }),
  },
  async () => {
    await shown(golfPages.courseDetail)
      .getByRole('button', { name: /Sanya Airport|driver in Sanya|around Sanya/ })
      .first()
      .click()
    await at(carServicePages.routeDetail)
    // The date comes before the car because a new date clears the chosen cars.
    await chooseSoon()
    await addButton('Saloon').click()
    await button('Book', { exact: true }).click()
    await field('Contact person').fill('Lin')
    await field('Phone number').fill('13800000001')
    await choosePickUp()
    // The service takes the order, but the app never gets the answer. It has to find the order and
    // lead to its payment, as sending it again would book twice.
    switches({ SUBMIT_ROUTE_CAR_ORDER: { drop: 'after', times: 1 } })
    await button('Book now').click()
    await button('View booking').click()
    await at(checkoutPages.carPay)
    expect(asked('SUBMIT_ROUTE_CAR_ORDER').length).toBe(1)
  },
)
