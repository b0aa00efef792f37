import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { at, button, dayButton, member, shown, stored, story } from './phone'

const golfHome = 'pagesB/golf/booklists/index'
const courseList = 'pagesB/golf/ball-lists/index'

const toBottom = (page: Page) =>
  shown(page, golfHome)
    .locator('.scroller')
    .evaluate(scroller => {
      scroller.scrollTop = scroller.scrollHeight
    })

story(
  'from the golf home to the courses of a place and a day, and back',
  async ({ page, asked }) => {
    const day = addDays(today(), 10)
    await button(page, dayText(addDays(today(), 2))).click()
    await button(page, 'Cancel').click()
    await button(page, dayText(addDays(today(), 2))).click()
    await dayButton(page, day).click()
    await button(page, dayText(day)).waitFor()
    expect(await stored(page, '_sel_golf_date')).toBe(unpaddedDay(day))

    await button(page, 'Where would you like to play?').click()
    await page.getByRole('textbox').fill('Sany')
    await button(page, /^Sanya Hainan/).click()
    await shown(page, golfHome).getByText('Sanya', { exact: true }).first().waitFor()
    await button(page, 'Search').click()
    await at(page, courseList)
    await expect.poll(async () => (await asked('GOLF_LIST')).length).toBe(1)
    const search = Object.fromEntries(new URLSearchParams((await asked('GOLF_LIST'))[0]!.body))
    expect(search).toMatchObject({ region: '310', keyword: '', playDate: dayText(day), orderBy: 'DEFAULT' })
    expect(await stored(page, 'searchHistory')).toMatchObject([
      { icon: 'golf', name: 'Sanya', type: 'region', time: dayText(day) },
    ])

    await page.goBack()
    await at(page, golfHome)
    await page.goBack()
    await button(page, /^Sanya, Golf/).click()
    await at(page, courseList)
  },
  { stored: member, at: golfHome },
)

story(
  'a name may hold any characters; filters of the last search are gone',
  async ({ page, asked }) => {
    await button(page, 'Search').click()
    await expect.poll(async () => (await asked('GOLF_LIST')).length).toBe(1)
    await page.goBack()
    await page.goBack()
    await button(page, /^Pins & Palms/).click()
    await expect.poll(async () => (await asked('GOLF_LIST')).length).toBe(2)
    for (const { body } of await asked('GOLF_LIST')) {
      const search = new URLSearchParams(body)
      expect([search.get('keyword'), search.get('region'), search.get('playTime')]).toEqual([
        'Pins & Palms #1 + 50%',
        '',
        null,
      ])
    }
  },
  {
    stored: {
      ...member,
      selectedTime: 1,
      selectedGolfRegion: { id: '7', name: 'Pins & Palms #1 + 50%', type: 'golf' },
    },
    at: golfHome,
  },
)

story(
  'an area that was chosen two pages up comes home, and is remembered with the others until they are cleared',
  async ({ page, switches }) => {
    const chooseAnew = async () => {
      // A second tap within half a second counts as part of the first.
      await page.waitForTimeout(500)
      await shown(page, golfHome).locator('.search-card button').first().click()
    }
    await chooseAnew()
    await switches({ GET_AREA_DATA: { drop: true } })
    await button(page, 'Search by Area').click()
    await button(page, 'Try again').waitFor()
    await switches({ GET_AREA_DATA: {} })
    await button(page, 'Try again').click()
    await button(page, 'Yunnan').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Yunnan' }).click()
    await page.locator('[data-page="pagesB/golf/search/index"]').waitFor({ state: 'detached' })
    expect(await stored(page, 'selectedGolfRegion')).toEqual({ id: expect.any(String), name: 'Yunnan', type: 'region' })

    await chooseAnew()
    await page.evaluate(() => {
      window.phone.place({ latitude: 18.2, longitude: 109.5 })
    })
    await button(page, 'Golf Courses Near Me').click()
    await at(page, golfHome)
    expect(await stored(page, 'selectedGolfRegion')).toEqual({
      name: 'Golf Courses Near Me',
      latitude: '18.2',
      longitude: '109.5',
    })

    await chooseAnew()
    await page.getByText('West Lake').click()
    expect(await stored(page, 'selectedGolfRegion')).toEqual({
      name: 'West Lake',
      type: 'landmark',
      latitude: '30.2',
      longitude: '120.1',
    })
    expect(((await stored(page, 'golfRegion')) as { name: string }[]).map(({ name }) => name)).toEqual([
      'Sanya',
      'West Lake',
    ])
    await chooseAnew()
    await button(page, 'Clear Search History').click()
    await page.getByText('Sanya', { exact: true }).last().waitFor({ state: 'hidden' })
    expect(await stored(page, 'golfRegion')).toBeNull()
  },
  {
    stored: {
      ...member,
      golfRegion: [
        { id: '', name: 'West Lake', type: 'landmark', location: { lat: '30.2', lng: '120.1' } },
        { id: '310', name: 'Sanya', type: 'region' },
      ],
    },
    at: golfHome,
  },
)

story(
  'what is chosen for the next search of the course list stays there',
  async ({ page, asked }) => {
    const day = addDays(today(), 20)
    const panel = page.getByRole('dialog')
    await shown(page, courseList)
      .getByRole('button', { name: /^Sanya/ })
      .first()
      .click()
    await panel.getByRole('button', { name: /^Sanya/ }).click()
    await button(page, 'Search by Area').click()
    await button(page, 'Yunnan').click()
    await button(page, 'Kunming').click()
    await panel.getByRole('button', { name: dayText(today()) }).click()
    await dayButton(page, day).click()
    expect((await asked('GOLF_LIST')).length).toBe(1)
    await button(page, '搜索').click()
    await expect.poll(async () => (await asked('GOLF_LIST')).length).toBe(2)
    const search = Object.fromEntries(new URLSearchParams((await asked('GOLF_LIST'))[1]!.body))
    expect(search).toMatchObject({ region: '520', keyword: '', playDate: unpaddedDay(day) })
    expect([await stored(page, 'selectedGolfRegion'), await stored(page, '_sel_golf_date')]).toEqual([null, null])
  },
  { stored: member, at: `${courseList}?region=310&navtitle=Sanya&playDate=${dayText(today())}&week=Mon` },
)

story(
  'a page of courses that was refused is not skipped, and takes nothing away',
  async ({ page, switches, asked }) => {
    const courses = shown(page, golfHome).locator('.columns button')
    await courses.nth(4).waitFor()
    await switches({ ACTIVITIES: { answer: { status: false } } })
    await toBottom(page)
    const again = button(page, 'Try again')
    await again.waitFor()
    expect(await courses.count()).toBe(5)
    await switches({ ACTIVITIES: {} })
    await again.click()
    await courses.nth(9).waitFor()
    expect((await asked('ACTIVITIES')).map(({ body }) => new URLSearchParams(body).get('page'))).toEqual([
      '1',
      '2',
      '2',
    ])
  },
  { at: golfHome },
)

story('a sale runs out by the clock, also while the phone sleeps', async ({ page, switches }) => {
  const sale = {
    wxa_id: 9,
    title_img: '',
    combo_name: 'Two rounds',
    combo_vice_title: '',
    region_name: '',
    special_price: 1,
    combo_price: 2,
  }
  await switches({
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
  await page.clock.install()
  await page.evaluate(address => {
    window.phone.open(address)
  }, golfHome)
  const left = page.getByRole('timer')
  await left.first().waitFor()
  expect(await left.first().textContent()).toMatch(/^01 Day\(s\) 01:0[01]:\d\d$/)
  await page.clock.fastForward('01:00:00')
  await expect
    .poll(() => left.allTextContents())
    .toEqual([expect.stringMatching(/^01 Day\(s\) 00:0[01]:\d\d$/), '00 Day(s) 00:00:00'])
})

story(
  'guests look around and are asked to sign in',
  async ({ page }) => {
    await button(page, 'View More').click()
    await page.getByRole('dialog').getByText('Golf service requires login').waitFor()
    await page.goBack()
    await button(page, 'Search').click()
    await button(page, 'Log in Now').click()
    await at(page, 'pagesD/login/phonenumber-login/index')
  },
  { at: golfHome },
)

story(
  'popular destinations lead to their courses of today',
  async ({ page }) => {
    const europe = page.getByRole('tab', { name: 'Europe' })
    await europe.click()
    await expect.poll(() => europe.getAttribute('aria-selected')).toBe('true')
    await shown(page, 'pagesB/golf/hot-area/index')
      .locator('.scroller')
      .evaluate(scroller => {
        scroller.scrollTop = 0
      })
    await expect.poll(() => europe.getAttribute('aria-selected')).toBe('false')
    const spread = page.getByRole('button', { name: 'More', exact: true })
    const before = await spread.count()
    await spread.first().click()
    expect(await spread.count()).toBe(before - 1)

    await button(page, 'Search for Destinations').click()
    await page.getByRole('textbox').fill('Phuk')
    await button(page, /^Phuket/).waitFor()
    await page
      .getByRole('button', { name: /^Phuket/ })
      .filter({ hasText: 'golf course' })
      .first()
      .click()
    await at(page, courseList)
    await shown(page, courseList).getByText(dayText(today())).first().waitFor()
  },
  { stored: { ...member, _sel_golf_date: '2099-1-1' }, at: 'pagesB/golf/hot-area/index' },
)

story('a priced day can be chosen once its prices are there', async ({ page, switches }) => {
  await switches({ COURSE_PRICE_LIST: { drop: true } })
  await page.evaluate(() => {
    window.phone.open('pagesB/golf/date-picker/price-date-picker?id=1&name=Moon%20Bay')
  })
  await button(page, 'Try again').waitFor()
  const day = addDays(today(), 3)
  const seconds = (date: Date) => String(date.getTime() / 1000)
  await switches({
    COURSE_PRICE_LIST: {
      answer: { succeed: 1, data: { combo_list: [{ bdate: seconds(day), result: '980.00', currency_code: 'CNY' }] } },
    },
  })
  await button(page, 'Try again').click()
  await dayButton(page, day).getByText('980').waitFor()
  expect(await dayButton(page, addDays(today(), 4)).isDisabled()).toBe(true)
  await dayButton(page, day).click()
  await expect.poll(() => stored(page, '_sel_golf_date')).toBe(unpaddedDay(day))
})
