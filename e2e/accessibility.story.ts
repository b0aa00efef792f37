import { expect } from 'vitest'
import { findCar } from '../sandbox/car-rental/order/for-tests'
import { keysOf } from '../sandbox/car-rental/for-tests'
import { carRentalPages } from '../src/car-rental/pages'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { mapsPages } from '../src/maps/pages'
import { addDays, today } from '../src/service/days'
import { orderAtService } from './booking'
import { addressOf, at, back, button, closed, dayButton, open, page, shown, story } from './phone'

/** The tag and name of the focused element. */
const focused = () =>
  page.evaluate(() => {
    const { tagName, ariaLabel, textContent } = document.activeElement!
    return `${tagName} ${ariaLabel ?? textContent!.trim().replace(/\s+/g, ' ')}`
  })

story('focus moves to the heading of a new page, and back to the same element on the way back', async () => {
  const golf = shown(homePages.home).getByRole('button', { name: 'Golf', exact: true })
  await golf.press('Enter')
  await at(golfPages.golfHome)
  await expect.poll(focused).toBe('H1 Search golf courses')
  // Tabbing past either end of the page does not reach the covered page.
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

story(
  'a calendar is a single tab stop, and the arrow keys move between its days',
  { at: golfPages.playDay },
  async () => {
    await expect.poll(focused).toBe('H1 Choose a date')
    await page.keyboard.press('Tab')
    await page.keyboard.press('ArrowDown')
    await page.keyboard.press('ArrowRight')
    const focusedDay = dayButton(addDays(today(), 8))
    expect(await focusedDay.evaluate(day => day === document.activeElement)).toBe(true)
    await page.keyboard.press('Tab')
    expect(await shown(golfPages.playDay).locator('.month :focus').count()).toBe(0)
    await focusedDay.press('Enter')
    await closed(golfPages.playDay)
  },
)

story(
  'arrow keys move between payment methods, and focus moves to the heading when the focused button disappears',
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

story(
  'focus moves to the first missing field, and stays near a button that was replaced by a choice in a sheet',
  { member: 'Lin', at: addressOf(carRentalPages.bookingForm, keysOf(findCar()).quote) },
  async () => {
    await button('Book now').press('Enter')
    await expect.poll(focused).toMatch(/^SECTION Main driver/)
    await button('Add main driver').press('Enter')
    await expect.poll(focused).toBe('SECTION Main driver')
    for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key)
    await expect.poll(focused).toBe('H2 Main driver')
  },
)

const coursePlace = addressOf(mapsPages.coursePlace, { golf_course_id: 1 })
story('a map can be moved with the arrow keys and zoomed with its buttons', { at: coursePlace }, async () => {
  const pin = shown(mapsPages.coursePlace).locator('.pin')
  const pinX = async () => (await pin.boundingBox())!.x
  await button('Zoom in').waitFor()
  await pin.waitFor()
  const before = await pinX()
  await page.getByRole('region', { name: 'Map' }).press('ArrowLeft')
  await expect.poll(async () => (await pinX()) - before).toBeGreaterThan(50)
  const moved = await pinX()
  await button('Zoom in').press('Enter')
  await expect.poll(async () => (await pinX()) - moved).toBeGreaterThan(50)
})
