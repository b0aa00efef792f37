import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { at, member, stored, story, type Story } from './phone'

const toBottom = async (page: Page) => {
  for (const place of [0, 1e6])
    await page
      .locator('.scroller')
      .first()
      .evaluate((scroller, top) => {
        scroller.scrollTop = top
      }, place)
}
const promotions = (page: Page) => page.locator('.finds button')

/** The phone is cut off, and a page that loads now finds it so. */
const cutOff = async ({ page, switches }: Story) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => !localStorage.cutOff })
  })
  await page.evaluate(() => {
    localStorage.cutOff = 'yes'
  })
  await page.route('**/sandbox/pictures/**', route => route.abort())
  await switches({ '*': { drop: true }, GET_RECOMMENT_ACTIVITY: { drop: true } })
}

story(
  'promotions go on to their end; a page that was refused or lost comes with the next try',
  async ({ page, switches, asked }) => {
    await page.getByText('Three courses, one red valley').waitFor()
    await switches({ INDEX_BANNER_LIST: { refuse: 'Busy' } })
    await toBottom(page)
    await page.getByText('Busy').waitFor()
    await switches({ INDEX_BANNER_LIST: { drop: true } })
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByText('Poor network connection').waitFor()
    await switches({ INDEX_BANNER_LIST: {} })
    await toBottom(page)
    for (const count of [20, 30, 40]) {
      await promotions(page)
        .nth(count - 1)
        .waitFor()
      await toBottom(page)
    }
    await page.waitForTimeout(300)
    const pages = (await asked('INDEX_BANNER_LIST')).map(({ body }) => new URLSearchParams(body).get('page'))
    expect(pages.filter((number, place) => number !== pages[place - 1])).toEqual(['1', '2', '3', '4', '5'])
    expect(await promotions(page).count()).toBe(40)
  },
)

story(
  'a service that has nothing to show leaves the entries',
  async ({ page, switches }) => {
    await switches({ '*': { answer: { succeed: 1, data: [] } } })
    await page.evaluate(() => {
      delete localStorage.indexData
    })
    await page.reload()
    await page.getByText('Discover More').waitFor()
    await expect.poll(() => page.locator('.section .bone').count()).toBe(0)
    expect(await page.getByRole('heading').allTextContents()).toEqual(['Discover More'])
  },
  { stored: member },
)

story(
  'without a network the tab shows what it held last, pictures too, and leads to the page that says so',
  async told => {
    const { page, switches } = told
    await page.waitForFunction(() => /imageFile.*imgList.*imageFile/.test(localStorage.indexData))
    await cutOff(told)
    await page.reload()
    await page.getByText('Poor network connection').waitFor()
    expect(await promotions(page).count()).toBe(10)
    const picture = promotions(page).first().locator('img')
    await picture.scrollIntoViewIfNeeded()
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

    await promotions(page).first().click()
    const again = page.locator('[data-page="pagesA/noNetwork/index"]').getByRole('button', { name: 'Try again' })
    await again.click()
    const excuse = page.getByText('网络连接失败，请检查网络设置')
    await excuse.waitFor()
    await excuse.waitFor({ state: 'detached' })
    await page.evaluate(() => {
      delete localStorage.cutOff
    })
    await switches({ '*': {} })
    await again.click()
    await at(page, 'pages/index/index')
    await page.getByText('Poor network connection').waitFor({ state: 'detached' })
  },
)

story(
  'every entry opens its page, and back leads home',
  async ({ page }) => {
    const entries: [string, string][] = [
      ['Golf', 'pagesB/golf/booklists/index'],
      ['Hotel', 'pagesC/hotel/index/index'],
      ['Travel', 'pagesB/travel/index-2/index'],
      ['Car Rental', 'pagesE/car/zuche/index1'],
      ['Charter Car', 'pagesE/car/zuche/index1'],
      ['Membership', 'pagesF/membership/index'],
      ['Ski', 'pagesD/skiing/index-search/index'],
      ['QLM', 'pagesA/qlm/vip/index'],
      ['Sanya, Golf', 'pagesB/golf/ball-lists/index'],
      ['Moon Bay Cliffs Golf Club', 'pagesB/golf/ball-item/index'],
      ['Kunming', 'pagesC/mapGuide/map/index'],
      ['Harbour weekends', 'pagesB/travel/search-result/new'],
    ]
    for (const [name, address] of entries) {
      await page.locator('[data-page="pages/index/index"]').getByRole('button', { name }).first().click()
      await at(page, address)
      await page.goBack()
      await page.locator(`[data-page="${address}"]`).waitFor({ state: 'detached' })
    }
    await page.getByRole('button', { name: 'Ranking' }).click()
    await at(page, 'pages/community/index')
  },
  {
    stored: {
      ...member,
      searchHistory: [
        { icon: 'golf', name: 'Sanya', type: 'region', url: 'pagesB/golf/ball-lists/index?region=3', time: '2020-1-1' },
      ],
    },
  },
)

story(
  'what a member has looked at goes with them, and a late answer does not bring it back',
  async ({ page, switches }) => {
    const viewed = page.getByText('Moon Bay Cliffs Golf Club')
    await viewed.waitFor()
    await page.evaluate(() => {
      delete localStorage.indexData
    })
    await switches({ GET_USER_HISTORY: { delay: 2500 } })
    await page.reload()
    await page.getByText('Recently Viewed').waitFor()
    await page.evaluate(() => {
      window.phone.open('pagesA/user/set/index')
    })
    await page.getByRole('button', { name: 'Log out' }).click()
    await page.locator('[data-page="pagesA/user/set/index"]').waitFor({ state: 'detached' })
    await page.waitForTimeout(1500)
    expect(await page.getByText('Recently Viewed').count()).toBe(0)
    expect(await stored(page, 'indexData')).toMatchObject({ historyList: [] })
  },
  { stored: member },
)

story('guests are asked to sign in for what members see', async ({ page }) => {
  await page.getByText('Harbour weekends').click()
  await page.getByRole('dialog').getByText('Golf service requires login').waitFor()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Qingdao').first().click()
  await page.getByRole('button', { name: 'Log in Now' }).click()
  await at(page, 'pagesD/login/phonenumber-login/index')
})

story('whoever comes home stays there, also after a push message', async ({ page }) => {
  await page.evaluate(() => {
    window.phone.push('url_type=12&url_id=7')
  })
  await at(page, 'pagesC/hotel/hotelproitem/index')
  await page.evaluate(() => {
    window.phone.push('url_type=2&url_id=7')
  })
  await at(page, 'pagesB/travel/hotelproitem/index')
  await page.goBack()
  await at(page, 'pages/index/index')
  expect(await stored(page, 'PUSH_PAYLOAD')).toBeNull()
  await page.reload()
  await at(page, 'pages/index/index')
})

story(
  'the launch advert shows for three seconds, and opens its page in place of the home tab',
  async ({ page, switches }) => {
    const skip = page.getByRole('button', { name: /^Skip/ })
    const tabs = page.getByRole('navigation').filter({ hasText: 'HOME' })
    await switches({ GET_RECOMMENT_ACTIVITY: {} })
    await page.reload()
    await page.getByRole('button', { name: 'Details' }).waitFor()
    expect(await tabs.isVisible()).toBe(false)
    await skip.waitFor({ state: 'detached' })
    expect(await tabs.isVisible()).toBe(true)

    // This one was kept by the launch before.
    await switches({ GET_RECOMMENT_ACTIVITY: { delay: 3000 } })
    await page.reload()
    await page.getByRole('button', { name: 'Details' }).click()
    await at(page, 'pagesB/golf/ball-item/index')
    expect(await stored(page, 'PUSH_PAYLOAD')).toContain('golf_course_id=1')
    await page.goBack()
    await at(page, 'pages/index/index')
    expect(await skip.isVisible()).toBe(false)
    expect(await tabs.isVisible()).toBe(true)
  },
)
