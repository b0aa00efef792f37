import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { mapsPages } from '../src/maps/pages'
import { addDays, today } from '../src/service/days'
import { orderAtService } from './booking'
import { addressOf, at, back, button, closed, dayButton, open, page, shown, story } from './phone'
import { swipeFrom } from './touch'

/** What a screen reader would say now. */
const focused = () =>
  page.evaluate(() => {
    const { tagName, ariaLabel, textContent } = document.activeElement!
    return `${tagName} ${ariaLabel ?? textContent!.trim().replace(/\s+/g, ' ')}`
  })

story('keys begin at the heading of a new page, and go on where they left the one below', async () => {
  // What looks after the focus comes after the start.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /page-manners/.test(name)),
  )
  const golf = shown(homePages.home).getByRole('button', { name: 'Golf', exact: true })
  await golf.press('Enter')
  await at(golfPages.golfHome)
  await expect.poll(focused).toBe('H1 Search golf courses')
  // Neither way out of the page leads to the one that it covers.
  for (const key of ['Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Tab']) {
    await page.keyboard.press(key)
    expect(await page.locator('.pages > [aria-hidden] :focus').count()).toBe(0)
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

story(
  'the days of a calendar are one stop for the Tab key, and arrows lead to each',
  { at: golfPages.playDay },
  async () => {
    await expect.poll(focused).toBe('H1 Choose a date')
    await page.keyboard.press('Tab')
    await page.keyboard.press('ArrowDown')
    await page.keyboard.press('ArrowRight')
    const chosen = dayButton(addDays(today(), 8))
    expect(await chosen.evaluate(day => day === document.activeElement)).toBe(true)
    await page.keyboard.press('Tab')
    expect(await shown(golfPages.playDay).locator('.month :focus').count()).toBe(0)
    await chosen.press('Enter')
    await closed(golfPages.playDay)
  },
)

story(
  'arrow keys lead through what can be chosen, and the focus goes on when what had it is gone',
  { member: 'Lin' },
  async () => {
    const order_id = await orderAtService()
    await open(addressOf(checkoutPages.golfPay, { order_id }))
    await page.getByRole('radio', { name: 'WeChat Pay' }).press('ArrowDown')
    expect(await focused()).toBe('BUTTON Alipay')
    await open(addressOf(golfPages.orderDetail, { order_id }))
    await button('Cancel booking').press('Enter')
    await page.getByRole('dialog').getByRole('textbox').fill('Rain')
    await button('Confirm').press('Enter')
    await button('Cancel booking').waitFor({ state: 'detached' })
    await expect.poll(focused).toMatch(/^H1 /)
  },
)

const oneCourse = addressOf(mapsPages.coursePlace, { golf_course_id: 1 })
story('a map is moved by keys and zoomed by buttons', { at: oneCourse }, async () => {
  const pin = shown(mapsPages.coursePlace).locator('.pin')
  const place = async () => (await pin.boundingBox())!
  await button('Zoom in').waitFor()
  await pin.waitFor()
  const before = await place()
  await page.getByRole('region', { name: 'Map' }).press('ArrowLeft')
  await expect.poll(async () => (await place()).x - before.x).toBeGreaterThan(50)
  const moved = await place()
  await button('Zoom in').press('Enter')
  await expect.poll(async () => (await place()).x - moved.x).toBeGreaterThan(50)
})
