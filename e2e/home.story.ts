import { expect } from 'vitest'
import { carServicePages } from '../src/car-service/pages'
import { cardPages } from '../src/card/pages'
import { clubMarketPages } from '../src/club-market/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import type { AnyPage } from '../src/phone/pages'
import { signInPages } from '../src/sign-in/pages'
import { skiPages } from '../src/ski/pages'
import { travelPages } from '../src/travel/pages'
import { addressOf, asked, at, back, closed, hold, open, page, shown, stored, story, switches } from './phone'

const toBottom = async () => {
  for (const place of [0, 1e6])
    await page
      .locator('.scroller')
      .first()
      .evaluate((scroller, top) => {
        scroller.scrollTop = top
      }, place)
}
const promotions = () => page.locator('.columns button')

/** The phone is cut off, and a page that loads now finds it so. */
const cutOff = async () => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => !localStorage.cutOff })
  })
  await page.evaluate(() => {
    localStorage.cutOff = 'yes'
  })
  await page.route('**/sandbox/pictures/**', route => route.abort())
  switches({ '*': { drop: true }, GET_RECOMMENT_ACTIVITY: { drop: true } })
}

story('promotions go on to their end; a page that was refused or lost comes with the next try', async () => {
  await page.getByText('Three courses, one red valley').waitFor()
  switches({ INDEX_BANNER_LIST: { refuse: 'Busy' } })
  await toBottom()
  await page.getByText('Busy').waitFor()
  switches({ INDEX_BANNER_LIST: { drop: true } })
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Poor network connection').waitFor()
  switches({ INDEX_BANNER_LIST: {} })
  await toBottom()
  for (const count of [20, 30, 40]) {
    await promotions()
      .nth(count - 1)
      .waitFor()
    await toBottom()
  }
  await page.waitForTimeout(300)
  const pages = asked('INDEX_BANNER_LIST').map(({ page }) => page)
  expect(pages.filter((number, place) => number !== pages[place - 1])).toEqual(['1', '2', '3', '4', '5'])
  expect(await promotions().count()).toBe(40)
})

story('a service that has nothing to show leaves the entries', { member: 'Lin' }, async () => {
  switches({ '*': { answer: { succeed: 1, data: [] } } })
  await page.evaluate(() => {
    delete localStorage.indexData
  })
  await page.reload()
  await page.getByText('Chauffeur').waitFor()
  await expect.poll(() => page.getByRole('heading', { level: 2 }).count()).toBe(0)
})

story(
  'without a network the tab shows what it held last, pictures too, and leads to the page that says so',
  async () => {
    await page.waitForFunction(() => /imageFile.*imgList.*imageFile/.test(localStorage.indexData))
    await cutOff()
    await page.reload()
    await page.getByText('Poor network connection').waitFor()
    expect(await promotions().count()).toBe(10)
    const picture = promotions().first().locator('img')
    await picture.scrollIntoViewIfNeeded()
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

    await promotions().first().click()
    const again = shown(homePages.noNetwork).getByRole('button', { name: 'Try again' })
    await again.click()
    await page.getByText('No network connection').waitFor()
    await page.evaluate(() => {
      delete localStorage.cutOff
    })
    switches({ '*': {} })
    await again.click()
    await at(homePages.home)
    await page.getByText('Poor network connection').waitFor({ state: 'detached' })
  },
)

story(
  'every entry opens its page, and back leads home',
  {
    member: 'Lin',
    stored: {
      searchHistory: [
        {
          icon: 'golf',
          name: 'Sanya',
          type: 'region',
          url: addressOf(golfPages.courseList, { region: 3 }),
          time: '2020-1-1',
        },
      ],
    },
  },
  async () => {
    const entries: [string, AnyPage][] = [
      ['Golf', golfPages.golfHome],
      ['Hotel', hotelsPages.hotelHome],
      ['Travel', travelPages.travelHome],
      ['Car rental', carServicePages.carHome],
      ['Chauffeur', carServicePages.carHome],
      ['Membership', clubMarketPages.marketHome],
      ['Ski', skiPages.skiHome],
      ['QLM', cardPages.holderHome],
      ['Sanya, Golf', golfPages.courseList],
      ['Moon Bay Cliffs Golf Club', golfPages.courseDetail],
      ['Kunming', communityPages.guideMap],
      ['Harbour weekends', travelPages.packageList],
    ]
    for (const [name, row] of entries) {
      await shown(homePages.home).getByRole('button', { name }).first().click()
      await at(row)
      await back()
      await closed(row)
    }
    await page.getByRole('button', { name: 'Rankings' }).click()
    await at(communityPages.community)
  },
)

story(
  'what a member has looked at goes with them, and a late answer does not bring it back',
  { member: 'Lin' },
  async () => {
    const viewed = page.getByText('Moon Bay Cliffs Golf Club')
    await viewed.waitFor()
    await page.evaluate(() => {
      delete localStorage.indexData
    })
    const late = hold('GET_USER_HISTORY')
    await page.reload()
    await page.getByText('Recently viewed').waitFor()
    await open(memberPages.settings)
    await page.getByRole('button', { name: 'Log out' }).click()
    await closed(memberPages.settings)
    await late()
    expect(await page.getByText('Recently viewed').count()).toBe(0)
    expect(await stored('indexData')).toMatchObject({ historyList: [] })
  },
)

story('guests are asked to sign in for what members see', async () => {
  await page.getByText('Harbour weekends').click()
  await page.getByRole('dialog').getByText('You need to log in to book golf').waitFor()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Qingdao').first().click()
  await page.getByRole('button', { name: 'Log in now' }).click()
  await at(signInPages.phoneSignIn)
})

story('a question ends with its page when a tapped message opens another one', async () => {
  await page.getByText('Harbour weekends').click()
  await page.getByRole('dialog').waitFor()
  await page.evaluate(() => {
    window.phone.push('url_type=12&url_id=7')
  })
  await at(hotelsPages.hotelDetail)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
})

const advert = { type: 'pic', value: [{ image: '/gone.png', data: { url_type: '0' } }], image: '/gone.png' }
story(
  'an advert whose picture is gone covers nothing, and a banner without one costs no other its place in the cache',
  {
    stored: { indexData: { advData: advert, historyList: [], MapGuideList: [], imgList: [] } },
    switches: { GET_RECOMMENT_ACTIVITY: { delay: 20_000 } },
  },
  async () => {
    await page.getByRole('navigation').filter({ hasText: 'Home' }).waitFor()
    expect(await page.getByRole('button', { name: /^Skip/ }).count()).toBe(0)
    const banner = { img_height: 90, activity_direction: 'link_in' }
    const named = (activity_content_name: string) => ({ ...banner, other_info: { activity_content_name } })
    const data = [named('Bare'), { ...named('Drawn'), img: '/sandbox/pictures/golf-sea-4.svg' }]
    switches({ INDEX_BANNER_LIST: { answer: { succeed: 1, data } } })
    await page.reload()
    await page.getByText('Bare').waitFor()
    switches({ INDEX_BANNER_LIST: { delay: 20_000 } })
    await page.reload()
    await page.getByText('Drawn').waitFor()
  },
)

story('a way back to the home tab ends there, also after push messages', { member: 'Lin' }, async () => {
  await page.evaluate(() => {
    window.phone.push('url_type=12&url_id=7')
  })
  await at(hotelsPages.hotelDetail)
  await page.evaluate(() => {
    window.phone.push('url_type=2&url_id=7')
  })
  await at(travelPages.golfPackage)
  await back()
  await at(homePages.home)
  expect(await stored('PUSH_PAYLOAD')).toBeNull()
  await page.reload()
  await at(homePages.home)
})

story('the launch advert shows for three seconds, and opens its page in place of the home tab', async () => {
  const skip = page.getByRole('button', { name: /^Skip/ })
  const tabs = page.getByRole('navigation').filter({ hasText: 'Home' })
  switches({ GET_RECOMMENT_ACTIVITY: {} })
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Details' }).waitFor()
  expect(await tabs.isVisible()).toBe(false)
  await skip.waitFor({ state: 'detached' })
  expect(await tabs.isVisible()).toBe(true)

  // This one was kept by the launch before.
  hold('GET_RECOMMENT_ACTIVITY')
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Details' }).click()
  await at(golfPages.courseDetail)
  expect(await stored('PUSH_PAYLOAD')).toContain('golf_course_id=1')
  await back()
  await at(homePages.home)
  expect(await skip.isVisible()).toBe(false)
  expect(await tabs.isVisible()).toBe(true)
})
