/*
 * Checks the order form: what is sent when a round is booked, and what becomes of the form when
 * payment, balance or network fail. Stories open the form by an address built from a plan, choose
 * tee times and players, order, and then inspect the recorded GOLF_BEFORE_ORDER requests. How many
 * of these there are matters as much as their content, since a surplus one could mean a second
 * booking. Each story uses a plan on a day of its own choosing, given as a number of days ahead.
 */
import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { memberPages } from '../src/member/pages'
import { dayText } from '../src/service/days'
import { askMemberFinance } from '../src/service/finance'
import { choosePlayers, chooseStandardBooking, openPlan, savedContacts } from './booking'
import { typePin } from './payment'
import {
  addressOf,
  asked,
  at,
  atService,
  back,
  button,
  field,
  offline,
  open,
  page,
  shown,
  story,
  switches,
} from './phone'

/**
 * The pay bar may hold more than one price; the last is the amount due.
 */
const due = () => shown(golfPages.orderForm).locator('.paybar .price').last()

/**
 * The address needs the plan's id and both ends of its tee times. The end comes from the offer, so
 * the plan must have one.
 */
const orderFormOf = (ahead: number, from = '07:00', course = 1) => {
  const { id, offer } = openPlan(course, from, ahead)
  return addressOf(golfPages.orderForm, { combo_id: id, time_begin: from, time_to: offer.to! })
}

story(
  'a round with extras and a coupon is ordered as entered, and the pay page shows the same price',
  {
    member: 'Chen',
    at: addressOf(golfPages.courseList, {
      keyword: 'Moon Bay Cliffs',
      playDate: dayText(openPlan(1, '07:00', 30).day),
    }),
  },
  async () => {
    await page.locator('.offer', { hasText: '18 holes in the morning' }).getByRole('button', { name: 'Book' }).click()
    await choosePlayers('07:30-08:00', 'Lin, Yue', 'Ann')
    // A comma typed within a name must not survive, because commas separate the players in the
    // order: 'Lin, Yue' and 'Ann' are sent as 'Lin Yue,Ann'.
    await page.getByText('Lin Yue, Ann').waitFor()
    await page.getByRole('checkbox', { name: 'Cool box' }).click()

    await chooseStandardBooking()
    await button(/^Coupon/).click()
    await page.getByRole('radio', { name: 'CNY 100 off a round' }).click()
    await button(/^Points −CNY \d+$/).click()
    await page.getByRole('radio', { name: 'Don’t use points' }).click()
    await button('Done').click()
    await button(/^Remarks/).click()
    await page.getByPlaceholder('Tell us your wishes').fill('Two left-handed sets')
    await button('Done').click()

    await button('booking terms for golf courses').click()
    await shown(golfPages.agreement).getByRole('heading', { name: 'Booking a golf course' }).waitFor()
    // The terms are opened in the middle of filling in, and the order checked below shows that the
    // entries outlast the visit.
    await back()
    // The first attempt is made without a contact person and must stop at the form; the order is
    // sent by the second.
    await button('Book now').click()
    await page.getByText('Enter the contact person’s name').waitFor()
    await page.getByRole('textbox', { name: 'Contact person' }).fill('Lin Yue')
    await page.getByRole('textbox', { name: 'Phone number' }).fill('13800000001')
    await page.getByRole('textbox', { name: 'Email' }).fill('lin@example.com')
    const shownDue = await due().textContent()
    await button('Book now').click()
    await at(checkoutPages.golfPay)
    const [order] = asked('GOLF_BEFORE_ORDER')
    // The phone number gains the country code 86 on its way out. Extra 14 is the cool box: it is
    // missing from the order in the story that clears that box.
    expect(order).toMatchObject({
      players: 'Lin Yue,Ann',
      playTeeTime: '07:30-08:00',
      coupon_no: '880120260101',
      points: '0',
      comments: 'Two left-handed sets',
      surcharge: [12, 13, 14],
      contactTel: '8613800000001',
      linkEmail: 'lin@example.com',
    })
    // Excludes prices that carry the bone class, so that the text compared is a real amount.
    expect(await shown(checkoutPages.golfPay).locator('.price:not(.bone)').first().textContent()).toBe(shownDue)
  },
)

story(
  'the prepaid card is charged with the order; if that fails, the pay page opens',
  { member: 'Lin', stored: savedContacts, at: orderFormOf(40) },
  async () => {
    await choosePlayers('07:00-07:30', 'Lin Yue')
    await button('Book now').click()
    await typePin('111111')
    // A wrong PIN leaves the user on the form with another try.
    await button('Try again').click()
    // This time the PIN is right and the order is made, but charging the card fails. The booking
    // then continues on the pay page.
    switches({ ASK_PAYMENT_S: { refuse: 'Closed for tonight' } })
    await typePin('202700')
    await at(checkoutPages.golfPay)
    await page.getByText('Closed for tonight').waitFor()
    switches({ ASK_PAYMENT_S: {} })
    await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
    await button('Pay now').click()
    await typePin('202700')
    await at(checkoutPages.golfPaid)
    // Two attempts from the form, one for each PIN. Paying later on the pay page must not send the
    // order again.
    expect(asked('GOLF_BEFORE_ORDER').map(({ gift_card_pwd }) => gift_card_pwd)).toEqual(['111111', '202700'])
    // Looks through everything in local storage, as the PIN must not be kept on the device.
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('202700')
  },
)

story(
  'a card with too little balance can be topped up or left out; a new number of players clears the extras',
  { member: 'Lin', stored: savedContacts, at: orderFormOf(70) },
  async () => {
    const { data } = await atService(() => askMemberFinance('0'))
    // Copies the member's real finances and changes only the card balance, so the rest of the form
    // works as usual.
    switches({
      MEMBER_FINANCE_INFO: { answer: { succeed: 1, data: { ...data, qlm: { ...data.qlm, qmx_balance: 500 } } } },
    })
    const coolBox = page.getByRole('checkbox', { name: 'Cool box' })
    await choosePlayers('07:00-07:30', 'Lin Yue')
    await coolBox.click()
    await button(/Lin Yue/).click()
    await shown(golfPages.teeTimes)
      .getByRole('button', { name: /^Number of players/ })
      .click()
    await page.getByRole('dialog').getByRole('button', { name: '4' }).click()
    await button('Save').click()
    // Going from one player to four clears extras chosen for the earlier number, and the cool box
    // has to be ticked anew if still wanted.
    await expect.poll(() => coolBox.getAttribute('aria-checked')).toBe('false')

    // Both ways out are tried on one form: topping up leads away and back, after which booking
    // without the discount completes the order.
    for (const choice of ['Top up', /^Book without the Q.L.M discount/]) {
      await button('Book now').click()
      await typePin('202700')
      await page.getByRole('radio', { name: choice }).click()
      await button('Submit').click()
      if (choice !== 'Top up') continue
      await at(memberPages.topUp)
      await back()
    }
    await at(checkoutPages.golfPay)
    // Arrays must match in length too, so this also proves that the attempt that led to topping up
    // sent no order.
    expect(asked('GOLF_BEFORE_ORDER')).toMatchObject([{ playPeopleCount: '4', surcharge: [12, 13] }])
  },
)

story(
  'the form survives a network failure, and an order whose answer is lost is not sent again',
  { member: 'Chen', stored: savedContacts, at: orderFormOf(50) },
  async () => {
    await choosePlayers('08:00-08:30', 'Lin Yue')
    await chooseStandardBooking()
    // Offline, the request does not reach the service, so the user may simply book again.
    await offline()
    await button('Book now').click()
    await page.getByText('Poor network connection').waitFor()
    await offline(false)

    // Here the service receives the order and only its answer is lost. Sending it again would book
    // twice, so the form offers to view the booking instead.
    switches({ GOLF_BEFORE_ORDER: { drop: 'after', times: 1 } })
    await button('Book now').click()
    await page.getByRole('dialog').getByRole('button', { name: 'View booking' }).click()
    await at(checkoutPages.golfPay)
    expect(asked('GOLF_BEFORE_ORDER').length).toBe(1)
  },
)

story(
  'contact details carry over to other plans, and tee times are kept for each plan',
  { member: 'Chen', at: orderFormOf(30) },
  async () => {
    await field('Contact person').fill('Lin Yue')
    await choosePlayers('07:00-07:30', 'Ann')
    await back()
    await open(orderFormOf(50))
    // The other plan starts without a tee time, although the contact person is already filled in.
    await button('Choose a tee time').waitFor()
    expect(await field('Contact person').inputValue()).toBe('Lin Yue')
    await back()
    await open(orderFormOf(30))
    await button(/Ann/).waitFor()
  },
)

story(
  'a group can book several tee times, and each player is sent with first and last name',
  { member: 'Chen', stored: savedContacts, at: orderFormOf(60, '16:00', 6) },
  async () => {
    const fields = shown(golfPages.teeTimes).getByRole('textbox')
    await button('Choose a tee time').click()
    await button('West 16:00').click()
    await button('Add tee time and players').click()
    // A tee time taken for the first group cannot be chosen again for the second.
    expect(await button('West 16:00').isDisabled()).toBe(true)
    await button('East 16:10').click()
    // The fields run in pairs across both tee times, first 'Li' and 'Si 1', then 'Wu' and 'Mei'.
    for (const [place, name] of ['Li', 'Si 1', 'Wu', 'Mei'].entries()) await fields.nth(place).fill(name)
    await button('Save').click()
    await page.getByText('Li Si').waitFor()
    await button('Book now').click()
    await at(checkoutPages.golfPay)
    // The two parts of a player's name are joined by '~#~' in the order, and the course part and
    // the time of a tee time by a hyphen.
    expect(asked('GOLF_BEFORE_ORDER')[0]).toMatchObject({
      playPeopleCount: '2',
      player_list: [{ play_time: 'West-16:00' }, { player_pinyins: ['Wu~#~Mei'] }],
      pinyin: ['Lin', 'Yue'],
    })
  },
)
