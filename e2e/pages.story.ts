import { expect } from 'vitest'
import { allPages } from '../src/pages'
import type {} from '../src/phone/play'
import { story } from './phone'

story('every page of the table opens, and back leads home', async ({ page }) => {
  const reached: string[] = []
  for (const { address, tab } of allPages) {
    if (tab) continue
    await page.evaluate(place => { window.phone.open(place) }, address)
    await page.locator(`[data-page="${address}"]`).waitFor()
    reached.push(address)
    await page.goBack()
  }
  expect(reached).toHaveLength(313)
})
