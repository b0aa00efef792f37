import { expect } from 'vitest'
import { invoicesPages } from '../src/invoices/pages'
import { pickersPages } from '../src/pickers/pages'
import { travelPages } from '../src/travel/pages'
import { at, back, field, open, page, shown, story } from './phone'

/** What an iPhone's status strip and home indicator cover, in pixels of 844. */
const insets = { top: 47, topMax: 47, bottom: 34, bottomMax: 34 }
const height = 844

const bottomOf = async (found: ReturnType<typeof shown>) => {
  const { y, height: own } = (await found.boundingBox())!
  return y + own
}

story('nothing to tap lies under the home indicator', async () => {
  const tools = await page.context().newCDPSession(page)
  await tools.send('Emulation.setSafeAreaInsetsOverride', { insets })
  const highest = height - insets.bottom
  expect(await bottomOf(page.locator('.tabbar a').first())).toBeLessThanOrEqual(highest)
  for (const row of [pickersPages.countryCode, travelPages.phoneCode, travelPages.search]) {
    await open(row)
    await at(row)
    const endOfList = () =>
      shown(row)
        .locator('.scroller')
        .evaluate(scroller => {
          scroller.scrollTop = scroller.scrollHeight
          const rows = [...scroller.querySelectorAll('button')]
          return rows.length > 20 ? Math.floor(rows.at(-1)!.getBoundingClientRect().bottom) : Infinity
        })
    await expect.poll(endOfList).toBeLessThanOrEqual(highest)
  }
  await back()
  const title = shown(travelPages.phoneCode).getByRole('heading').first()
  expect((await title.boundingBox())!.y).toBeGreaterThanOrEqual(insets.top)
})

const keyboard = 336
/** Android makes the page shorter, an iPhone only what is seen of it, which it also pushes up. */
const keyboards = {
  Android: () => page.setViewportSize({ width: 390, height: height - keyboard }),
  iPhone: () =>
    page.evaluate(seen => {
      const panned = 120
      Object.defineProperties(visualViewport, { height: { get: () => seen }, offsetTop: { get: () => panned } })
      visualViewport!.dispatchEvent(new Event('scroll'))
    }, height - keyboard),
}
const ends = { Android: height - keyboard, iPhone: height - keyboard + 120 }

for (const [phone, type] of Object.entries(keyboards)) {
  story(
    `the keyboard of an ${phone} covers no field, and no bar stands in the form's way`,
    { at: invoicesPages.invoiceForm.address },
    async () => {
      const bar = shown(invoicesPages.invoiceForm).locator('.paybar')
      await bar.waitFor()
      await field('Email').focus()
      await type()
      await bar.waitFor({ state: 'hidden' })
      await expect.poll(() => bottomOf(field('Email'))).toBeLessThanOrEqual(ends[phone as keyof typeof ends])
      await field('Email').blur()
      await bar.waitFor()
    },
  )
}
