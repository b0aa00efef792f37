/*
 * Follows the search for a rental car from the choice of place and dates to the booking form, in
 * English and through the separate Chinese pages. The stories share one rental period, which
 * starts 12 days from today and lasts 3 days, and compare what the pages show with the requests
 * sent and with costs worked out in the sandbox. Other stories cover answers that arrive too late,
 * refused prices, and time wheels that were hidden while their page opened.
 */
import { expect } from 'vitest'
import { costOf } from '../sandbox/car-rental/cost'
import { findCars, keysOf } from '../sandbox/car-rental/for-tests'
import { offerNamed } from '../sandbox/car-rental/offers'
import { carRentalPages } from '../src/car-rental/pages'
import { carServicePages } from '../src/car-service/pages'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { addressOf, asked, at, back, button, dayButton, hold, page, shown, stored, story, switches } from './phone'

const { carHome } = carServicePages
const { carList, carDetail, carListChina, carDetailChina, terms, storeInfo } = carRentalPages
const from = addDays(today(), 12)
const until = addDays(from, 3)
/**
 * Entries are often looked up by '/day', the text of a daily price, so finding one shows that
 * offers have arrived.
 */
const car = (text: string | RegExp) => shown(carList).locator('article').filter({ hasText: text })

story(
  'a rental car can be found by place and dates, and booked with an insurance package',
  { member: 'Lin', at: carHome },
  async () => {
    expect(await button('Search', { exact: true }).isDisabled()).toBe(true)
    await button(/^Pick-up location/).click()
    await page.getByRole('textbox').fill('malaga')
    await button(/^Málaga Airport/).click()
    await button(/^Drop-off location Málaga Airport/).click()
    await page.getByRole('textbox').fill('marbella')
    await button(/^Marbella/).click()
    await button(/2 days/).click()
    await dayButton(from).click()
    // Only the first day is chosen so far, so the rental would end on the day it starts and is
    // refused as too short.
    await button('Confirm').click()
    await page.getByText('The minimum rental period is 4 hours').waitFor()
    await dayButton(until).click()
    await button('Confirm').click()
    await at(carHome)
    await button(/3 days/).waitFor()
    await button('Search', { exact: true }).click()

    await at(carList)
    await car('/day').first().waitFor()
    const first = asked('CARRENTAL_SEARCH')[0]!
    // The app turns the places into codes and sends dates without leading zeros. Age, country and
    // currency were not entered, so these are the values a new search starts with.
    expect(first).toMatchObject({
      pickup_iata: 'AGP',
      dropoff_iata: '3401',
      pickup_date: unpaddedDay(from),
      dropoff_date: unpaddedDay(until),
      driver_age: '30~60',
      citizen_country_code: 'CN',
      return_currency: 'USD',
    })
    expect(await stored('_car_date')).toMatchObject({ startDate: unpaddedDay(from), selday: 3 })

    // Takes an entry with at least two marks, whose button opens a sheet of suppliers to choose
    // from.
    const compared = car('/day').filter({ has: page.locator('.marks img:nth-child(2)') })
    await compared
      .first()
      .getByRole('button', { name: /Supplier$/ })
      .click()
    await page.getByRole('dialog').locator('.supplier').first().click()
    await at(carDetail)
    await button('Book').click()
    await page.getByRole('dialog').getByText('Please choose an insurance package').waitFor()
    await button('Confirm').click()
    // The price stays at 0 until an insurance package is chosen.
    expect(await shown(carDetail).locator('.paybar .price').innerText()).toMatch(/USD\s+0$/)
    await page.getByRole('radio', { name: /Basic insurance/ }).click()
    await page.getByRole('tab', { name: 'Office' }).click()
    await button(/Málaga Airport/).click()
    await at(storeInfo)
    await shown(storeInfo).getByText('Address', { exact: true }).waitFor()
    await back()
    await button('Terms and conditions').click()
    await at(terms)
    await shown(terms).getByText('Additional driver').waitFor()
    await back()
    await button('Book').click()
    await at(carRentalPages.bookingForm)
  },
)

/**
 * Age 25 and country JP differ from the values a new search starts with, 30~60 and CN. Finding
 * them in a later request therefore proves that they were taken over from this search.
 */
const search = {
  pickup_date: dayText(from),
  pickup_time: '10:00',
  dropoff_date: dayText(until),
  dropoff_time: '10:00',
  citizen_country_code: 'JP',
  driver_age: 25,
  ...{ pickup_iata: 'AGP', pickup_lat: 36.675, pickup_lng: -4.499 },
  ...{ dropoff_iata: 'AGP', dropoff_lat: 36.675, dropoff_lng: -4.499 },
}
const spain = addressOf(carList, { item1: JSON.stringify(search) })

story(
  'a new search starts from the current one; stale answers are dropped, and a refusal shows its reason',
  { member: 'Lin', at: spain },
  async () => {
    await car('/day').first().waitFor()
    const header = shown(carList).locator('.seek')
    // Changes the dates and returns to the list without searching, so the caller decides when the
    // request is sent.
    const searchIn = async (days: number) => {
      await header.click()
      await button(/\d days?/).click()
      await dayButton(from).click()
      await dayButton(addDays(from, days)).click()
      await button('Confirm').click()
      await at(carList)
    }
    await searchIn(5)
    // The new dates are chosen, but the list still belongs to the first search.
    await header.getByText(dayText(until)).waitFor()
    // The answer to the search for 5 days is held back until `late` is called.
    const late = hold('CARRENTAL_SEARCH')
    await button('Search', { exact: true }).click()
    await page.getByText('Searching for lower prices').waitFor()
    // The second request has to be out before the refusal is set up below. Otherwise the refusal
    // could hit this search instead of the third one.
    await expect.poll(() => asked('CARRENTAL_SEARCH')).toHaveLength(2)
    await searchIn(9)
    switches({ CARRENTAL_SEARCH: { refuse: 'This office is closed for good.', times: 1 } })
    await button('Search', { exact: true }).click()
    await page.getByText('This office is closed for good.').waitFor()
    // The answer for 5 days arrives after the search for 9 days was refused. It must not fill the
    // list, so no car may appear.
    await late()
    expect(await car('/day').count()).toBe(0)
    expect(asked('CARRENTAL_SEARCH').at(-1)).toMatchObject({
      dropoff_date: unpaddedDay(addDays(from, 9)),
      driver_age: '25',
      citizen_country_code: 'JP',
    })
    // The refusal was set for one request, so the same search now succeeds.
    await button('Try again').click()
    await car('/day').first().waitFor()
  },
)

story(
  'in Chinese, cars come from a separate channel, and the price is itemised',
  { member: 'Lin', language: 'zh-Hans', at: carHome },
  async () => {
    await button(/^取车地点/).click()
    await page.getByRole('textbox').fill('普吉')
    await button(/^普吉.*机场/).click()
    await button('搜索', { exact: true }).click()
    await at(carListChina)
    const car = shown(carListChina).locator('article').first()
    await car.getByRole('button', { name: /供应商$/ }).click()
    // The first command is refused every time and must not keep the page from working. The second
    // is refused once, so trying again brings the packages.
    switches({ ZUCHEPACKAGEENSURE: { refuse: '暂无。' }, ZUCHEVALUATION: { refuse: '请稍后再试。', times: 1 } })
    await page.getByRole('dialog').locator('.supplier').click()
    await at(carDetailChina)
    await page.getByText('请稍后再试。').waitFor()
    await button('重试').click()
    await page.getByRole('radio', { name: /基础保险/ }).click()
    await button('明细').click()
    // The three keys of the request, joined by underscores, name the offer in the sandbox. Its
    // cost is worked out there, independently of the page.
    const { clid, id, bid } = asked('ZUCHEVALUATION')[0] as Record<string, string>
    const { total } = costOf(offerNamed([clid, id, bid].join('_'))!)
    const bill = page.getByRole('dialog').locator('li').filter({ hasText: '订单总金额' })
    // Everything but digits and dots is removed from the bill, and whole amounts have no decimals:
    // 1250 is expected as "1250", but 1250.5 as "1250.50".
    expect((await bill.innerText()).replace(/[^\d.]/g, '')).toBe(total.toFixed(2).replace(/\.00$/, ''))
    await button('关闭').click()
    await button('预订').click()
    await at(carRentalPages.bookingFormChina)
  },
)

const expired = findCars().offers[0]!
// The address holds all that the page needs to ask for the price, so the story starts there
// without a search.
story(
  'an expired price offers a new search',
  {
    at: addressOf(carDetail, { ...keysOf(expired).quote, daily_price: costOf(expired).dailyPrice }),
    switches: { QUOTEDETAIL: { refuse: 'This price is no longer valid.', times: 1 } },
  },
  async () => {
    await page.getByText('This price is no longer valid.').waitFor()
    await button('Search', { exact: true }).click()
    await at(carHome)
  },
)

story('the time wheels show the chosen time even if other pages covered theirs while it opened', async () => {
  const { dates, pickUpPlace } = carRentalPages
  const carDate = { startDate: dayText(from), startTime: '13:40', endDate: dayText(until), endTime: '18:20' }
  // All three addresses are opened in one go, so the page with the wheels is covered before it has
  // settled.
  await page.evaluate(
    addresses => {
      addresses.forEach(window.phone.open)
    },
    [addressOf(dates, { carDate: JSON.stringify(carDate) }), carHome.address, pickUpPlace.address],
  )
  const hour = page.locator(`[data-page="${dates.address}"] .wheel`).first()
  // The wheel is still covered, so the story can only wait for it to exist, not to be visible.
  await hour.waitFor({ state: 'attached' })
  await back()
  await at(carHome)
  await back()
  const rowHeight = 44
  // Hours count from 0 and each row is 44 pixels high, so 13:40 puts the hour wheel at 13 × 44 =
  // 572. Polling leaves the wheel time to get there.
  await expect.poll(() => hour.evaluate(wheel => wheel.scrollTop)).toBe(13 * rowHeight)
})
