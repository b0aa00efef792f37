/*
 * Checks the ways into a course search: place and date, recent searches, a region or the phone's
 * position, popular destinations and the price calendar. A story seeds the storage or the service
 * switches, drives the screen, and then compares the requests that were sent with the values that
 * were kept. The golf home keeps its place under selectedGolfRegion and its day under
 * _sel_golf_date, while the course list must leave both alone. A switch stays in force until it is
 * replaced, and an empty one brings back the normal answer.
 */
import { expect } from 'vitest'
import { midnightOf } from '../sandbox/midnight'
import { golfPages } from '../src/golf/pages'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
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
  scrollToEnd,
  shown,
  stored,
  story,
  switches,
} from './phone'

const golfHome = golfPages.golfHome
const courseList = golfPages.courseList
const tomorrow = addDays(today(), 1)

story(
  'a search by place and date lists its courses, and is offered again on the home tab',
  { member: 'Lin', at: golfHome },
  async () => {
    const day = addDays(today(), 10)
    // Opens the calendar and cancels it. The button must still carry the day two days ahead
    // afterwards, or the next line would not find it.
    await button(dayText(addDays(today(), 2))).click()
    await button('Cancel').click()
    await button(dayText(addDays(today(), 2))).click()
    await dayButton(day).click()
    await button(dayText(day)).waitFor()
    // The kept day has no leading zeros, in the form 2099-1-1, while the request below carries the
    // text from dayText.
    expect(await stored('_sel_golf_date')).toBe(unpaddedDay(day))

    await button('Where would you like to play?').click()
    await page.getByRole('textbox').fill('Sany')
    await button(/^Sanya Hainan/).click()
    await shown(golfHome).getByText('Sanya', { exact: true }).first().waitFor()
    await button('Search').click()
    await at(courseList)
    // The list page can be open before its request has gone out, so the count is polled before the
    // first entry is read.
    await expect.poll(() => asked('GOLF_LIST').length).toBe(1)
    const search = asked('GOLF_LIST')[0]!
    expect(search).toMatchObject({ region: '310', keyword: '', playDate: dayText(day), orderBy: 'DEFAULT' })
    expect(await stored('searchHistory')).toMatchObject([
      { icon: 'golf', name: 'Sanya', type: 'region', time: dayText(day) },
    ])

    // The first back leads from the list to the golf home, the second to the home tab, where the
    // search is offered as "Sanya, Golf".
    await back()
    await at(golfHome)
    await back()
    await button(/^Sanya, Golf/).click()
    await at(courseList)
  },
)

story(
  'a name with special characters can be searched for, and filters of the last search are reset',
  {
    member: 'Lin',
    stored: {
      selectedTime: 1,
      selectedGolfRegion: { id: '7', name: 'Pins & Palms #1 + 50%', type: 'golf' },
    },
    at: golfHome,
  },
  async () => {
    await button('Search').click()
    await expect.poll(() => asked('GOLF_LIST').length).toBe(1)
    await back()
    await back()
    await button(/^Pins & Palms/).click()
    await expect.poll(() => asked('GOLF_LIST').length).toBe(2)
    // Both requests must carry the whole name. The characters &, # and % have a meaning in an
    // address, so a name that is not escaped there would be cut or misread. The region is empty
    // although the place has the id 7, because a place of type golf is searched by its name. No
    // playTime is sent, although selectedTime was stored as 1.
    for (const { keyword, region, playTime } of asked('GOLF_LIST'))
      expect([keyword, region, playTime]).toEqual(['Pins & Palms #1 + 50%', '', undefined])
  },
)

story(
  'a chosen region or position is used for the search, and kept in recent searches until they are cleared',
  {
    member: 'Lin',
    stored: {
      golfRegion: [
        { id: '', name: 'West Lake', type: 'landmark', location: { lat: '30.2', lng: '120.1' } },
        { id: '310', name: 'Sanya', type: 'region' },
      ],
    },
    at: golfHome,
  },
  async () => {
    const openPlaceSearch = async () => {
      // A tap within half a second of the last one would be ignored as a double tap.
      await page.waitForTimeout(500)
      await shown(golfHome).locator('.search-card button').first().click()
    }
    await openPlaceSearch()
    // The first request for the regions is lost. The switch is emptied before the retry, so that
    // the second one can succeed on the same screen.
    switches({ GET_AREA_DATA: { drop: true } })
    await button('Search by region').click()
    await button('Try again').waitFor()
    switches({ GET_AREA_DATA: {} })
    await button('Try again').click()
    await button('Yunnan').click()
    // The name appears again inside the dialog, and this tap takes the whole province as the
    // region, so no city is needed.
    await page.getByRole('dialog').getByRole('button', { name: 'Yunnan' }).click()
    await closed(golfPages.keywordSearch)
    expect(await stored('selectedGolfRegion')).toEqual({ id: expect.any(String), name: 'Yunnan', type: 'region' })

    await openPlaceSearch()
    // The position has to be known before the button asks for it. It is given as numbers and kept
    // as text, as the check below shows.
    await page.evaluate(() => {
      window.phone.place({ latitude: 18.2, longitude: 109.5 })
    })
    await button('Golf courses near me').click()
    await at(golfHome)
    // An extra key with a value would fail this comparison, so it also proves that the id and type
    // of Yunnan are gone.
    expect(await stored('selectedGolfRegion')).toEqual({
      name: 'Golf courses near me',
      latitude: '18.2',
      longitude: '109.5',
    })

    await openPlaceSearch()
    // The recent search holds its position as lat and lng inside location. The chosen place has it
    // at the top level, as latitude and longitude.
    await page.getByText('West Lake').click()
    expect(await stored('selectedGolfRegion')).toEqual({
      name: 'West Lake',
      type: 'landmark',
      latitude: '30.2',
      longitude: '120.1',
    })
    // The order was West Lake, Sanya before. A place that is used again moves to the end and is
    // not added twice, and neither Yunnan nor the phone's position has joined the list.
    expect(((await stored('golfRegion')) as { name: string }[]).map(({ name }) => name)).toEqual(['Sanya', 'West Lake'])
    await openPlaceSearch()
    await button('Clear recent searches').click()
    await shown(golfPages.keywordSearch).getByText('Sanya', { exact: true }).waitFor({ state: 'hidden' })
    expect(await stored('golfRegion')).toBeNull()
  },
)

story(
  'a place and date chosen in the course list do not change those of the golf home',
  {
    member: 'Lin',
    at: addressOf(courseList, { region: 310, navtitle: 'Sanya', playDate: dayText(tomorrow), week: 'Mon' }),
  },
  async () => {
    const day = addDays(today(), 20)
    const panel = page.getByRole('dialog')
    await shown(courseList)
      .getByRole('button', { name: /^Sanya/ })
      .first()
      .click()
    await panel.getByRole('button', { name: /^Sanya/ }).click()
    await button('Search by region').click()
    await button('Yunnan').click()
    await button('Kunming').click()
    await panel.getByRole('button', { name: dayText(tomorrow) }).click()
    await dayButton(day).click()
    // The one request so far comes from opening the list. Choosing a place and a day in the panel
    // must not search until the button is tapped.
    expect(asked('GOLF_LIST').length).toBe(1)
    await button('Search').click()
    await expect.poll(() => asked('GOLF_LIST').length).toBe(2)
    const search = asked('GOLF_LIST')[1]!
    expect(search).toMatchObject({ region: '520', keyword: '', playDate: unpaddedDay(day) })
    // The list was opened by its address, so nothing had set these keys. Null for both shows that
    // the panel writes nothing for the golf home.
    expect([await stored('selectedGolfRegion'), await stored('_sel_golf_date')]).toEqual([null, null])

    // Closing the panel without a search restores the date of the list.
    const header = shown(courseList).getByRole('button', { name: /^Kunming/ })
    await header.first().click()
    await panel.getByRole('button', { name: dayText(day) }).click()
    await dayButton(addDays(today(), 2)).click()
    // Waits until the panel has taken the new day. Closing it earlier would not show that the day
    // is restored.
    await panel.getByRole('button', { name: dayText(addDays(today(), 2)) }).waitFor()
    await panel.getByRole('button', { name: 'Close' }).first().click()
    await header.filter({ hasText: dayText(day) }).waitFor()
  },
)

story(
  'a failed page of courses is retried and not skipped, and the loaded courses stay',
  { at: golfHome },
  async () => {
    const courses = shown(golfHome).locator('.columns button')
    await courses.nth(4).waitFor()
    switches({ ACTIVITIES: { answer: { status: false } } })
    await scrollToEnd(golfHome)
    const again = button('Try again')
    await again.waitFor()
    // The first page holds five courses, and they must survive the failure of the second.
    expect(await courses.count()).toBe(5)
    switches({ ACTIVITIES: {} })
    await again.click()
    await courses.nth(9).waitFor()
    // Page 2 is asked for twice, and courses 6 to 10 come from the retry. A page number raised
    // before the answer arrived would give 1, 2, 3.
    expect(asked('ACTIVITIES').map(({ page }) => page)).toEqual(['1', '2', '2'])
  },
)

story('the countdown of a sale stays correct while the phone sleeps', async () => {
  const sale = {
    wxa_id: 9,
    title_img: '',
    combo_name: 'Two rounds',
    combo_vice_title: '',
    region_name: '',
    special_price: 1,
    combo_price: 2,
  }
  // 90,061 seconds are one day, one hour, one minute and one second, shown as 01 day 01:01:01. The
  // second sale has one minute left.
  switches({
    GET_ACTIVITY_LIST_V3: {
      answer: {
        succeed: 1,
        data: {
          limit_discount: [
            { ...sale, surplus_time: 90_061 },
            { ...sale, surplus_time: 60 },
          ],
        },
      },
    },
  })
  // The clock must be replaced before the page opens, so that the countdown starts on the replaced
  // one.
  await page.clock.install()
  await open(golfHome)
  const left = page.getByRole('timer')
  await left.first().waitFor()
  // Two seconds after the start the minutes drop from 01 to 00, so both are accepted.
  expect(await left.first().textContent()).toMatch(/^01 day 01:0[01]:\d\d$/)
  // Jumps ahead without running each tick in between, as when a phone sleeps. A countdown that
  // subtracts one second per tick would fall behind here.
  await page.clock.fastForward('01:00:00')
  // The first sale loses exactly its hour. The second would be at minus 59 minutes and has to stop
  // at zero.
  await expect
    .poll(() => left.allTextContents())
    .toEqual([expect.stringMatching(/^01 day 00:0[01]:\d\d$/), '00 days 00:00:00'])
})

story('guests are asked to sign in to search for courses', { at: golfHome }, async () => {
  await button('See more').click()
  await page.getByRole('dialog').getByText('You need to log in to book golf').waitFor()
  await back()
  await button('Search').click()
  await button('Log in now').click()
  await at(signInPages.phoneSignIn)
})

story(
  'a popular destination opens its courses for today',
  { member: 'Lin', stored: { _sel_golf_date: '2099-1-1' }, at: golfPages.hotDestinations },
  async () => {
    const europe = page.getByRole('tab', { name: 'Europe' })
    await europe.click()
    await expect.poll(() => europe.getAttribute('aria-selected')).toBe('true')
    // The tabs follow the scroll position, so going back to the top must take the selection away
    // from Europe without a tap.
    await shown(golfPages.hotDestinations)
      .locator('.scroller')
      .evaluate(scroller => {
        scroller.scrollTop = 0
      })
    await expect.poll(() => europe.getAttribute('aria-selected')).toBe('false')
    const more = page.getByRole('button', { name: 'More', exact: true })
    const before = await more.count()
    await more.first().click()
    // A group that has been opened loses its button, which leaves one less.
    expect(await more.count()).toBe(before - 1)

    await button('Search destinations').click()
    await page.getByRole('textbox').fill('Phuk')
    await button(/^Phuket/).waitFor()
    await page
      .getByRole('button', { name: /^Phuket/ })
      .filter({ hasText: 'golf course' })
      .first()
      .click()
    await at(courseList)
    // In the evening, it can be tomorrow there already.
    const days = [today(), tomorrow].map(dayText).join('|')
    // The stored day, 2099-1-1, must not be taken over by a destination.
    await shown(courseList).getByText(new RegExp(days)).first().waitFor()
  },
)

story('the price calendar offers only days with a price, and says why there are none', async () => {
  const calendar = addressOf(golfPages.priceDay, { id: 1, name: 'Moon Bay' })
  // A successful answer without days gives the general message, while a refusal further down shows
  // the service's own words.
  switches({ COURSE_PRICE_LIST: { answer: { succeed: 1, data: { combo_list: [] } } } })
  await open(calendar)
  await page.getByText('No dates are available').waitFor()
  switches({ COURSE_PRICE_LIST: { refuse: 'Closed for the season' } })
  await open(calendar)
  await page.getByText('Closed for the season').waitFor()
  const day = addDays(today(), 3)
  switches({
    COURSE_PRICE_LIST: {
      answer: {
        succeed: 1,
        data: { combo_list: [{ bdate: String(midnightOf(day)), result: '980.00', currency_code: 'CNY' }] },
      },
    },
  })
  await button('Try again').click()
  await dayButton(day).getByText('980').waitFor()
  // The answer holds a price for one day only, so its neighbour must be disabled.
  expect(await dayButton(addDays(today(), 4)).isDisabled()).toBe(true)
  await dayButton(day).click()
  await expect.poll(() => stored('_sel_golf_date')).toBe(unpaddedDay(day))
})
