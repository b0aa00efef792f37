import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { addDays, dayText, today, unpaddedDay } from '../src/service/days'
import { button, dayButton, member, shown, story, type Story } from './phone'

const inDays = (count: number) => dayText(addDays(today(), count))

const list = 'pagesB/golf/ball-lists/index'
const detail = 'pagesB/golf/ball-item/index'
const orderForm = 'pagesB/golf/place-order-pthy/index'
const sanya = `${list}?region=310&navtitle=Sanya&playDate=${inDays(5)}`
const everywhere = `${list}?navtitle=Everywhere&playDate=${inDays(5)}`
const moonBay = `${detail}?golf_course_id=1&playDate=${inDays(5)}`

const cards = (page: Page) => shown(page, list).locator('article')
const rows = (page: Page) => shown(page, list).locator('li:has(> div)')
const toBottom = (page: Page) =>
  page
    .locator('.scroller')
    .last()
    .evaluate(scroller => {
      scroller.scrollTop = scroller.scrollHeight
    })
const fields = async (asked: Story['asked'], key: string) =>
  (await asked(key)).map(({ body, url }) => Object.fromEntries(new URLSearchParams(body || url.split('?')[1])))

story(
  'the list goes on page by page to its end; a page that was refused is asked for again',
  async ({ page, app, switches, asked }) => {
    await cards(page).first().waitFor()
    const { golfList } = (await (
      await fetch(`${app}vantoro_app/VantoroOrder.php?cmd=SEEK_GOLF_COURSE_V2&region=310&page=1&page_size=20`)
    ).json()) as { golfList: object[] }
    const answer = (golfList: object[]) => ({
      answer: { succeed: 1, golfList, filter: { course_total: 24 }, share: {} },
    })
    await switches({ GOLF_LIST: { refuse: 'Too many at once' } })
    await toBottom(page)
    await shown(page, list).getByText('Too many at once').waitFor()
    expect(await rows(page).count()).toBe(20)
    await switches({ GOLF_LIST: answer(golfList) })
    await button(page, 'Try again').click()
    await expect.poll(() => rows(page).count()).toBe(20 + golfList.length)
    await switches({ GOLF_LIST: answer([]) })
    await expect
      .poll(async () => (await toBottom(page), shown(page, list).getByText('No more results.').count()))
      .toBe(1)
    await toBottom(page)
    await page.waitForTimeout(300)
    expect((await fields(asked, 'GOLF_LIST')).map(search => search.page)).toEqual(['1', '1', '2', '2', '3'])
    await button(page, 'Map').click()
    await shown(page, 'pagesB/golf/map/mapbox1').waitFor()
    expect(await page.evaluate(() => (JSON.parse(localStorage.markList!) as object[]).length)).toBe(
      20 + golfList.length,
    )
  },
  { at: everywhere },
)

story(
  'a first page that does not come leaves the way back, and another try',
  async ({ page, switches }) => {
    await switches({ GOLF_LIST: { drop: true } })
    await button(page, 'Sort/Filter').click()
    await button(page, 'Confirm').click()
    await shown(page, list).getByText('Failed to load').waitFor()
    await switches({ GOLF_LIST: {} })
    await button(page, 'Try again').click()
    await cards(page).first().waitFor()
    await page.locator('.bar').last().getByRole('button', { name: 'return' }).click()
    await shown(page, 'pages/index/index').waitFor()
  },
  { at: sanya },
)

story(
  'a search in preparation changes nothing until it is asked for, and the answer to the one before it is dropped',
  async ({ page, switches, asked }) => {
    await cards(page).first().waitFor()
    const day = addDays(today(), 9)
    const chooseDay = async () => {
      await page.locator('.seek').click()
      await page
        .getByRole('dialog')
        .getByRole('button', { name: inDays(5) })
        .click()
      await dayButton(page, day).click()
      await page
        .getByRole('dialog')
        .getByRole('button', { name: inDays(9) })
        .waitFor()
    }
    await chooseDay()
    await page.goBack()
    await expect.poll(async () => (await toBottom(page), rows(page).count())).toBe(40)
    expect(new Set((await fields(asked, 'GOLF_LIST')).map(search => search.playDate))).toEqual(new Set([inDays(5)]))

    // The filter's answer comes after that of the new day.
    await switches({
      GOLF_LIST: { delay: 800, times: 1, answer: { succeed: 1, golfList: [], filter: { course_total: 0 }, share: {} } },
    })
    await button(page, 'Sort/Filter').click()
    await button(page, 'Confirm').click()
    await page.locator('.seek').click()
    await button(page, '搜索').click()
    await cards(page).first().waitFor()
    await page.waitForTimeout(1000)
    expect(await cards(page).count()).toBeGreaterThan(0)
    expect((await fields(asked, 'GOLF_LIST')).at(-1)).toMatchObject({ playDate: unpaddedDay(day), page: '1' })
  },
  { at: everywhere },
)

story(
  'the filters mark what is stored, and the search follows them',
  async ({ page, asked }) => {
    await cards(page).first().waitFor()
    await button(page, 'Sort/Filter').click()
    const marked = () => page.getByRole('radio', { checked: true }).allTextContents()
    expect(await marked()).toEqual(['Price High to Low', 'Morning', 'Any', '80km', 'Due at Course'])
    await page.getByRole('radio', { name: 'CNY 500~800' }).click()
    await button(page, 'Confirm').click()
    await expect.poll(async () => (await asked('GOLF_LIST')).length).toBeGreaterThan(1)
    expect((await fields(asked, 'GOLF_LIST'))[1]).toMatchObject({
      latitude: '18.25',
      distance: '80000',
      orderBy: 'PRICE_DESC',
      playTime: '1',
      price: '2',
      payType: '2',
    })
    await button(page, 'Sort/Filter').click()
    await button(page, 'Reset').click()
    expect(await marked()).toEqual(['Featured', 'All day', 'Any', '150km', 'Any'])
  },
  {
    at: `${list}?latitude=18.25&longitude=109.5&keyword=Sanya&navtitle=Sanya&playDate=${inDays(5)}`,
    stored: {
      selectedGolfCondition: { sort_name: 'prcie', sort_order: 'asc', Inv: 1 },
      selectedTime: 1,
      selectedPay: 2,
      selectedDistance: 80,
    },
  },
)

story(
  'a favourite is one only when the service agrees, and then everywhere',
  async ({ page, switches }) => {
    const heart = (address = list) => shown(page, address).getByRole('button', { name: 'Favorites' }).first()
    const isMarked = (address?: string) => heart(address).getAttribute('aria-pressed')
    const before = await isMarked()
    await switches({ UPDATE_COLLECTION_STATUS: { refuse: 'Not today' } })
    await heart().click()
    await page.getByText('Not today').waitFor()
    expect(await isMarked()).toBe(before)
    await switches({ UPDATE_COLLECTION_STATUS: {} })
    await heart().click()
    await expect.poll(() => isMarked()).not.toBe(before)
    await cards(page).first().getByRole('button', { name: 'Moon Bay Cliffs Golf Club' }).last().click()
    await shown(page, detail).getByText('Featured Reviews').waitFor()
    expect(await isMarked(detail)).not.toBe(before)
    await heart(detail).click()
    await expect.poll(() => isMarked(detail)).toBe(before)
    await page.goBack()
    await shown(page, detail).waitFor({ state: 'detached' })
    expect(await isMarked()).toBe(before)
  },
  { at: sanya, stored: member },
)

story(
  'guests look around and are offered to sign in for what members do',
  async ({ page }) => {
    const offer = page.getByRole('dialog').getByRole('button', { name: 'Log in Now' })
    await page.getByRole('button', { name: 'Favorites' }).first().click()
    await offer.waitFor()
    await page.goBack()
    expect(await page.getByRole('button', { name: 'Favorites' }).first().getAttribute('aria-pressed')).toBe('false')
    await page.getByRole('button', { name: 'Book', exact: true }).first().click()
    await offer.click()
    await shown(page, 'pagesD/login/phonenumber-login/index').waitFor()
  },
  { at: moonBay },
)

story(
  'a plan can be booked until its last tee time',
  async ({ page, app, switches }) => {
    await cards(page).first().waitFor()
    const answer: unknown = await (
      await fetch(
        `${app}vantoro_app/VantoroOrder.php?cmd=SEEK_GOLF_COURSE_V2&region=310&page=1&page_size=2&language=4&playDate=${inDays(5)}`,
      )
    ).json()
    await switches({ GOLF_LIST: { answer } })
    await button(page, 'Sort/Filter').click()
    await button(page, 'Confirm').click()
    await page.getByRole('button', { name: 'Book' }).first().click()
    await page.getByText('Only packages after the current time').waitFor()
    await switches({ GOLF_LIST: {} })
    await page.locator('.seek').click()
    await page
      .getByRole('dialog')
      .getByRole('button', { name: inDays(-1) })
      .click()
    await dayButton(page, addDays(today(), 5)).click()
    await button(page, '搜索').click()
    await page.getByRole('button', { name: 'Book' }).first().click()
    await shown(page, orderForm).waitFor()
  },
  { at: `${list}?region=310&navtitle=Sanya&playDate=${inDays(-1)}`, stored: member },
)

story(
  'plans of one day never stand under another',
  async ({ page, switches }) => {
    const plans = shown(page, detail).locator('[data-section="section1"] .offer')
    const choose = async (count: number) => {
      await button(page, /Change Date/).click()
      await dayButton(page, addDays(today(), count)).click()
      await shown(page, detail).getByText(inDays(count)).waitFor()
    }
    await plans.first().waitFor()
    await switches({ COURSE_DETAIL: { drop: true } })
    await choose(6)
    await shown(page, detail).getByText('Failed to load').waitFor()
    expect(await plans.count()).toBe(0)
    await switches({ COURSE_DETAIL: {} })
    await button(page, 'Try again').click()
    await plans.first().waitFor()
  },
  { at: moonBay, stored: member },
)

story(
  'a day of the price calendar opens the course that it was opened for',
  async ({ page, asked }) => {
    await cards(page).first().getByRole('button', { name: 'Change date' }).first().click()
    await page.getByRole('group').getByRole('button', { disabled: false }).first().click()
    await shown(page, detail).getByText('Featured Reviews').waitFor()
    expect((await fields(asked, 'COURSE_DETAIL'))[0]!.golf_course_id).toBe('10')
    await page.goBack()
    await cards(page).first().waitFor()
  },
  { at: `${list}?keyword=Cassava&playDate=${inDays(3)}` },
)

story(
  'the video has its own shape and its own sound; a course that nobody has measured has no map',
  async ({ page, app }) => {
    const video = page.locator('video')
    const state = () =>
      video.evaluate(({ muted, videoWidth, videoHeight, clientWidth, clientHeight }: HTMLVideoElement) => ({
        muted,
        shape: (videoWidth / videoHeight).toFixed(1),
        shown: (clientWidth / clientHeight).toFixed(1),
      }))
    await expect.poll(async () => (await state()).shape).not.toBe('NaN')
    const { shape, shown: box, muted } = await state()
    expect([box, muted]).toEqual([shape, true])
    await page.locator('.sound').click()
    expect((await state()).muted).toBe(false)
    await page.getByRole('button', { name: 'Map' }).waitFor()

    await page.goto(`${app}?again#/${detail}?golf_course_id=8`)
    await page.getByText('Featured Reviews').waitFor()
    expect(await page.getByRole('button', { name: 'Map' }).count()).toBe(0)
  },
  { at: moonBay },
)

story(
  'players’ photos come page by page, also while one looks at them',
  async ({ page, asked }) => {
    await page.getByRole('tab', { name: 'Player Photos' }).click()
    await page.locator('.players button').first().click()
    const viewer = page.getByRole('dialog')
    const counter = viewer.getByRole('status')
    const total = Number((await counter.textContent())!.split('/')[1])
    const small = viewer.locator('.thumbs button')
    await expect
      .poll(async () => {
        await small.last().click()
        return small.count()
      })
      .toBe(total)
    await small.last().click()
    expect(await counter.textContent()).toBe(`${total}/${total}`)
    const pages = (await fields(asked, 'GETCOMMENTIMAGESNEW')).map(sent => Number(sent.page))
    expect(pages).toEqual(Array.from({ length: Math.ceil(total / 10) }, (_, place) => place + 1))
  },
  { at: 'pagesB/golf/album/index?id=1&course_index_id=500001' },
)
