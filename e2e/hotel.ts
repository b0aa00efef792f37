import { hotelsPages } from '../src/hotels/pages'
import { at, button, shown } from './phone'
import { en, type Texts } from './texts'

const { hotelDetail, bookingForm } = hotelsPages

/** Opens the booking form of a plan that can be cancelled. */
export const choosePlan = async (texts: Texts = en) => {
  await at(hotelDetail)
  await shown(hotelDetail).getByRole('button', { name: texts.FreeCancellation, exact: true }).click()
  await shown(hotelDetail).locator('.plan').getByRole('button', { name: texts.HOTEL_DETAIL_TEXT5 }).first().click()
}

/** Names the guests "LIN YUE A", "LIN YUE B" and so on. */
export const fillGuests = async (texts: Texts = en) => {
  const fields = (label: string) => shown(bookingForm).getByRole('textbox', { name: label })
  await button(texts.submit, { exact: true }).waitFor()
  for (let guest = 0; guest < (await fields(texts.LastNamePinyin).count()); guest++) {
    await fields(texts.LastNamePinyin).nth(guest).fill('LIN')
    await fields(texts.NamePinyin).nth(guest).fill(`YUE ${'ABCDEFGHIJ'[guest]}`)
  }
}
