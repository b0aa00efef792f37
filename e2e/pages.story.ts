import { expect } from 'vitest'
import { allPages } from '../src/pages'
import type {} from '../src/phone/play'
import { addDays, dayText, today } from '../src/service/days'
import { at, button, story } from './phone'

story('every page of the table opens, and back leads home', async ({ page, switches }) => {
  // An order that does not exist would lead back by itself.
  await switches({ VANTOROORDERSHORT: { drop: true } })
  const reached: string[] = []
  for (const { address, tab } of allPages) {
    if (tab) continue
    await page.evaluate(place => {
      window.phone.open(place)
    }, address)
    await page.locator(`[data-page="${address}"]`).waitFor()
    reached.push(address)
    await page.goBack()
  }
  expect(reached).toHaveLength(313)
})

story(
  'a double tap opens a page, and chooses nothing on it',
  async ({ page }) => {
    await button(page, dayText(addDays(today(), 2))).dblclick()
    await page.waitForTimeout(500)
    await at(page, 'pagesB/golf/date-picker/new-date-picker')
  },
  { at: 'pagesB/golf/booklists/index' },
)

story('a page that cannot be fetched can be left, or fetched again', async ({ page }) => {
  const open = () =>
    page.evaluate(() => {
      window.phone.open('pagesB/golf/hot-area/index')
    })
  await page.route('**/assets/*.js', route => route.abort())
  await open()
  await button(page, 'return').click()
  await at(page, 'pages/index/index')
  await open()
  await button(page, 'Try again').waitFor()
  await page.unroute('**/assets/*.js')
  await button(page, 'Try again').click()
  await page.getByText('Where would you like to go?').waitFor()
})
