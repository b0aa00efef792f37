/*
 * Checks the course list and the course page: paging, filters, favourites, signing in, dates that
 * have passed, the price calendar, the video and the photo album. Most stories open an address,
 * change what the service answers through switches, act on the page, and then look at the screen
 * or at the requests recorded for a service call. Switches stay in force until they are replaced,
 * so stories that test recovery set an empty one before retrying. Dates are counted from today,
 * which keeps the stories independent of the day they run.
 */
import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { askGolf } from '../src/golf/service'
import { homePages } from '../src/home/pages'
import { mapsPages } from '../src/maps/pages'
import type { AnyPage } from '../src/phone/pages'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import {
  addressOf,
  app,
  asked,
  at,
  atService,
  back,
  button,
  closed,
  dayButton,
  hold,
  open,
  page,
  scrollToEnd,
  shown,
  story,
  switches,
} from './phone'
import { logIn, sessionEnded } from './sign-in'

const inDays = (count: number) => dayText(addDays(today(), count))

const list = golfPages.courseList
const detail = golfPages.courseDetail
/**
 * Takes the day as a parameter because one story needs this list with a date in the past.
 */
const inSanya = (day: string) => addressOf(list, { region: 310, navtitle: 'Sanya', playDate: day })
const sanya = inSanya(inDays(5))
const everywhere = addressOf(list, { navtitle: 'Everywhere', playDate: inDays(5) })
const moonBay = addressOf(detail, { golf_course_id: 1, playDate: inDays(5) })

const cards = () => shown(list).locator('article')
/**
 * Counts only list items with a div directly inside, so other items in the list do not distort the
 * number of loaded courses.
 */
const rows = () => shown(list).locator('li:has(> div)')
/** Courses in Sanya, as the service lists them. */
const coursesAtService = (day: string, page_size: number) =>
  atService(() =>
    askGolf('GOLF_LIST', {
      keyword: '',
      region: '310',
      playDate: day,
      page: 1,
      page_size,
      orderBy: 'DEFAULT',
      language_type: '4',
      is_show_fee: 1,
      is_uniapp: '1',
    }),
  )

story(
  'the course list loads page by page to its end, and a failed page can be retried',
  { at: everywhere },
  async () => {
    await cards().first().waitFor()
    // Real courses are fetched first and replayed below as page 2. This direct call asks for page
    // 1 and is itself recorded among the requests.
    const { golfList } = await coursesAtService(inDays(5), 20)
    const answer = (golfList: object[]) => ({
      answer: { succeed: 1, golfList, filter: { course_total: 24 }, share: {} },
    })
    switches({ GOLF_LIST: { refuse: 'Too many at once' } })
    await scrollToEnd(list)
    await shown(list).getByText('Too many at once').waitFor()
    // The failed page must leave the first 20 courses in place.
    expect(await rows().count()).toBe(20)
    switches({ GOLF_LIST: answer(golfList) })
    await button('Try again').click()
    await expect.poll(() => rows().count()).toBe(20 + golfList.length)
    switches({ GOLF_LIST: answer([]) })
    // The comma expression scrolls on every try and yields only the count, so polling itself
    // brings the list to its end.
    await expect.poll(async () => (await scrollToEnd(list), shown(list).getByText('No more results').count())).toBe(1)
    await scrollToEnd(list)
    // That no further request is sent cannot be polled for, so a surplus one gets a moment to show
    // up before the requests are compared.
    await page.waitForTimeout(300)
    // Page 1 was asked for by the list and by the direct call above, page 2 was refused and then
    // retried, and the empty page 3 ended the list.
    expect(asked('GOLF_LIST').map(search => search.page)).toEqual(['1', '1', '2', '2', '3'])
    await button('Map').click()
    await at(mapsPages.courseMap)
    // The map is handed the courses of both loaded pages through local storage, not just those of
    // the last one.
    expect(await page.evaluate(() => (JSON.parse(localStorage.markList!) as object[]).length)).toBe(
      20 + golfList.length,
    )
  },
)

story('when the first page fails to load, the user can retry or go back', { at: sanya }, async () => {
  switches({ GOLF_LIST: { drop: true } })
  // Confirming the filter unchanged is enough to start the search again from its first page, which
  // now fails.
  await button('Sort and filter').click()
  await button('Confirm').click()
  await shown(list).getByText('Failed to load').waitFor()
  expect(await button('Map').isDisabled()).toBe(true)
  switches({ GOLF_LIST: {} })
  await button('Try again').click()
  await cards().first().waitFor()
  await page.locator('.bar').last().getByRole('button', { name: 'Back' }).click()
  await at(homePages.home)
})

story(
  'the list keeps its search until a new one is submitted, and stale answers are dropped',
  { at: everywhere },
  async () => {
    await cards().first().waitFor()
    const day = addDays(today(), 9)
    // Looks for the old date every time it runs. Its second call therefore also shows that a date
    // chosen but not submitted is forgotten when the search is closed.
    const chooseDay = async () => {
      await page.locator('.seek').click()
      await page
        .getByRole('dialog')
        .getByRole('button', { name: inDays(5) })
        .click()
      await dayButton(day).click()
      await page
        .getByRole('dialog')
        .getByRole('button', { name: inDays(9) })
        .waitFor()
    }
    await chooseDay()
    await back()
    await expect.poll(async () => (await scrollToEnd(list), rows().count())).toBe(40)
    // The pages loaded after the new date was chosen must still carry the old one; otherwise one
    // list would mix courses of two days.
    expect(new Set(asked('GOLF_LIST').map(search => search.playDate))).toEqual(new Set([inDays(5)]))

    // The answer to the filter arrives after that for the new date.
    const late = hold('GOLF_LIST', {
      answer: { succeed: 1, golfList: [], filter: { course_total: 0 }, share: {} },
    })
    await button('Sort and filter').click()
    await button('Confirm').click()
    await chooseDay()
    await button('Search').click()
    await cards().first().waitFor()
    await late()
    expect(await cards().count()).toBeGreaterThan(0)
    // A date submitted through the search goes out in the unpadded form, unlike the date taken
    // from the address above.
    expect(asked('GOLF_LIST').at(-1)).toMatchObject({ playDate: unpaddedDay(day), page: '1' })
  },
)

story(
  'stored filters are preselected and applied to the search',
  {
    at: addressOf(list, {
      latitude: 18.25,
      longitude: 109.5,
      keyword: 'Sanya',
      navtitle: 'Sanya',
      playDate: inDays(5),
    }),
    stored: {
      selectedGolfCondition: { sort_name: 'prcie', sort_order: 'asc', Inv: 1 },
      selectedTime: 1,
      selectedPay: 2,
      selectedDistance: 80,
    },
  },
  async () => {
    await cards().first().waitFor()
    await button('Sort and filter').click()
    const marked = () => page.getByRole('radio', { checked: true }).allTextContents()
    // One mark for each group, in the order sort, time, price, distance and payment. No price was
    // stored, so that group shows 'Any'.
    expect(await marked()).toEqual(['Price: high to low', 'Morning', 'Any', '80km', 'Due at course'])
    await page.getByRole('radio', { name: 'CNY 500~800' }).click()
    await button('Confirm').click()
    // The first request belongs to opening the list. The one at index 1 exists only once the
    // confirmed filter has been sent.
    await expect.poll(() => asked('GOLF_LIST').length).toBeGreaterThan(1)
    // Distance is stored and shown in kilometres but sent in metres, so 80 becomes '80000'. The
    // price range just chosen goes out together with the stored filters.
    expect(asked('GOLF_LIST')[1]).toMatchObject({
      latitude: '18.25',
      distance: '80000',
      orderBy: 'PRICE_DESC',
      playTime: '1',
      price: '2',
      payType: '2',
    })
    await button('Sort and filter').click()
    await button('Reset').click()
    // Reset goes back to the defaults, not to the stored filters: the distance becomes 150km
    // instead of 80km.
    expect(await marked()).toEqual(['Recommended', 'All day', 'Any', '150km', 'Any'])
  },
)

story(
  'a favourite is marked only once the service confirms it, both in the list and on the course page',
  { at: sanya, member: 'Lin' },
  async () => {
    const favouriteButton = (row: AnyPage = list) => shown(row).getByRole('button', { name: 'Favorites' }).first()
    const isMarked = (row?: AnyPage) => favouriteButton(row).getAttribute('aria-pressed')
    // The starting state is read, not assumed. Later checks only ask whether the mark equals it or
    // differs from it.
    const before = await isMarked()
    switches({ UPDATE_COLLECTION_STATUS: { refuse: 'Not today' } })
    await favouriteButton().click()
    await page.getByText('Not today').waitFor()
    expect(await isMarked()).toBe(before)
    switches({ UPDATE_COLLECTION_STATUS: {} })
    await favouriteButton().click()
    await expect.poll(() => isMarked()).not.toBe(before)
    await cards().first().getByRole('button', { name: 'Moon Bay Cliffs Golf Club' }).last().click()
    await shown(detail).getByText('Featured reviews').waitFor()
    expect(await isMarked(detail)).not.toBe(before)
    await favouriteButton(detail).click()
    await expect.poll(() => isMarked(detail)).toBe(before)
    await back()
    await closed(detail)
    // The mark was removed on the course page, and the list underneath must have followed without
    // being loaded anew by the story.
    expect(await isMarked()).toBe(before)
  },
)

story('guests are asked to sign in to book or to add favourites', { at: moonBay }, async () => {
  // A locator is looked up afresh at each use, so this one serves both the dialog opened by the
  // favourite and the one opened by booking.
  const offer = page.getByRole('dialog').getByRole('button', { name: 'Log in now' })
  await page.getByRole('button', { name: 'Favorites' }).first().click()
  await offer.waitFor()
  await back()
  expect(await page.getByRole('button', { name: 'Favorites' }).first().getAttribute('aria-pressed')).toBe('false')
  await page
    .getByRole('button', { name: /^Book,/ })
    .first()
    .click()
  await offer.click()
  await at(signInPages.phoneSignIn)
})

story(
  'when the session has ended, the course list and the course page only ask to sign in',
  { at: sanya, member: 'Lin', switches: { GOLF_LIST: sessionEnded, COURSE_DETAIL: sessionEnded } },
  async () => {
    for (const row of [list, detail]) {
      await shown(row).getByRole('button', { name: 'Log in now' }).waitFor()
      // An ended session must not be reported as an error as well; the offer to sign in is all
      // that appears.
      expect(await page.getByRole('alert').count()).toBe(0)
      // Moves on to the course page for the second pass. After that pass it has no further use.
      await open(moonBay)
    }
  },
)

story('signing in as another member reloads the prices of the course', { at: moonBay, member: 'Lin' }, async () => {
  // The first plan costs the same for everybody.
  const price = () => shown(detail).locator('.offer .main').nth(1).textContent()
  const before = await price()
  // Ending the session on a favourite is the way to the sign-in page while the course stays open
  // underneath with the first member's prices.
  switches({ UPDATE_COLLECTION_STATUS: sessionEnded })
  await button('Favorites').click()
  await page.getByText('Your session has ended.').waitFor()
  await button('Log in now').click()
  await logIn('13800000002')
  await at(detail)
  // The course page is already visible when signing in ends, so the new price has to be waited
  // for.
  await expect.poll(price).not.toBe(before)
  await shown(detail).getByText('Featured reviews').waitFor()
})

story('a plan cannot be booked after its last tee time', { at: inSanya(inDays(-1)), member: 'Lin' }, async () => {
  await cards().first().waitFor()
  // The argument is awaited before the switch takes effect, so these are real courses for a day
  // ahead. Shown in a list dated yesterday, they offer plans whose tee times have passed.
  switches({ GOLF_LIST: { answer: await coursesAtService(inDays(5), 2) } })
  await button('Sort and filter').click()
  await button('Confirm').click()
  await page.getByRole('button', { name: 'Book' }).first().click()
  await page.getByText('Only packages with a later tee time').waitFor()
  // Real answers are needed again, since the rest shows that the same list can be booked from once
  // a later date is searched.
  switches({ GOLF_LIST: {} })
  await page.locator('.seek').click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: inDays(-1) })
    .click()
  await dayButton(addDays(today(), 5)).click()
  await button('Search').click()
  await page.getByRole('button', { name: 'Book' }).first().click()
  await at(golfPages.orderForm)
})

story('a course page refuses a plan whose last tee time has passed', { member: 'Lin' }, async () => {
  // Must be fetched before the switch is set, and for a day ahead, so that the page dated
  // yesterday has plans to click.
  const answer = await atService(() => askGolf('COURSE_DETAIL', { golf_course_id: '1', playDate: inDays(5) }))
  switches({ COURSE_DETAIL: { answer } })
  await open(addressOf(detail, { golf_course_id: 1, playDate: inDays(-1) }))
  await shown(detail)
    .getByRole('button', { name: /^Book, / })
    .first()
    .click()
  await page.getByText('Only packages with a later tee time').waitFor()
  // The refusal comes from the page itself: the plan's details are not even requested.
  expect(asked('COURSE_COMBO_DETAIL')).toEqual([])
})

story(
  'plans of the previous date disappear when those of the new date fail to load',
  { at: moonBay, member: 'Lin' },
  async () => {
    const plans = shown(detail).locator('[data-section="section1"] .offer')
    const changeDate = async (count: number) => {
      await button(/Change date/).click()
      await dayButton(addDays(today(), count)).click()
      // The new date appears although its plans fail to load, so waiting for it works in both
      // cases.
      await shown(detail).getByText(inDays(count)).waitFor()
    }
    await plans.first().waitFor()
    switches({ COURSE_DETAIL: { drop: true } })
    await changeDate(6)
    await shown(detail).getByText('Failed to load').waitFor()
    // Old plans left under the new date could be booked for the wrong day.
    expect(await plans.count()).toBe(0)
    switches({ COURSE_DETAIL: {} })
    await button('Try again').click()
    await plans.first().waitFor()
  },
)

story(
  'choosing a date in the price calendar opens the right course',
  { at: addressOf(list, { keyword: 'Cassava', playDate: inDays(3) }) },
  async () => {
    await cards().first().getByRole('button', { name: 'Change date' }).first().click()
    // Takes the first day that can be chosen, as which days are open may vary.
    await page.getByRole('group').getByRole('button', { disabled: false }).first().click()
    await shown(detail).getByText('Featured reviews').waitFor()
    expect(asked('COURSE_DETAIL')[0]!.golf_course_id).toBe('10')
    await back()
    await cards().first().waitFor()
  },
)

story(
  'the video keeps its aspect ratio and starts muted; a course without coordinates has no map',
  { at: moonBay },
  async () => {
    const video = page.locator('video')
    // Ratios are rounded to one decimal because the box is measured in whole pixels and may differ
    // slightly from the video's own shape.
    const state = () =>
      video.evaluate(({ muted, videoWidth, videoHeight, clientWidth, clientHeight }: HTMLVideoElement) => ({
        muted,
        shape: (videoWidth / videoHeight).toFixed(1),
        shown: (clientWidth / clientHeight).toFixed(1),
      }))
    // Until the video's metadata has loaded, both its dimensions are 0, and 0 / 0 gives 'NaN'.
    await expect.poll(async () => (await state()).shape).not.toBe('NaN')
    const { shape, shown: box, muted } = await state()
    expect([box, muted]).toEqual([shape, true])
    await page.locator('.sound').click()
    expect((await state()).muted).toBe(false)
    await page.getByRole('button', { name: 'Map' }).waitFor()

    // The extra query makes this a full page load; changing only the part after the hash would
    // stay within the running app.
    await page.goto(`${app}?again#${addressOf(detail, { golf_course_id: 8 })}`)
    await page.getByText('Featured reviews').waitFor()
    expect(await page.getByRole('button', { name: 'Map' }).count()).toBe(0)
  },
)

story(
  'player photos load page by page, also in the full-screen viewer',
  { at: addressOf(golfPages.album, { id: 1, course_index_id: 500001 }) },
  async () => {
    await page.getByRole('tab', { name: 'Player photos' }).click()
    await page.locator('.players button').first().click()
    const viewer = page.getByRole('dialog')
    const counter = viewer.getByRole('status')
    // The counter reads position/total, so '1/23' gives 23.
    const total = Number((await counter.textContent())!.split('/')[1])
    const small = viewer.locator('.thumbs button')
    // Each click on the last thumbnail can bring in another page, so clicking is repeated until
    // all photos are there.
    await expect
      .poll(async () => {
        await small.last().click()
        return small.count()
      })
      .toBe(total)
    await small.last().click()
    expect(await counter.textContent()).toBe(`${total}/${total}`)
    const pages = asked('GETCOMMENTIMAGESNEW').map(sent => Number(sent.page))
    // With ten photos to a page, a total of 23 expects pages 1, 2 and 3, each requested once and
    // in order.
    expect(pages).toEqual(Array.from({ length: Math.ceil(total / 10) }, (_, place) => place + 1))
  },
)
