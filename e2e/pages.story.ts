import { requests } from '../sandbox/switches'
import { carRentalPages } from '../src/car-rental/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { allPages } from '../src/pages'
import type { AnyPage } from '../src/phone/pages'
import { addDays, dayText, today } from '../src/service/days'
import { at, back, button, open, page, story, switches } from './phone'

/** They lead on to another page at once. */
const passages: AnyPage[] = [
  communityPages.guideRedirect,
  communityPages.communityOlder,
  carRentalPages.reviewsSample,
  carRentalPages.reviewsSampleChina,
]
const folderOf = ({ address }: AnyPage) => address.split('/')[0]

for (const folder of new Set(allPages.map(folderOf)))
  story(`every page in ${folder} opens`, async () => {
    // An order that does not exist would lead back by itself.
    switches({ VANTOROORDERSHORT: { drop: true } })
    for (const row of allPages.filter(row => !row.tab && !passages.includes(row) && folderOf(row) === folder)) {
      await open(row)
      await page.locator(`[data-page="${row.address}"]`).waitFor()
      await back()
    }
    // Without their queries, pages cannot name what they ask for.
    requests.length = 0
  })

story('a double tap opens a page, and chooses nothing on it', { at: golfPages.golfHome }, async () => {
  await button(dayText(addDays(today(), 2))).dblclick()
  await page.waitForTimeout(500)
  await at(golfPages.playDay)
})

story('a page that cannot be fetched can be left, or fetched again', async () => {
  await page.route('**/assets/*.js', route => route.abort())
  await open(golfPages.hotDestinations)
  await button('Back').click()
  await at(homePages.home)
  await open(golfPages.hotDestinations)
  await button('Try again').waitFor()
  await page.unroute('**/assets/*.js')
  await button('Try again').click()
  await page.getByText('Where would you like to go?').waitFor()
})
