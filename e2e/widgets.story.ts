/*
 * Tries out galleries, form controls, sheets, swipeable rows, lists and tabs on the showcase page
 * for widgets. `part` narrows the search to one section, as the same kinds of control occur in
 * several of them. Gestures, keys and clicks drive a widget, and the story then reads the outcome
 * from its text, its attributes or the number of its rows. Steps within a story build on each
 * other, so the expected numbers hold in this order only.
 */
import type { Locator } from 'playwright-core'
import { expect } from 'vitest'
import { showcasePages } from '../src/showcase/pages'
import { back, page, story } from './phone'
import { drag, swipe } from './touch'

const widgets = { at: showcasePages.widgets }
const part = (name: string) => page.locator(`[data-section="${name}"]`)
/**
 * Slides out of view are `inert`, so the one without that attribute is the current one.
 */
const current = (slides: Locator) => slides.locator('.slide:not([inert])')

story('pictures can be browsed in a loop by touch, mouse and keyboard', widgets, async () => {
  const gallery = part('pictures').locator('.carousel').first()
  await current(gallery)
    .getByRole('button')
    .click({ position: { x: 60, y: 60 } })
  const viewer = page.getByRole('dialog')
  const shows = (count: string) => viewer.getByText(count, { exact: true }).waitFor()
  await shows('1/6')
  // Going back from the first of six pictures leads to the last, and the swipe after it leads from
  // 6/6 on to 1/6.
  await page.keyboard.press('ArrowLeft')
  await shows('6/6')
  await swipe(viewer.locator('.photos'), [-200, 0])
  await shows('1/6')
  // The 10 pixels downwards make the gesture slightly slanted, and it must still count as
  // sideways.
  await drag(viewer.locator('.photos'), [-200, 10])
  await shows('2/6')
  await viewer.getByRole('button', { name: '5', exact: true }).click()
  await shows('5/6')
  await page.keyboard.press('Escape')
  await viewer.waitFor({ state: 'detached' })
})

// Nothing touches the gallery here. The setting replaces the one for reduced motion in this story,
// and 2/6 can appear only if the gallery moves on alone.
story('a gallery advances by itself', { ...widgets, reducedMotion: 'no-preference' }, async () => {
  await part('pictures').getByText('2/6', { exact: true }).waitFor()
})

story('captions change with their pictures, and the viewer opens without pictures too', widgets, async () => {
  await page.getByRole('button', { name: 'Captions' }).click()
  await swipe(page.locator('.photos'), [-200, 0])
  await page.locator('.caption', { hasText: /^2\. / }).waitFor()
  await page.getByText('×').click()
  await page.getByRole('button', { name: 'No pictures' }).click()
  // The position counts from 1 even when the total is 0.
  await page.getByRole('dialog').getByText('1/0').waitFor()
})

story('a video plays, and a missing one shows an error', widgets, async () => {
  const gallery = part('pictures').locator('.carousel').first()
  await gallery.getByRole('group').press('ArrowRight')
  await current(gallery).getByRole('button').click()
  // A time above 0.2 seconds shows that the video is running, not merely present.
  await page.waitForFunction(() => document.querySelector('video')!.currentTime > 0.2)
  await back()
  await page.getByRole('button', { name: 'Missing video' }).click()
  await page.getByRole('dialog').getByText('Failed to load').waitFor()
})

story('a number box emits each change once', widgets, async () => {
  const forms = part('forms')
  // The reports are JSON texts separated by spaces. The filter drops the empty piece that
  // splitting an empty text gives.
  const reports = async () =>
    (await forms.locator('[data-reports]').innerText())
      .split(' ')
      .filter(Boolean)
      .map(text => JSON.parse(text) as object)
  // An array in `toMatchObject` must have the same length, so this also says that there is just
  // one report so far.
  expect(await reports()).toMatchObject([{ value: 2, type: '', index: '3' }])
  const box = forms.getByRole('group', { name: 'Rooms' })
  await box.getByRole('button', { name: '+2' }).click()
  await box.getByRole('textbox').fill('6')
  // `{}` matches whatever object stands there, here the first report, which was checked above. The
  // button takes 2 to 4, and typing 6 adds one report.
  await expect.poll(reports).toMatchObject([{}, { value: 4, type: 'plus' }, { value: 6, type: 'plus' }])
  // 250 is too much and ends as 10. Emptying the box brings back 10, which is no change, so the
  // two entries together add a single report.
  await box.getByRole('textbox').fill('250')
  await box.getByRole('textbox').press('Enter')
  await box.getByRole('textbox').fill('')
  await box.getByRole('textbox').press('Enter')
  expect(await box.getByRole('textbox').inputValue()).toBe('10')
  await expect.poll(reports).toMatchObject([{}, { value: 4 }, { value: 6 }, { value: 10, type: 'plus' }])
})

story('a slider works by touch and keyboard, and its handles cannot pass each other', widgets, async () => {
  const forms = part('forms')
  const handles = forms.getByRole('slider', { name: 'Price' })
  await handles.first().focus()
  // The lower handle stops at the upper one, at 1000. The next key takes the upper handle to 1050,
  // so 1000 was not the end of the scale.
  await page.keyboard.press('End')
  await forms.getByText('CNY 1000 – CNY 1000').waitFor()
  await handles.last().focus()
  await page.keyboard.press('ArrowRight')
  await forms.getByText('CNY 1000 – CNY 1050').waitFor()
  await swipe(forms.getByRole('slider').last(), [120, 0])
  await forms.getByText('20 km').waitFor({ state: 'detached' })
})

story('date wheels work by keyboard, mouse and touch, and stay within the allowed dates', widgets, async () => {
  const sheets = part('sheets')
  await sheets.getByText('Date of birth').click()
  const wheel = (name: string) => page.getByRole('dialog').getByRole('spinbutton', { name })
  await wheel('month').press('ArrowUp')
  await wheel('day').press('End')
  // The mouse wheel turns whatever is under the pointer, so the pointer has to be on the month
  // first.
  await wheel('month').hover()
  await page.mouse.wheel(0, -100)
  await drag(wheel('year'), [0, 88])
  // The year wheel gets time to come to rest before the next gesture.
  await page.waitForTimeout(600)
  await swipe(wheel('day'), [0, 60])
  await page.getByRole('button', { name: 'Confirm' }).click()
  // Year and month must be exact, while the swipe may end on either of two neighbouring days.
  await sheets.getByText(/^1988-02-2[67]$/).waitFor()
})

story('swiping a row reveals its delete button, which the keyboard can reach too', widgets, async () => {
  const rows = part('rows')
  const row = (name: string) => rows.locator('.swipe-row', { hasText: name })
  await swipe(row('Lin Yue').locator('.content'), [-120, 0])
  await row('Lin Yue').getByRole('button', { name: 'Delete' }).tap()
  await row('Lin Yue').waitFor({ state: 'detached' })
  await row('Akira').getByRole('button', { name: 'Akira' }).first().focus()
  // The next stop after the row's own button must be its delete button, without a swipe to reveal
  // it.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await row('Akira').waitFor({ state: 'detached' })
  await drag(row('Marta').locator('.content'), [-120, 0])
  // Empty means that none of the swipes, deletions and drags above counted as opening a row.
  expect(await rows.locator('[data-opened]').innerText()).toBe('')
})

story('a list loads more rows at the end of the page, and a failed page can be retried', widgets, async () => {
  const list = part('list')
  const rows = list.locator('li')
  // Bringing the end of the list into view is what asks for the next page.
  const toEnd = () => list.locator('.end').scrollIntoViewIfNeeded()
  await toEnd()
  await list.getByText('The service is busy. Please try again.').waitFor()
  // The failed page leaves the first 20 rows in place. Trying again makes 40, and the last page
  // 60.
  expect(await rows.count()).toBe(20)
  await list.getByRole('button', { name: 'Try again' }).click()
  // `nth` counts from 0, so this is the 40th row.
  await rows.nth(39).waitFor()
  await toEnd()
  await list.getByText('No more results').waitFor()
  expect(await rows.count()).toBe(60)
})

story('a list in a sheet loads more rows at its end, and reloads when pulled down', widgets, async () => {
  await page.getByRole('button', { name: 'See all' }).click()
  const sheet = page.getByRole('dialog')
  const rows = sheet.locator('li')
  await rows.first().waitFor()
  // Gives the sheet time to load a second page by mistake: with its end out of view it must stay
  // at 20 rows.
  await page.waitForTimeout(500)
  expect(await rows.count()).toBe(20)
  await swipe(sheet.locator('.sheet-body'), [0, -300])
  await swipe(sheet.locator('.sheet-body'), [0, -300])
  await rows.nth(39).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'See all' }).click()
  await swipe(sheet.locator('.sheet-body'), [0, 200])
  // The 21st row goes away when the list is back to its first page of 20.
  await rows.nth(20).waitFor({ state: 'detached' })
})

story('tabs follow the scroll position, and scroll to their sections', widgets, async () => {
  const chosen = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor()
  await page.getByRole('tab', { name: 'Friends' }).click()
  await chosen('Friends')
  const heading = part('rows').getByRole('heading')
  const bar = (await page.getByRole('tablist').boundingBox())!
  // Positions are compared only after the section has arrived near the top, as they change while
  // the page scrolls.
  await page.waitForFunction(() => document.querySelector('[data-section="rows"]')!.getBoundingClientRect().top < 100)
  // The heading must end up below the tab bar, not hidden behind it.
  expect((await heading.boundingBox())!.y).toBeGreaterThan(bar.y + bar.height)
  await part('sheets')
    .getByText('Date of birth')
    .evaluate(row => {
      // Scrolls without touching a tab, so the choice of "Filter" can come from the scroll
      // position alone.
      row.scrollIntoView({ block: 'center' })
    })
  await chosen('Filter')
})
