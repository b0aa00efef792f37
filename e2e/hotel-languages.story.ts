/*
 * The same journey runs once per language: find a hotel from the home page, book it, cancel the
 * order, then book again from the cancelled order and pay in another way. The helpers for place,
 * dates and guests each start from the home page and end there, so they can follow one another.
 * Labels come from the `texts` of the language, and the requests at the end show what both
 * bookings sent.
 */
import { expect } from 'vitest'
import { hotelOf } from '../sandbox/hotels/hotels'
import { findStay } from '../sandbox/hotels/order/samples'
import { members } from '../sandbox/members'
import { sayIn } from '../sandbox/words'
import { checkoutPages } from '../src/checkout/pages'
import { hotelsPages } from '../src/hotels/pages'
import type { CatalogueName } from '../src/locales/languages'
import { addDays } from '../src/service/days'
import { savedContacts } from './booking'
import { choosePlan, fillGuests } from './hotel'
import { payFromBalance, typePin } from './payment'
import { asked, at, button, dayButton, hold, page, shown, story } from './phone'
import { chinese, en, german, type Texts } from './texts'

const { hotelHome, hotelList, hotelDetail, stayDays, orderDetail, cancelOrder } = hotelsPages
const hotel = hotelOf(11)!

/**
 * A text can hold several forms divided by bars, so 'room | rooms' gives 'room' here and 'rooms'
 * from `plural`. A text without a bar comes back whole from both, which suits languages with one
 * form.
 */
const singular = (text: string) => text.split('|')[0]!.trim()
const plural = (text: string) => text.split('|').at(-1)!.trim()
const choice = (name: string) => page.getByRole('radio', { name, exact: true })

const choosePlace = async (texts: Texts, place: string) => {
  await button(texts.pleaseEnterDestination).click()
  await page.getByRole('textbox').fill(place)
  await page.locator('.found').getByRole('button').first().click()
  await at(hotelHome)
}
const chooseStay = async (texts: Texts, from: Date, to: Date) => {
  // The space is optional because not every language puts one between a number and its noun.
  await button(new RegExp(`1 ?${singular(texts.night)}`)).click()
  await dayButton(from).click()
  await dayButton(to).click()
  await shown(stayDays).locator('.paybar button').click()
  await at(hotelHome)
}
const chooseGuests = async (texts: Texts) => {
  await button(new RegExp(`^1 ?${singular(texts.room)}`)).click()
  // One more adult and one child are added. The groups are labelled in the plural, while the
  // button for the child's age below uses the singular.
  for (const who of [texts.adult, texts.children])
    await page
      .getByRole('group', { name: plural(who) })
      .getByRole('button', { name: '+1' })
      .click()
  // The new child needs an age, and this 7 is what the first order sends as `children`.
  await button(new RegExp(`^${singular(texts.children)} ?1`)).click()
  await choice('7').click()
  await button(texts.confirm).click()
  await at(hotelHome)
}

/** The phones are in other time zones than the hotel. */
const runs: [language: CatalogueName, code: string, texts: Texts, place: string, timezoneId: string][] = [
  ['en', '4', en, 'Sanya', 'America/Los_Angeles'],
  ['zh-Hans', '1', chinese, '三亚', 'Asia/Tokyo'],
  ['german', '7', german, 'Sanya', 'Pacific/Auckland'],
]

for (const [language, code, texts, place, timezoneId] of runs)
  story(
    `a hotel can be found, booked, cancelled and booked again, in ${language}`,
    { language, timezoneId, member: 'Lin', stored: savedContacts },
    async () => {
      const { finance } = members[0]!
      // The two bookings are paid from different balances, as the last check shows, so both are
      // filled.
      finance.user_money = finance.qlm.qmx_balance = 50_000
      // One supplier's rooms show while the other's answer is held back.
      const [from] = findStay(hotel.id, 9, 2, 1, [11, 12]).stay.nights as [Date]
      await page.getByRole('button', { name: texts['index.category.hotel'], exact: true }).click()
      await choosePlace(texts, place)
      await chooseStay(texts, from, addDays(from, 2))
      await chooseGuests(texts)
      await button(texts.search, { exact: true }).click()

      await button(texts.HOTEL_LIST_TEXT1, { exact: true }).click()
      // The pattern covers all three languages. The hotel must have four stars, or it would be
      // missing from the list when its name is clicked below.
      await button(/^4 ?(stars|星|Sterne)$/).click()
      await button(texts.confirm).click()
      await button(texts.HOTEL_LIST_TEXT2, { exact: true }).click()
      await choice(texts.priceForLowToHiht).click()
      // The answer has to be held before the hotel is opened, since opening it sends the room
      // searches.
      const late = hold('HOTEL_ROOM_BY_SUPPLIER')
      await shown(hotelList)
        .locator('.found .profile', { hasText: sayIn(code)(hotel.name) })
        .click()

      // The first rooms show before all suppliers have answered.
      const searching = shown(hotelDetail).getByText(texts.SearchHotelRoomPrice)
      await shown(hotelDetail).locator('.room').first().waitFor()
      // The message is still there although a room shows already. It may go only after `late()`
      // lets the held answer through, so the order of these four steps is the test itself.
      await searching.waitFor()
      await late()
      await searching.waitFor({ state: 'detached' })

      await choosePlan(texts)
      await fillGuests(texts)
      await button(texts.submit, { exact: true }).click()
      // The first booking is paid with the PIN straight from the form, without passing the payment
      // page.
      await typePin('202700')
      await at(checkoutPages.hotelPaid)
      await button(texts.viewOrder).click()
      await at(orderDetail)
      await button(texts.cancelOrder, { exact: true }).click()
      await button(texts.yes, { exact: true }).click()
      await at(cancelOrder)
      await choice(texts.ScheduleChange).click()
      await button(texts.confirmCancel).click()
      await at(orderDetail)

      await button(texts.bookingAgain).click()
      await choosePlan(texts)
      await fillGuests(texts)
      // The regular order leads to the payment page instead, where the balance is chosen.
      await choice(texts.RegularOrder).click()
      await button(texts.submit, { exact: true }).click()
      // Only the days of the month are compared, since each language writes dates in its own way.
      // The optional group lets a month number stand before the second day: in "11月30日 - 12月2日" it
      // takes "12月", which the non-digits before it can't match.
      const [first, last] = [from, addDays(from, 2)].map(day => day.getDate())
      await shown(checkoutPages.hotelPay)
        .getByText(new RegExp(`\\b${first}\\D+(\\d+月)?${last}\\b`))
        .waitFor()
      await payFromBalance(texts)
      await at(checkoutPages.hotelPaid)
      await shown(checkoutPages.hotelPaid).getByText(texts.paySucceed).waitFor()
      // Exactly two orders are expected, in this order. The child's age is part of the first only:
      // booking again sends an empty `children`.
      expect(asked('HOTEL_CREATE_ORDER')).toMatchObject([{ children: '7' }, { children: '' }])
      expect(asked('HOTEL_PAYMENT')).toMatchObject([{ use_qlm: '1' }, { use_balance: '1' }])
    },
  )
