import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { at, back, button, closed, page, shown, story } from './phone'
import { swipeFrom } from './touch'

/** What a screen reader would say now. */
const focused = () =>
  page.evaluate(() => {
    const { tagName, ariaLabel, textContent } = document.activeElement!
    return `${tagName} ${ariaLabel ?? textContent!.trim().replace(/\s+/g, ' ')}`
  })

story('keys begin at the heading of a new page, and go on where they left the one below', async () => {
  const golf = shown(homePages.home).getByRole('button', { name: 'Golf', exact: true })
  await golf.press('Enter')
  await at(golfPages.golfHome)
  await expect.poll(focused).toBe('H1 Search golf courses')
  // Neither way out of the page leads to the one that it covers.
  for (const key of ['Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Tab']) {
    await page.keyboard.press(key)
    expect(await shown(golfPages.golfHome).locator(':focus').count()).toBe(1)
  }

  const day = shown(golfPages.golfHome).locator('.day, button').filter({ hasText: /\d/ }).first()
  await day.press('Enter')
  await at(golfPages.playDay)
  await expect.poll(focused).toBe('H1 Choose a date')
  await back()
  await expect.poll(() => day.evaluate(element => element === document.activeElement)).toBe(true)
  await back()
  await expect.poll(focused).toBe('BUTTON Golf')
})

story('a level swipe from the edge goes back, but neither a slanted scroll nor a swiped strip does', async () => {
  const strip = shown(homePages.home).locator('.strip').first()
  await strip.evaluate(element => element.scrollTo({ left: 200, behavior: 'instant' }))
  const { y } = (await strip.boundingBox())!
  await swipeFrom(page, { x: 10, y: y + 40 }, [200, 0])
  await at(homePages.home)
  await button('Golf', { exact: true }).click()
  await at(golfPages.golfHome)
  await swipeFrom(page, { x: 10, y: 500 }, [100, -200])
  expect(await shown(golfPages.golfHome).count()).toBe(1)
  await swipeFrom(page, { x: 10, y: 500 }, [150, 20])
  await closed(golfPages.golfHome)
})
