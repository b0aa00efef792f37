/*
 * Follows a hotel stay from the booking form through payment to its cancellation, with the prepaid
 * card or on the pay page. The balance lives in the sandbox's member data, which the stories read
 * and set directly, so they can compare the money before and after. Most stories lose, hold or
 * refuse one answer, and then count the requests to prove that no order or payment was made twice.
 * The form is opened through one helper that sets the balance first.
 */
import { expect } from 'vitest'
import { chosenPlan } from '../sandbox/hotels/order/for-tests'
import { members } from '../sandbox/members'
import type { Switch } from '../sandbox/switches'
import { checkoutPages } from '../src/checkout/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { savedContacts } from './booking'
import { fillGuests } from './hotel'
import { enterForeignCard, payInApp, typePin } from './payment'
import { addressOf, asked, at, back, button, hold, open, page, shown, story, switches } from './phone'

const { bookingForm, orderDetail, cancelOrder } = hotelsPages

const due = () => shown(bookingForm).locator('.paybar .price').textContent()
const cardBalance = () => members[0]!.finance.qlm.qmx_balance
/** Two rooms are free. By default, the prepaid card covers any stay. */
const openForm = async (balance = 50_000, room_count = '1') => {
  // Set at each opening, so that a payment made earlier does not change what the card can cover.
  members[0]!.finance.qlm.qmx_balance = balance
  await open(addressOf(bookingForm, { ...chosenPlan({ rooms: 2 }), room_count }))
}

story(
  'a stay paid with the prepaid card can be cancelled, and is refunded',
  { member: 'Lin', stored: savedContacts },
  async () => {
    await openForm()
    const before = cardBalance()
    // Submitting without names must show the hint and create no order, which the single order
    // checked below confirms.
    await button('Submit').click()
    await page.getByText('Enter the surname in Latin letters').first().waitFor()
    await fillGuests()
    await button(/^Number of rooms/).click()
    await page.getByRole('radio', { name: '2 rooms' }).click()
    await button('Done').click()
    await button('Submit').click()
    await page.getByText('Enter the surname in Latin letters').first().waitFor()
    // The second room has brought new guests without names, so the form has to be filled again.
    await fillGuests()
    await button(/^Estimated arrival time/).click()
    await page.getByRole('radio', { name: '18:00 - 21:00' }).click()

    // Closing the PIN dialog keeps the order.
    await button('Submit').click()
    await button('Cancel').click()
    await button('Submit').click()
    // The first PIN is refused and the second accepted, and both reach the service for the same
    // order.
    await typePin('111111')
    await button('Try again').click()
    await typePin('202700')
    await at(checkoutPages.hotelPaid)
    // The array must have exactly one entry, so the repeated submits have created one order. It
    // has two guests for each of the two rooms, and the third guest is the first one in room 2.
    expect(asked('HOTEL_CREATE_ORDER')).toMatchObject([
      {
        room_count: '2',
        estimated_checkin_time: '18:00 - 21:00',
        person_list: [{ last_name: 'YUE A' }, {}, { last_name: 'YUE C', room_id: 2 }, {}],
      },
    ])
    expect(asked('HOTEL_PAYMENT').map(({ qlm_pwd }) => qlm_pwd)).toEqual(['111111', '202700'])
    expect(cardBalance()).toBeLessThan(before)

    await button('View booking').click()
    const order = shown(orderDetail)
    await order.getByRole('heading', { name: 'Processing' }).waitFor()
    await order.getByText('18:00 - 21:00').waitFor()
    await button('Cancel booking').click()
    await button('Yes').click()
    await at(cancelOrder)
    await button('Confirm cancellation').click()
    await page.getByText('Please enter a reason').waitFor()
    await page.getByRole('radio', { name: 'Other', exact: true }).click()
    await shown(cancelOrder).getByRole('textbox').fill('A wedding')
    // The service carries out the cancellation but its answer is lost, once. The app must still
    // find the order cancelled, with one request and the full amount back on the card.
    switches({ HOTEL_CANCLE: { drop: 'after', times: 1 } })
    await button('Confirm cancellation').click()
    await order.getByRole('heading', { name: 'Cancelled' }).waitFor()
    expect(asked('HOTEL_CANCLE')).toMatchObject([{ cancel_reason: 'A wedding' }])
    expect(cardBalance()).toBe(before)
  },
)

story('a payment whose answer is lost is not made again', { member: 'Lin', stored: savedContacts }, async () => {
  await openForm()
  const before = cardBalance()
  await fillGuests()
  // Keeps only digits and the point, so a price such as ¥1,280 becomes 1280.
  const price = Number((await due())!.replace(/[^\d.]/g, ''))
  await button('Submit').click()
  switches({ HOTEL_PAYMENT: { drop: 'after', times: 1 } })
  await typePin('202700')
  await at(checkoutPages.hotelPaid)
  // One request and a balance lower by exactly one price show that the lost answer did not lead to
  // a second payment.
  expect([asked('HOTEL_PAYMENT').length, cardBalance()]).toEqual([1, before - price])
})

story(
  'the result of a card payment is shown after leaving its form, unless it failed',
  { member: 'Lin', stored: savedContacts },
  async () => {
    const leaveWhilePaying = async (rooms: string, how?: Switch) => {
      await openForm(undefined, rooms)
      await fillGuests()
      await button('Submit').click()
      const late = hold('HOTEL_PAYMENT', how)
      await typePin('202700')
      // The requests of both calls add up, so the room count also serves as the running number:
      // one payment after the first call, two after the second.
      await expect.poll(() => asked('HOTEL_PAYMENT').length).toBe(Number(rooms))
      // The form is left while the payment is pending, and only then is the answer let through.
      await back()
      await late()
    }
    await leaveWhilePaying('1', { answer: { code: 0, msg: 'Not now' } })
    expect(await page.getByText(/Payment successful|Not now/).count()).toBe(0)
    await leaveWhilePaying('2')
    await page.getByText('Payment successful').waitFor()
  },
)

story(
  'when the card has too little balance, the same order can be paid on the pay page',
  { member: 'Lin', stored: savedContacts },
  async () => {
    // A balance of 100 is too low for the stay, so the PIN leads to a choice of other ways to pay.
    await openForm(100)
    await fillGuests()
    await button('Submit').click()
    await typePin('202700')
    await page.getByRole('radio', { name: 'Top up' }).click()
    await button('Submit').click()
    await at(memberPages.topUp)
    // Back from the top-up leads to the pay page of the existing order and not to the form, where
    // a new submit could create another one.
    await back()
    await at(checkoutPages.hotelPay)
    await payInApp()
    await at(checkoutPages.hotelPaid)
    expect(asked('HOTEL_CREATE_ORDER').length).toBe(1)
  },
)

story(
  'a refused order reloads the price, and an order whose answer is lost is not sent again',
  { member: 'Lin', stored: savedContacts },
  async () => {
    await openForm()
    await fillGuests()
    await page.getByRole('radio', { name: 'Standard booking' }).click()
    switches({ HOTEL_CREATE_ORDER: { answer: { code: 0, msg: 'The price has changed' }, times: 1 } })
    await button('Submit').click()
    await page.getByText('The price has changed').waitFor()
    await button('Confirm').click()
    // The first price request came from opening the form, the second from confirming the refusal.
    await expect.poll(() => asked('HOTEL_ROOM_PRICE').length).toBe(2)

    // This time the order is created but its answer is lost, so the app offers to view the booking
    // in place of another submit.
    switches({ HOTEL_CREATE_ORDER: { drop: 'after', times: 1 } })
    await button('Submit').click()
    await page.getByRole('dialog').getByRole('button', { name: 'View booking' }).click()
    await at(checkoutPages.hotelPay)
    // One request was refused and one lost its answer. A third would mean that the order was sent
    // again.
    expect(asked('HOTEL_CREATE_ORDER').length).toBe(2)
    await enterForeignCard()
    await at(checkoutPages.hotelPaid)
  },
)
