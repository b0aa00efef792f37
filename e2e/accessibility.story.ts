import { expect } from 'vitest'
import { findCar } from '../sandbox/car-rental/order/for-tests'
import { keysOf } from '../sandbox/car-rental/for-tests'
import { carRentalPages } from '../src/car-rental/pages'
import { checkoutPages } from '../src/checkout/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { mapsPages } from '../src/maps/pages'
import { memberPages } from '../src/member/pages'
import { reviewsPages } from '../src/reviews/pages'
import { addDays, today } from '../src/service/days'
import { orderAtService } from './booking'
import { addressOf, asked, at, back, button, closed, dayButton, field, open, page, shown, story } from './phone'
import { addPhotos } from './photos'
import { started } from './story'

/** The tag and name of the focused element. */
const focused = () =>
  page.evaluate(() => {
    const { tagName, ariaLabel, textContent } = document.activeElement!
    return `${tagName} ${ariaLabel ?? textContent!.trim().replace(/\s+/g, ' ')}`
  })

/** The elements with this role in the browser's accessibility tree, as "name: description". */
const heard = async (wanted: string) => {
  const session = await page.context().newCDPSession(page)
  const { nodes } = await session.send('Accessibility.getFullAXTree')
  await session.detach()
  return nodes
    .filter(({ ignored, role }) => !ignored && role?.value === wanted)
    .map(({ name, description }) => [name?.value, description?.value].filter(Boolean).join(': '))
}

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

story(
  'going back from a page that was opened during the start returns the focus to the button that opened it',
  async () => {
    let start = () => {}
    const later = new Promise<void>(resolve => (start = resolve))
    await page.route(/page-behaviour.*js$/, route => later.then(() => route.continue()))
    await page.reload()
    await shown(homePages.home).getByRole('button', { name: 'Golf', exact: true }).press('Enter')
    await at(golfPages.golfHome)
    start()
    await started()
    await expect.poll(focused).toBe('H1 Search golf courses')
    await back()
    await expect.poll(focused).toBe('BUTTON Golf')
  },
)

story('the home tab gets the focus after a payment, and the space bar opens tabs', { member: 'Lin' }, async () => {
  const order_id = await orderAtService()
  await open(golfPages.golfHome)
  await open(addressOf(checkoutPages.golfPaid, { order_id, order_type: 'golf' }))
  await button('Back to home').press('Enter')
  await expect.poll(focused).toBe('H1 Home')
  await page.getByRole('navigation').getByRole('button', { name: 'Member', exact: true }).press('Space')
  await at(memberPages.memberCentre)
})

story(
  'a sheet hides the page and the tabs from screen readers, and leaves the focus on the page after a post',
  { member: 'Lin', at: communityPages.community, reducedMotion: 'no-preference' },
  async () => {
    await button('Travel note, Ask a question, Post a video').press('Enter')
    await expect.poll(() => heard('button')).toEqual(['Travel note', 'Ask a question', 'Post a video', 'Close'])
    await button('Travel note').press('Enter')
    await field('What’s on your mind?').fill('Fog again')
    await button('Post').press('Enter')
    await closed(communityPages.writePost)
    await expect.poll(focused).toBe('H1 Moments')
    expect(await heard('button')).toContain('Bookings')
  },
)

story(
  'a failed photo is announced and named, and a question says what it asks',
  { member: 'Lin', at: communityPages.writePost, switches: { IMGS_UPLOADS: { refuse: 'Busy' } } },
  async () => {
    await addPhotos('Add photos', 'one.png')
    await page.getByRole('alert').getByText('One file couldn’t be sent').waitFor()
    expect(await heard('button')).toContain('Try again, Photo 1')
    await button('Delete, Photo 1').press('Enter')
    await expect.poll(() => heard('dialog')).toEqual(['Please note: Delete this photo?'])
  },
)

story(
  'arrow keys rate a course, which clears the refusal of a review without a score, and the thanks can be heard',
  { member: 'Lin', at: addressOf(reviewsPages.courseReviewForm, { golf_course_id: '1', playDate: '' }) },
  async () => {
    await button('Submit').press('Enter')
    await page.getByRole('alert').getByText('A review needs a score.').waitFor()
    await page.getByRole('radio', { name: '1' }).press('ArrowRight')
    expect(await focused()).toBe('BUTTON 2')
    await page.getByText('A review needs a score.').waitFor({ state: 'detached' })
    await button('Submit').press('Enter')
    await page.getByRole('status').getByText('Sent').waitFor()
    expect(asked('SUBMIT_COURSE_EVAL').at(-1)).toMatchObject({ general_eval: '2' })
  },
)

story('an empty form raises one alert', { member: 'Lin', at: memberPages.feedback }, async () => {
  await button('Submit').press('Enter')
  await expect.poll(() => page.locator('.gap').count()).toBe(3)
  expect(await heard('alert')).toHaveLength(1)
})
