/*
 * Each story opens the hotel page by another way, from the list, by its own address or from the
 * map, acts on it as a guest would, and then compares the requests that the service received.
 * `toSanya` carries dates and guests in its address, while `toHotel` names only the hotel, so
 * stories that start there choose their own. `switches` changes how the service answers from that
 * moment on, so it is called before the click that sends the request.
 */
import { expect } from 'vitest'
import { findStay } from '../sandbox/hotels/order/samples'
import { hotelsPages } from '../src/hotels/pages'
import { mapsPages } from '../src/maps/pages'
import { addDays, dayText } from '../src/service/days'
import { addressOf, asked, at, back, button, dayButton, page, shown, story, switches } from './phone'

const { hotelList, hotelDetail, bookingForm } = hotelsPages
const hotel = () => shown(hotelDetail)
const plans = () => hotel().locator('.plan')
const name = 'Quiet Garden Inn Sanya'
/** Two nights with free rooms in this hotel. */
const [from] = findStay(7, 9, 2, 1).stay.nights as [Date]
/**
 * The day of leaving, not the last night: with `from` on the 10th the nights are the 10th and
 * 11th, and `to` is the 12th.
 */
const to = addDays(from, 2)
const toSanya = addressOf(hotelList, {
  region_id: 310,
  region_name: 'Sanya',
  date_from: dayText(from),
  date_to: dayText(to),
  room_count: 1,
  adults: 2,
  addedChildrens: '["7"]',
})
const toHotel = addressOf(hotelDetail, { hotel_id: 7 })

story(
  'dates and guests carry over from the hotel list to the hotel and its booking form',
  { member: 'Lin', at: toSanya },
  async () => {
    await shown(hotelList).locator('.found .profile', { hasText: name }).click()
    await at(hotelDetail)
    await plans().first().waitFor()
    const stay = { start_date: dayText(from), end_date: dayText(to), room_count: '1', adults: '2', children: '7' }
    // `children` holds ages rather than a number, so the list's '["7"]' arrives as '7'. The
    // request may still be on its way when the first plan shows, hence the polling.
    await expect.poll(() => asked('HOTEL_ROOM_BY_SUPPLIER')[0]).toMatchObject(stay)

    await button(/^Hotel photos/).click()
    const album = shown(hotelsPages.photos)
    await album.locator('.grid button').first().waitFor()
    // `count()` doesn't wait, so the first picture is awaited before. The total must be read
    // before a category is chosen, or there is nothing larger to compare with.
    const all = await album.locator('.grid button').count()
    await album.getByRole('button', { name: /^Rooms/ }).click()
    await expect.poll(() => album.locator('.grid button').count()).toBeLessThan(all)
    await back()

    await button('Favorites').click()
    // Matching against an array also compares its length, so a second request from the same click
    // would fail here.
    await expect.poll(() => asked('HTOTEL_ISCOLLECT')).toMatchObject([{ is_collection: '1', collection_type: 'HOTEL' }])
    await hotel().getByRole('button', { name: 'Free cancellation' }).click()
    await plans().getByRole('button', { name: 'Conditional refund' }).first().click()
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
    await plans().getByRole('button', { name: 'Book' }).first().click()
    await at(bookingForm)
    // `room_person` counts everybody in the room: 2 adults and 1 child make '3'.
    await expect.poll(() => asked('HOTEL_ROOM_PRICE')[0]).toMatchObject({ ...stay, room_person: '3' })
    const { booking_plan_id, room_type_id } = asked('HOTEL_ROOM_PRICE')[0] as Record<string, string>
    // The plan's id includes the id of its room type, which shows that the two ids sent together
    // belong to the same room.
    expect(booking_plan_id).toContain(room_type_id)
  },
)

story('dates and guests shrink to one row above the rooms, which keep their place', { at: toHotel }, async () => {
  /** The first room's distance from the top of the page. */
  const roomWhenAt = (top: number) =>
    hotel()
      .locator('.scroller')
      .evaluate((scroller, to) => {
        // The room's distance from the top of the window shrinks by as much as the page is
        // scrolled, so adding `to` gives a position that scrolling doesn't change. A room at 900
        // is measured at 200 after scrolling to 700, and 700 + 200 is 900 again. This holds only
        // while the content is tall enough to scroll as far as `to`.
        scroller.scrollTop = to
        return Math.round(to + scroller.querySelector('.room')!.getBoundingClientRect().top)
      }, top)
  await hotel().locator('.room').first().waitFor()
  const before = await roomWhenAt(0)
  // This call only scrolls, to bring up the row. The position is measured again once the row is
  // there, because a value taken now could precede it and miss a shift.
  await roomWhenAt(700)
  const row = hotel().locator('.stay-row button').last()
  await row.waitFor()
  expect(await roomWhenAt(700)).toBe(before)
  await row.click()
  await page.getByRole('dialog').getByRole('group', { name: 'Children' }).waitFor()
})

story('new dates or guests reload the rooms, and booking requires signing in', { at: toHotel }, async () => {
  await hotel()
    .getByRole('button', { name: /^Check-in/ })
    .click()
  // The address has no dates, so the page has already searched with others. That is why the checks
  // below read the latest request and not the first.
  await dayButton(from).click()
  await dayButton(to).click()
  await shown(hotelsPages.stayDaysOfHotel).locator('.paybar button').click()
  await at(hotelDetail)
  await expect.poll(() => asked('HOTEL_ROOM_BY_SUPPLIER').at(-1)).toMatchObject({ start_date: dayText(from) })
  await hotel()
    .getByRole('button', { name: /^Rooms/ })
    .click()
  await page.getByRole('group', { name: 'Children' }).getByRole('button', { name: '+1' }).click()
  await button(/^Child 1/).click()
  await page.getByRole('radio', { name: '7', exact: true }).click()
  await button('Confirm').click()
  await expect
    .poll(() => asked('HOTEL_ROOM_BY_SUPPLIER').at(-1))
    .toMatchObject({ children: '7', end_date: dayText(to) })
  // No `member` is given to this story, so the booking stops at a dialog, and cancelling it leaves
  // the guest on the hotel page.
  await plans().getByRole('button', { name: 'Book' }).first().click()
  await page.getByRole('dialog').getByText('You need to log in to book hotels').waitFor()
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
  await at(hotelDetail)
})

story(
  'a failed room search can be retried, and a full hotel says so',
  { at: toHotel, switches: { HOTEL_ROOM_BY_SUPPLIER: { drop: true } } },
  async () => {
    // The hotel's name appears although the room search is dropped, so the page doesn't depend on
    // that answer for its heading.
    await hotel().getByRole('heading', { name, level: 2 }).waitFor()
    await button('Try again').waitFor()
    // An answer with code 1 and an empty list is a success without rooms, which the page must tell
    // apart from the lost answer before it.
    switches({ HOTEL_ROOM_BY_SUPPLIER: { answer: { code: 1, data: { room_type_list: [] } } } })
    await button('Try again').click()
    await hotel().getByText('No rooms are available on these dates').waitFor()
  },
)

story('the map shows the hotels of the list, and can be filtered', { member: 'Lin', at: toSanya }, async () => {
  await shown(hotelList).locator('.found').first().waitFor()
  await button('Map', { exact: true }).click()
  await at(mapsPages.hotelMap)
  const map = shown(mapsPages.hotelMap)
  await map.locator('.bubble').first().waitFor()
  await button('Filter').click()
  await page.getByRole('radio', { name: 'Price: low to high' }).click()
  await button('5 stars').click()
  // Set only after the map has loaded its hotels, because the single failure would otherwise be
  // used up by that first search. The search sent by "Confirm" fails, and the one sent by "Try
  // again" succeeds.
  switches({ HOTEL_SEARCH: { drop: true, times: 1 } })
  await button('Confirm').click()
  await map.getByRole('heading', { name: 'Map', exact: true }).waitFor()
  await button('Try again').click()
  await map.getByRole('heading', { name: /^Hotels shown: \d/ }).waitFor()
  const latest = () => asked('HOTEL_SEARCH').at(-1)
  // The retried search must still carry the new filter and order as well as the region and child
  // from the list's address. No price limit is sent as an empty text.
  await expect.poll(latest).toMatchObject({
    sort_by: '2',
    filter_options: 'star-5',
    price_to: '',
    region_id: '310',
    children: '7',
  })
  // The event goes straight to the bubble, without Playwright's usual checks that the element can
  // be reached by a pointer, so overlapping bubbles don't matter.
  await map.locator('.bubble').first().dispatchEvent('click')
  await map.locator('.card').click()
  await at(hotelDetail)
  // This request takes the number of children, '1', where the searches take their ages, '7'.
  await expect.poll(() => asked('HOTEL_DETAIL').at(-1)).toMatchObject({ start_date: dayText(from), children: '1' })
})
