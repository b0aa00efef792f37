/*
 * Checks navigation across the whole app: one generated story per address folder opens its pages
 * one at a time and goes back from each, and three more cover double taps, edge swipes and a page
 * whose code cannot be loaded. The list comes from `allPages`, so a page added there is covered
 * without a change here, unless it is a tab or listed in `redirects`.
 */
import { expect } from 'vitest'
import { requests } from '../sandbox/switches'
import { carRentalPages } from '../src/car-rental/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { allPages } from '../src/pages'
import type { AnyPage } from '../src/phone/pages'
import { addDays, dayText, today } from '../src/service/days'
import { at, back, button, closed, open, page, shown, story, switches } from './phone'
import { swipeFrom } from './touch'

/** These redirect to another page at once. */
const redirects: AnyPage[] = [
  communityPages.guideRedirect,
  communityPages.communityOlder,
  carRentalPages.reviewsSample,
  carRentalPages.reviewsSampleChina,
]
/**
 * Everything before the first slash, so `pagesD/common/web` belongs to `pagesD`.
 */
const folderOf = ({ address }: AnyPage) => address.split('/')[0]

for (const folder of new Set(allPages.map(folderOf)))
  story(`every page in ${folder} opens`, async () => {
    // The page of an order that does not exist would close itself.
    switches({ VANTOROORDERSHORT: { drop: true } })
    for (const row of allPages.filter(row => !row.tab && !redirects.includes(row) && folderOf(row) === folder)) {
      await open(row)
      await page.locator(`[data-page="${row.address}"]`).waitFor()
      await back()
    }
    // Without a query, pages send requests with missing fields, which would fail the story.
    requests.length = 0
  })

story(
  'the second tap of a double tap has no effect on the page that the first has opened',
  { at: golfPages.golfHome },
  async () => {
    await button(dayText(addDays(today(), 2))).dblclick()
    // A second navigation would need a moment to show, so checking at once could pass too early.
    await page.waitForTimeout(500)
    await at(golfPages.playDay)
  },
)

story('a horizontal swipe from the edge goes back; a diagonal scroll or a swipe on a strip does not', async () => {
  const strip = shown(homePages.home).locator('.strip').first()
  // Scrolled to 200, the strip has room to move back, so a swipe to the right belongs to the strip
  // and not to the page.
  await strip.evaluate(element => element.scrollTo({ left: 200, behavior: 'instant' }))
  const { y } = (await strip.boundingBox())!
  await swipeFrom(page, { x: 10, y: y + 40 }, [200, 0])
  await at(homePages.home)
  await button('Golf', { exact: true }).click()
  await at(golfPages.golfHome)
  // 100 across and 200 up is mostly vertical, so it counts as scrolling; 150 across and 20 down,
  // as below, goes back.
  await swipeFrom(page, { x: 10, y: 500 }, [100, -200])
  expect(await shown(golfPages.golfHome).count()).toBe(1)
  await swipeFrom(page, { x: 10, y: 500 }, [150, 20])
  await closed(golfPages.golfHome)
})

story('when the code of a page fails to load, the user can go back or retry', async () => {
  const code = '**/assets/PopularDestinations-*.js'
  // Stays in force until `unroute`, so the page fails on both openings and only the last retry
  // gets its code.
  await page.route(code, route => route.abort())
  await open(golfPages.hotDestinations)
  await button('Back').click()
  await at(homePages.home)
  await open(golfPages.hotDestinations)
  await button('Try again').waitFor()
  await page.unroute(code)
  await button('Try again').click()
  await page.getByText('Where would you like to go?').waitFor()
})
