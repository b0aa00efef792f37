import { expect } from 'vitest'
import { chosenPlan } from '../sandbox/hotels/order/for-tests'
import { members } from '../sandbox/members'
import { checkoutPages } from '../src/checkout/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { typePin } from './booking'
import { addressOf, asked, at, back, button, page, shown, story, switches } from './phone'

const { bookingForm, orderDetail, cancelOrder } = hotelsPages
const contact = { contact_name: 'Lin Yue', phone: '13800000001', phone_area_code: '86', email: 'lin@example.com' }
const toForm = (plan = chosenPlan()) => addressOf(bookingForm, plan)

const fillGuests = async () => {
  const form = shown(bookingForm)
  await button('Submit').waitFor()
  const [surnames, names] = [
    form.getByLabel('Surname', { exact: true }),
    form.getByLabel('Given name', { exact: true }),
  ]
  for (let place = 0; place < (await surnames.count()); place++) {
    await surnames.nth(place).fill('LIN')
    await names.nth(place).fill(`YUE ${'ABCDEFGHIJ'[place]}`)
  }
}
const due = () => shown(bookingForm).locator('.paybar .price').textContent()
const cardHolds = () => members[0]!.finance.qlm.qmx_balance

story(
  'the card pays on the form; the stay is followed, cancelled and its money comes back',
  { member: 'Lin', stored: { _skiing_input: contact }, at: toForm() },
  async () => {
    const before = cardHolds()
    await button('Submit').click()
    await page.getByText('Enter the surname in Latin letters').first().waitFor()
    await fillGuests()
    await button(/^Number of rooms/).click()
    await page.getByRole('radio', { name: '2 rooms' }).click()
    await button('Done').click()
    await button('Submit').click()
    await page.getByText('Enter the surname in Latin letters').first().waitFor()
    await fillGuests()
    await button(/^Estimated arrival time/).click()
    await page.getByRole('radio', { name: '18:00 - 21:00' }).click()

    // Whoever leaves the keys comes back to the same order.
    await button('Submit').click()
    await button('Cancel').click()
    await button('Submit').click()
    await typePin('111111')
    await button('Try again').click()
    await typePin('202700')
    await at(checkoutPages.hotelPaid)
    expect(asked('HOTEL_CREATE_ORDER')).toMatchObject([
      {
        room_count: '2',
        estimated_checkin_time: '18:00 - 21:00',
        person_list: [{ last_name: 'YUE A' }, {}, { last_name: 'YUE C', room_id: 2 }, {}],
      },
    ])
    expect(asked('HOTEL_PAYMENT').map(({ qlm_pwd }) => qlm_pwd)).toEqual(['111111', '202700'])
    expect(cardHolds()).toBeLessThan(before)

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
    switches({ HOTEL_CANCLE: { drop: 'after', times: 1 } })
    await button('Confirm cancellation').click()
    await order.getByRole('heading', { name: 'Cancelled' }).waitFor()
    expect(asked('HOTEL_CANCLE')).toMatchObject([{ cancel_reason: 'A wedding' }])
    expect(cardHolds()).toBe(before)
  },
)

story(
  'a payment whose answer gets lost is found, and not made again',
  { member: 'Lin', stored: { _skiing_input: contact }, at: toForm() },
  async () => {
    const before = cardHolds()
    await fillGuests()
    const price = Number((await due())!.replace(/[^\d.]/g, ''))
    await button('Submit').click()
    switches({ HOTEL_PAYMENT: { drop: 'after', times: 1 } })
    await typePin('202700')
    await at(checkoutPages.hotelPaid)
    expect([asked('HOTEL_PAYMENT').length, cardHolds()]).toEqual([1, before - price])
  },
)

story(
  'where the card does not reach, the same order waits on its pay page',
  { member: 'Lin', stored: { _skiing_input: contact }, at: toForm() },
  async () => {
    members[0]!.finance.qlm.qmx_balance = 100
    await fillGuests()
    await button('Submit').click()
    await typePin('202700')
    await page.getByRole('radio', { name: 'Top up' }).click()
    await button('Submit').click()
    await at(memberPages.topUp)
    await back()
    await at(checkoutPages.hotelPay)
    await page.getByRole('radio', { name: 'WeChat Pay' }).click()
    await button('Pay now').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await at(checkoutPages.hotelPaid)
    expect(asked('HOTEL_CREATE_ORDER').length).toBe(1)
  },
)

story(
  'after a refusal the price is asked anew; an order whose answer gets lost is not made again',
  { member: 'Lin', stored: { _skiing_input: contact }, at: toForm() },
  async () => {
    await fillGuests()
    await page.getByRole('radio', { name: 'Standard booking' }).click()
    switches({ HOTEL_CREATE_ORDER: { answer: { code: 0, msg: 'The price has changed' }, times: 1 } })
    await button('Submit').click()
    await page.getByText('The price has changed').waitFor()
    await button('Confirm').click()
    await expect.poll(() => asked('HOTEL_ROOM_PRICE').length).toBe(2)

    switches({ HOTEL_CREATE_ORDER: { drop: 'after', times: 1 } })
    await button('Submit').click()
    await page.getByRole('dialog').getByRole('button', { name: 'View booking' }).click()
    await at(checkoutPages.hotelPay)
    expect(asked('HOTEL_CREATE_ORDER').length).toBe(2)
  },
)
