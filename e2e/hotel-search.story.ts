/*
 * These stories follow a hotel search from the form on the home page through the filters of the
 * list to an opened hotel. Most of them make a choice and then poll `latest`, the last search the
 * service received, because the request leaves some time after the click. `toSanya` starts the
 * list without dates or guests. A chosen district, a chosen sight and the position in the address
 * compete for the same search, and several checks are about which of them is sent.
 */
import { expect } from 'vitest'
import { hotelsPages } from '../src/hotels/pages'
import { addDays, dayText, today } from '../src/service/days'
import { addressOf, asked, at, button, dayButton, page, shown, stored, story, switches } from './phone'

const { hotelHome, hotelList, hotelDetail } = hotelsPages
const found = () => shown(hotelList).locator('.found')
const choice = (name: string) => page.getByRole('radio', { name, exact: true })
/** A filter button above the list; hotels contain the same words. */
const filter = (name: string) => button(name, { exact: true })
const addOne = (what: string) => page.getByRole('group', { name: what }).getByRole('button', { name: '+1' }).click()

story('a search by place, dates and guests lists its hotels', { member: 'Lin', at: hotelHome }, async () => {
  const from = addDays(today(), 6)
  // Searching without a place only shows a message, and the story goes on from the same page.
  await button('Search').click()
  await page.getByText('Enter a destination or hotel').last().waitFor()
  await button('Enter a destination or hotel').click()
  // Part of the name is enough for the place to be suggested.
  await page.getByRole('textbox').fill('Sany')
  await button(/^Sanya Hainan/).click()
  await at(hotelHome)
  await button(/1 night/).click()
  await dayButton(from).click()
  await dayButton(addDays(from, 3)).click()
  await shown(hotelsPages.stayDays).locator('.paybar button').click()
  await button(/^1 room/).click()
  await addOne('Rooms')
  await addOne('Children')
  await button(/^Child 1/).click()
  await choice('7').click()
  await button('Confirm').click()
  // The label sums up the choices: one room was added to the first, the single adult was left
  // alone, and one child was added.
  await button('2 rooms · 1 adult · 1 child').waitFor()
  await page.waitForTimeout(500)
  await button('Search').click()

  await at(hotelList)
  await found().first().waitFor()
  const sanya = {
    region_id: '310',
    region_name: 'Sanya',
    date_from: dayText(from),
    date_to: dayText(addDays(from, 3)),
  }
  // Nothing was sorted, so '4' is the order that a new search starts with. `children` lists ages,
  // not a number.
  expect(asked('HOTEL_SEARCH')[0]).toMatchObject({
    ...sanya,
    room_count: '2',
    adults: '1',
    children: '7',
    sort_by: '4',
  })
  // The history keeps the length of the stay: from 6 to 9 days ahead is 3 nights.
  expect(await stored('searchHistory')).toMatchObject([{ icon: 'hotel', name: 'Sanya', dayCount: 3 }])
})

const toSanya = addressOf(hotelList, { region_id: 310, region_name: 'Sanya', addedChildrens: '[]' })
const latest = () => asked('HOTEL_SEARCH').at(-1)

story('the hotel list can be filtered by stars and location, and sorted by price', { at: toSanya }, async () => {
  await found().first().waitFor()
  await filter('Star rating').click()
  await button('5 stars').click()
  await button('Confirm').click()
  // A changed filter asks for the first page again.
  await expect.poll(latest).toMatchObject({ filter_options: 'star-5', page: '1' })
  await found().first().waitFor()
  const stars = await found()
    .locator('.hotel-stars')
    .evaluateAll(all => all.map(one => one.ariaLabel))
  // The set reduces the labels to the different ones, so a single hotel with other stars would add
  // an entry and fail. A list without hotels fails as well, because its set is empty.
  expect(new Set(stars)).toEqual(new Set(['Star rating: 5']))

  await filter('Star rating').click()
  await button('Reset').click()
  await button('Confirm').click()
  await filter('Sort').click()
  await choice('Price: low to high').click()
  await expect.poll(latest).toMatchObject({ filter_options: '', sort_by: '2' })
  // The five-star hotels stay until the answer arrives.
  await expect.poll(() => found().count()).toBeGreaterThan(5)
  // Everything but digits is removed, so "CNY 1,280" becomes 1280 and is compared as a number.
  const prices = (await found().locator('.price').allInnerTexts()).map(text => Number(text.replace(/\D/g, '')))
  // `sort` works in place, so it gets a copy. Sorting `prices` itself would compare the list with
  // itself and pass in any order.
  expect(prices).toEqual([...prices].sort((one, other) => one - other))

  await filter('Location').click()
  await page.getByRole('tab', { name: 'District' }).click()
  await choice('Old town').click()
  await button('Confirm').click()
  await expect.poll(latest).toMatchObject({ district_id: '310-0' })
  await filter('Location').click()
  await page.getByRole('tab', { name: 'Sights' }).click()
  await choice('Yalong Bay').click()
  await choice('North shore').click()
  await button('Confirm').click()
  // Choosing a sight empties the district, so the search is narrowed by one place and not by both.
  await expect.poll(latest).toMatchObject({ district_id: '', location: '18.242,109.643' })
})

story(
  'a chosen district replaces the position in the search, and resetting it restores the position',
  {
    at: addressOf(hotelList, { region_id: 310, region_name: 'Nearby hotels', latitude: '18.2', longitude: '109.5' }),
  },
  async () => {
    await found().first().waitFor()
    expect(latest()).toMatchObject({ location: '18.2,109.5' })
    await filter('Location').click()
    await page.getByRole('tab', { name: 'District' }).click()
    await choice('Old town').click()
    await button('Confirm').click()
    // Polling for the district first makes sure that the new search has arrived. The check below
    // looks once, and would otherwise see the earlier search, which still has a location.
    await expect.poll(() => latest()?.district_id).toBe('310-0')
    expect(latest()).not.toHaveProperty('location')
    await filter('Location').click()
    await button('Reset').click()
    await button('Confirm').click()
    // The position wasn't lost while the district replaced it: resetting brings back the one from
    // the address.
    await expect.poll(latest).toMatchObject({ location: '18.2,109.5', district_id: '' })
  },
)

const from = addDays(today(), 9)
const stay = { date_from: dayText(from), date_to: dayText(addDays(from, 2)), room_count: 2, children: '7' }
story(
  'a hotel found by name opens with the dates and guests of the search',
  { at: addressOf(hotelList, { region_id: 310, region_name: 'Sanya', ...stay }) },
  async () => {
    // The button carries the name of the region being searched, and opens the field for another
    // place or hotel.
    await button('Sanya', { exact: true }).click()
    await page.getByRole('textbox').fill('Harbour View')
    await button(/^Harbour View/).click()
    await at(hotelDetail)
    // The one child aged 7 is sent to this request as a number of children, '1'.
    await expect
      .poll(() => asked('HOTEL_DETAIL').at(-1))
      .toMatchObject({ start_date: stay.date_from, end_date: stay.date_to, room_count: '2', children: '1' })
  },
)

story('a failed search clears the previous hotels, and can be retried', { at: toSanya }, async () => {
  await found().first().waitFor()
  // Code 0 is a refusal, and its message is shown to the guest in place of the hotels.
  switches({ HOTEL_SEARCH: { answer: { code: 0, msg: 'Too many guests' } } })
  await filter('Sort').click()
  await choice('Rating: high to low').click()
  await page.getByText('Too many guests').waitFor()
  // `count()` doesn't wait, so it may be read only after the message shows that the refusal has
  // arrived.
  expect(await found().count()).toBe(0)
  // An empty switch gives the service its usual answers again, so the retry succeeds.
  switches({ HOTEL_SEARCH: {} })
  await button('Try again').click()
  await found().first().click()
  await at(hotelDetail)
})
