/*
 * Checks the pages on which something is picked: the dates of a stay, the days of a car,
 * destinations for hotels, skiing and cars, and a nationality. Dates and destinations are handed
 * on through the phone's storage, so the stories pick, wait until the page has closed and then
 * read the stored keys. Where a choice is discarded or passed straight to another page, they check
 * that nothing was stored.
 */
import { expect } from 'vitest'
import { carServicePages } from '../src/car-service/pages'
import { golfPages } from '../src/golf/pages'
import { hotelsPages } from '../src/hotels/pages'
import { homePages } from '../src/home/pages'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { skiPages } from '../src/ski/pages'
import { travelPages } from '../src/travel/pages'
import {
  addressOf,
  asked,
  at,
  back,
  button,
  closed,
  dayButton,
  open,
  page,
  shown,
  stored,
  story,
  switches,
} from './phone'

/**
 * Day 40 to day 43 makes three nights for a hotel but four days for a car, because the car
 * calendar counts both ends.
 */
const [first, last] = [addDays(today(), 40), addDays(today(), 43)]

story(
  'the dates of a stay can be corrected, and are stored only when confirmed',
  { at: addressOf(hotelsPages.stayDays, { startDate: dayText(first), endDate: dayText(last) }) },
  async () => {
    await dayButton(last).getByText('3 nights').waitFor()
    // A tap on a complete range starts a new one, with this day as its only end, so there is
    // nothing to confirm. The next tap is on an earlier day and becomes the new start; the one
    // after it completes the range.
    await dayButton(last).click()
    await button('Confirm').waitFor({ state: 'hidden' })
    await dayButton(addDays(first, 1)).click()
    await dayButton(last).click()
    expect(await stored('_hotel_date')).toBeNull()
    await button('Confirm').click()
    await closed(hotelsPages.stayDays)
    // From day 41 to day 43 there are two nights, hence `selday: 2`.
    expect(await stored('_hotel_date')).toMatchObject({ start: unpaddedDay(addDays(first, 1)), selday: 2 })
  },
)

story(
  'the car calendar starts with today, and going back discards the chosen dates',
  { at: carServicePages.days },
  async () => {
    await dayButton(today()).getByText('1 day').waitFor()
    await dayButton(first).click()
    await dayButton(last).click()
    await dayButton(last).getByText('4 days').waitFor()
    await back()
    await at(homePages.home)
    expect(await stored('choiceDateArr')).toBeNull()
  },
)

/** Otherwise, phones without scroll anchoring jump whenever a month above comes into view. */
story('months that were not in view yet are as high as they will be', async () => {
  for (const calendar of [addressOf(golfPages.priceDay, { id: 12, name: 'Los Siete Olivos' }), hotelsPages.stayDays]) {
    await open(calendar)
    // The ninth month is far below the view, so it still has its estimated height. Making its
    // content visible forces a layout, and the second reading gives the real height.
    // `offsetHeight` is rounded to whole pixels, so a difference of one is accepted.
    const [before, after] = await page
      .locator('[data-page]:not([inert]) section:has(.month)')
      .nth(8)
      .evaluate((month: HTMLElement) => {
        const estimated = month.offsetHeight
        month.style.contentVisibility = 'visible'
        return [estimated, month.offsetHeight]
      })
    expect(Math.abs(before! - after!)).toBeLessThan(2)
  }
})

story(
  'a hotel found in the destination search opens, and a chosen landmark replaces the region',
  { at: addressOf(hotelsPages.destination, { region_name: 'Kyoto' }), stored: { selectedHotelRegion: '' } },
  async () => {
    await button('Sanya').waitFor()
    // Code 0 with a message is a refusal, and the page is expected to show that message as it is.
    switches({ HOTEL_SEARCH_KEYWORD: { answer: { code: 0, msg: 'Too busy' } } })
    await page.getByRole('textbox').fill('Sany')
    await page.getByText('Too busy').waitFor()
    switches({ HOTEL_SEARCH_KEYWORD: {} })
    await button('Try again').click()
    const hotel = button(/^Coral Terrace Resort Sanya/)
    await hotel.waitFor()
    // The results are hidden while the field has the focus, and return when it loses it.
    await page.getByRole('textbox').focus()
    await hotel.waitFor({ state: 'detached' })
    await page.keyboard.press('Tab')
    await hotel.click()
    await at(hotelsPages.hotelDetail)
    expect(await stored('selectedHotelRegion')).toEqual({ region_name: 'Coral Terrace Resort Sanya', hotel_id: '3' })
    // Opening a hotel leaves the destination page below it, so back returns to the same results.
    await back()
    await button(/^Sanya Phoenix Airport/).click()
    await closed(hotelsPages.destination)
    // The hotel chosen before was stored as the region. It must not remain beside the landmark, or
    // two destinations would be in force.
    expect([await stored('selectedHotelRegion'), await stored('selectedHotelPlace')]).toEqual([
      '',
      { place_id: expect.any(String), region_name: 'Sanya Phoenix Airport' },
    ])
    // The latest choice comes first, and only names are kept. Kyoto, which came with the address,
    // was not chosen here and so is missing.
    expect(await stored('hotelHistoryRegions')).toEqual([
      { region_name: 'Sanya Phoenix Airport' },
      { region_name: 'Coral Terrace Resort Sanya' },
    ])
  },
)

story(
  'a recent destination can be searched again, and a popular city is not added to the recent ones',
  { at: hotelsPages.destination, stored: { hotelHistoryRegions: [{ region_name: 'Dali' }] } },
  async () => {
    await button('Dali').first().click()
    await button(/^Dali Yunnan/).waitFor()
    await page.getByRole('search').getByRole('button').click()
    await button('Kunming').click()
    await closed(hotelsPages.destination)
    expect(await stored('selectedHotelRegion')).toEqual({ region_name: 'Kunming', region_id: '520' })
    // Choosing Kunming adds nothing, and searching for Dali again does not enter it twice.
    expect(await stored('hotelHistoryRegions')).toEqual([{ region_name: 'Dali' }])
  },
)

story(
  'a destination that is opened with its guests leads to the hotel list, and is not stored',
  { at: addressOf(hotelsPages.destinationSearch, { adults: 2, addedChildrens: '["<1","5"]', date: '[]' }) },
  async () => {
    await page.getByRole('textbox').fill('Kunming')
    await button(/^Kunming Yunnan/).click()
    // Without guests in its address, a destination page stores the choice and closes. Here it
    // opens the list above itself, which is why back finds the results again.
    await at(hotelsPages.hotelList)
    await back()
    await button(/^Kunming Yunnan/).waitFor()
    expect(await stored('hotelHistoryRegions')).toBeNull()
  },
)

story('ski regions that failed to load can be retried', { at: skiPages.destination }, async () => {
  // Dropped until it is switched back, so the regions cannot load before the retry.
  switches({ GET_HOT_AREA_LIST: { drop: true } })
  await button('Japan').click()
  await button('Try again').waitFor()
  switches({ GET_HOT_AREA_LIST: {} })
  await button('Try again').click()
  await button('Niseko').click()
  await closed(skiPages.destination)
  const niseko = { id: '8102', name: 'Niseko', type: 'region' }
  // Unlike the recent hotel destinations, the history keeps the whole entry with its id, equal to
  // the selection.
  expect([await stored('selectedRegion'), await stored('historyRegion')]).toEqual([niseko, [niseko]])
})

story(
  'both pages for car destinations share their recent searches',
  { at: carServicePages.destinationOlder },
  async () => {
    await page.getByRole('textbox').fill('Patong')
    await button('Phuket to Patong Beach').click()
    await closed(carServicePages.destinationOlder)
    expect(await stored('selectedCarRegion')).toMatchObject({ name: 'Phuket to Patong Beach', type: 'route' })
    await open(carServicePages.destination)
    // The recent entry is shortened to its first eight characters and three dots.
    await shown(carServicePages.destination).getByText('Phuket t...').waitFor()
    await button('Clear recent searches').click()
    await shown(carServicePages.destination).getByText('Phuket t...').waitFor({ state: 'hidden' })
    // Clearing on one page empties the list that the other page has filled, and removes its key.
    expect(await stored('carRegion')).toBeNull()
  },
)

story('tapping a letter scrolls to its countries', { at: travelPages.nationality }, async () => {
  await button('S', { exact: true }).click()
  const top = () => page.locator('[data-letter="S"]').evaluate(group => Math.round(group.getBoundingClientRect().top))
  // Polled, because the list may still be moving after the tap.
  await expect.poll(top).toBe(142)
  // The jump must move the list vertically without shifting it sideways.
  expect((await page.locator('[data-letter="S"]').boundingBox())!.x).toBe(0)
  await button('X').click()
  await page.getByText('No country starts with this letter').waitFor()
  await button('S', { exact: true }).click()
  await expect.poll(top).toBe(71)
  // Jumping between letters works on the list already loaded, so three taps on letters must not
  // ask the service again.
  expect(asked('GET_COUNTRY_PHONE_CODE').length).toBe(1)
  await button('Singapore').click()
  await at(homePages.home)
})
