import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { allPages } from '../src/pages'
import { pickersPages } from '../src/pickers/pages'
import { addDays, dayText, today } from '../src/service/days'
import { at, back, button, open, page, story, switches } from './phone'

story('every page of the table opens, and back leads home', async () => {
  // An order that does not exist would lead back by itself.
  switches({ VANTOROORDERSHORT: { drop: true } })
  const reached: string[] = []
  for (const row of allPages) {
    if (row.tab) continue
    await open(row)
    await page.locator(`[data-page="${row.address}"]`).waitFor()
    reached.push(row.address)
    await back()
  }
  expect(reached).toHaveLength(313)
})

story('a double tap opens a page, and chooses nothing on it', { at: golfPages.golfHome }, async () => {
  await button(dayText(addDays(today(), 2))).dblclick()
  await page.waitForTimeout(500)
  await at(pickersPages.golfDay)
})

story('a page that cannot be fetched can be left, or fetched again', async () => {
  await page.route('**/assets/*.js', route => route.abort())
  await open(golfPages.hotDestinations)
  await button('return').click()
  await at(homePages.home)
  await open(golfPages.hotDestinations)
  await button('Try again').waitFor()
  await page.unroute('**/assets/*.js')
  await button('Try again').click()
  await page.getByText('Where would you like to go?').waitFor()
})
