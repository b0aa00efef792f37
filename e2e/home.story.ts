/*
 * Checks the home tab: its promotions, entries, launch advert, push messages, and what it shows
 * when the service or the network fails. The tab keeps its content in localStorage under indexData
 * and draws from it at the next launch, so stories delete or seed that key to decide whether
 * content can come from the cache. Failures are made with switches, and held or delayed answers
 * fix the order in which things arrive. A change to the cache usually needs a reload to take
 * effect, and a new answer can fill it again.
 */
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
import { addressOf, asked, at, back, closed, hold, offline, open, page, shown, stored, story, switches } from './phone'

/** Scrolls up first, so that the end of the list comes into view again. */
const scrollToEnd = async () => {
  for (const place of [0, 1e6])
    await page
      .locator('.scroller')
      .first()
      .evaluate((scroller, top) => {
        scroller.scrollTop = top
      }, place)
}
const promotions = () => page.locator('.columns button')

/** Simulates a lost network, also for pages that load from now on. */
const disconnect = async () => {
  // The script runs before the code of each page loaded from now on, and the getter reads the flag
  // at every call. Deleting the flag later therefore brings the network back without another
  // reload.
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => !localStorage.disconnected })
  })
  await page.evaluate(() => {
    localStorage.disconnected = 'yes'
  })
  // With the picture requests cut off, a picture that still appears must come from the cache.
  await page.route('**/sandbox/pictures/**', route => route.abort())
  switches({ '*': { drop: true }, GET_RECOMMENT_ACTIVITY: { drop: true } })
}

story('promotions load page by page to their end, and a failed page can be retried', async () => {
  await page.getByText('Three courses, one red valley').waitFor()
  // The same page fails in two ways, refused by the service and then lost on the way, and each has
  // its own message.
  switches({ INDEX_BANNER_LIST: { refuse: 'Busy' } })
  await scrollToEnd()
  await page.getByText('Busy').waitFor()
  switches({ INDEX_BANNER_LIST: { drop: true } })
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Poor network connection').waitFor()
  switches({ INDEX_BANNER_LIST: {} })
  await scrollToEnd()
  // Each page brings ten promotions, so waiting for the last of 20, 30 and 40 makes sure that a
  // page is complete before the next scroll.
  for (const count of [20, 30, 40]) {
    await promotions()
      .nth(count - 1)
      .waitFor()
    await scrollToEnd()
  }
  // Leaves time for a needless further request, which the next check would then reveal.
  await page.waitForTimeout(300)
  const pages = asked('INDEX_BANNER_LIST').map(({ page }) => page)
  // Drops a number that equals the one before it, so retries do not count: 1, 2, 2, 2, 3 becomes
  // 1, 2, 3. The fifth page adds nothing to the 40 promotions, and no sixth may be asked for.
  expect(pages.filter((number, place) => number !== pages[place - 1])).toEqual(['1', '2', '3', '4', '5'])
  expect(await promotions().count()).toBe(40)
})

story('the entries stay when the service has no content', { member: 'Lin' }, async () => {
  switches({ '*': { answer: { succeed: 1, data: [] } } })
  // Without the cached content, the entries that appear after the reload cannot come from an
  // earlier answer.
  await page.evaluate(() => {
    delete localStorage.indexData
  })
  await page.reload()
  await page.getByText('Chauffeur').waitFor()
  await expect.poll(() => page.getByRole('heading', { level: 2 }).count()).toBe(0)
})

story(
  'without a network, the home tab shows cached content and pictures, and its links open the error page',
  async () => {
    // Waits until the cached text has an imageFile both before and after imgList. Cutting the
    // network off earlier could leave pictures out of the cache.
    await page.waitForFunction(() => /imageFile.*imgList.*imageFile/.test(localStorage.indexData))
    await disconnect()
    await page.reload()
    await page.getByText('Poor network connection').waitFor()
    expect(await promotions().count()).toBe(10)
    const picture = promotions().first().locator('img')
    await picture.scrollIntoViewIfNeeded()
    // A picture that failed to load has a natural width of 0, so a greater one proves that it was
    // really drawn.
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

    await promotions().first().click()
    const again = shown(homePages.noNetwork).getByRole('button', { name: 'Try again' })
    // The first retry happens while the network is still gone and must stay on the error page. The
    // second one, after flag and switch are reset, returns to the home tab.
    await again.click()
    await page.getByText('No network connection').waitFor()
    await page.evaluate(() => {
      delete localStorage.disconnected
    })
    switches({ '*': {} })
    await again.click()
    await at(homePages.home)
    await page.getByText('Poor network connection').waitFor({ state: 'detached' })
  },
)

story('content that failed to load appears once the phone is back online', async () => {
  await promotions().first().waitFor()
  switches({ '*': { drop: true } })
  await page.evaluate(() => {
    delete localStorage.indexData
  })
  await page.reload()
  await page.getByText('Poor network connection').waitFor()
  switches({ '*': {} })
  // The service works again by now, but nothing has asked it. Going offline and online must start
  // the loading without a tap.
  await offline()
  await offline(false)
  await promotions().first().waitFor()
  await page.getByText('Poor network connection').waitFor({ state: 'detached' })
})

story(
  'every entry opens its page, and back returns to the home tab',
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
    // "Sanya, Golf" comes from the search history stored above. Car rental and Chauffeur lead to
    // the same page.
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
      ['Harbour weekends', travelPages.holidayList],
    ]
    for (const [name, row] of entries) {
      await shown(homePages.home).getByRole('button', { name }).first().click()
      await at(row)
      await back()
      // Waits for the page to be gone, so that the next entry is tapped on a home tab that is not
      // covered.
      await closed(row)
    }
    await page.getByRole('button', { name: 'Rankings' }).click()
    await at(communityPages.community)
  },
)

story(
  'signing out removes the recently viewed items, even if their answer arrives late',
  { member: 'Lin' },
  async () => {
    const viewed = page.getByText('Moon Bay Cliffs Golf Club')
    await viewed.waitFor()
    await page.evaluate(() => {
      delete localStorage.indexData
    })
    // The answer is held before the reload, so it is still on its way when the member signs out.
    // With the cache deleted as well, a list that appears later could only come from this answer.
    const late = hold('GET_USER_HISTORY')
    await page.reload()
    await page.getByText('Recently viewed').waitFor()
    await open(memberPages.settings)
    await page.getByRole('button', { name: 'Log out' }).click()
    await closed(memberPages.settings)
    await late()
    expect(await page.getByText('Recently viewed').count()).toBe(0)
    // The late answer must not reach the cache either, or the next launch would show the items
    // again.
    expect(await stored('indexData')).toMatchObject({ historyList: [] })
  },
)

story('guests are asked to sign in to open promotions and map guides', async () => {
  await page.getByText('Harbour weekends').click()
  await page.getByRole('dialog').getByText('You need to log in to book golf').waitFor()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Qingdao').first().click()
  await page.getByRole('button', { name: 'Log in now' }).click()
  await at(signInPages.phoneSignIn)
})

story('opening a push message closes the open dialog', async () => {
  await page.getByText('Harbour weekends').click()
  await page.getByRole('dialog').waitFor()
  await page.evaluate(() => {
    // A message is a query string whose url_type selects the page: 12 opens the hotel detail here,
    // and 2 the golf package in a later story.
    window.phone.push('url_type=12&url_id=7')
  })
  await at(hotelsPages.hotelDetail)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
})

const advert = { type: 'pic', value: [{ image: '/gone.png', data: { url_type: '0' } }], image: '/gone.png' }
story(
  'an advert with a missing picture is not shown, and a banner without a picture does not stop others from being cached',
  {
    stored: { indexData: { advData: advert, historyList: [], MapGuideList: [], imgList: [] } },
    switches: { GET_RECOMMENT_ACTIVITY: { delay: 20_000 } },
  },
  async () => {
    // A missing Skip button proves nothing before the page is drawn, so the tab bar is awaited
    // first.
    await page.getByRole('navigation').filter({ hasText: 'Home' }).waitFor()
    expect(await page.getByRole('button', { name: /^Skip/ }).count()).toBe(0)
    const banner = { img_height: 90, activity_direction: 'link_in' }
    const named = (activity_content_name: string) => ({ ...banner, other_info: { activity_content_name } })
    // The first banner has no img and the second has one, so caching has to get past the first to
    // reach the second.
    const data = [named('Bare'), { ...named('Drawn'), img: '/sandbox/pictures/golf-sea-4.svg' }]
    switches({ INDEX_BANNER_LIST: { answer: { succeed: 1, data } } })
    await page.reload()
    await page.getByText('Bare').waitFor()
    // The next answer takes 20 seconds, so "Drawn" can only appear this soon from the cache.
    switches({ INDEX_BANNER_LIST: { delay: 20_000 } })
    await page.reload()
    await page.getByText('Drawn').waitFor()
  },
)

story('back returns to the home tab after several push messages', { member: 'Lin' }, async () => {
  await page.evaluate(() => {
    window.phone.push('url_type=12&url_id=7')
  })
  await at(hotelsPages.hotelDetail)
  await page.evaluate(() => {
    window.phone.push('url_type=2&url_id=7')
  })
  await at(travelPages.golfPackage)
  // A single back must skip the hotel page of the first message and land on the home tab.
  await back()
  await at(homePages.home)
  // The reload below would open the pushed page again if its message were still stored.
  expect(await stored('PUSH_PAYLOAD')).toBeNull()
  await page.reload()
  await at(homePages.home)
})

story('the launch advert disappears by itself, and opens its page when tapped', async () => {
  const skip = page.getByRole('button', { name: /^Skip/ })
  // An inert element can be neither tapped nor focused, so this tells whether the advert blocks
  // the tabs.
  const areTabsCovered = () => page.locator('.tabbar').evaluate(bar => (bar as HTMLElement).inert)
  switches({ GET_RECOMMENT_ACTIVITY: {} })
  // Continues as soon as the new document starts to arrive. Waiting for it to load fully could
  // miss the advert, which leaves by itself.
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Details' }).waitFor()
  expect(await areTabsCovered()).toBe(true)
  await skip.waitFor({ state: 'detached' })
  expect(await areTabsCovered()).toBe(false)

  // The previous launch has stored this advert.
  hold('GET_RECOMMENT_ACTIVITY')
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Details' }).click()
  await at(golfPages.courseDetail)
  // A tapped advert stores its target under the same key as a push message.
  expect(await stored('PUSH_PAYLOAD')).toContain('golf_course_id=1')
  await back()
  await at(homePages.home)
  expect(await skip.isVisible()).toBe(false)
  expect(await areTabsCovered()).toBe(false)
})
