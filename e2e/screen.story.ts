import type { Locator } from 'playwright-core'
import { expect } from 'vitest'
import { invoicesPages } from '../src/invoices/pages'
import { pickersPages } from '../src/pickers/pages'
import { signInPages } from '../src/sign-in/pages'
import { travelPages } from '../src/travel/pages'
import { at, back, field, open, page, shown, story } from './phone'

/** The safe areas of an iPhone: its status bar and home indicator. */
const insets = { top: 47, topMax: 47, bottom: 34, bottomMax: 34 }
const screenHeight = 844

const bottomOf = async (target: Locator) => {
  const { y, height } = (await target.boundingBox())!
  return y + height
}

story('the home indicator covers no button', async () => {
  const tools = await page.context().newCDPSession(page)
  await tools.send('Emulation.setSafeAreaInsetsOverride', { insets })
  const lowestAllowed = screenHeight - insets.bottom
  expect(await bottomOf(page.locator('.tabbar a').first())).toBeLessThanOrEqual(lowestAllowed)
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
    await expect.poll(endOfList).toBeLessThanOrEqual(lowestAllowed)
  }
  await back()
  const title = shown(travelPages.phoneCode).getByRole('heading').first()
  expect((await title.boundingBox())!.y).toBeGreaterThanOrEqual(insets.top)
})

const keyboardHeight = 336
/** Android shrinks the page; an iPhone shrinks only its visible part and scrolls it. */
const keyboards = {
  Android: () => page.setViewportSize({ width: 390, height: screenHeight - keyboardHeight }),
  iPhone: () =>
    page.evaluate(visible => {
      const [value, configurable] = [120, true]
      Object.defineProperties(visualViewport, {
        height: { value: visible, configurable },
        offsetTop: { value, configurable },
      })
      visualViewport!.dispatchEvent(new Event('scroll'))
    }, screenHeight - keyboardHeight),
}
const visibleEnds = { Android: screenHeight - keyboardHeight, iPhone: screenHeight - keyboardHeight + 120 }

for (const [phone, openKeyboard] of Object.entries(keyboards)) {
  story(
    `on an ${phone}, the keyboard does not cover the focused field, and hides the bottom bar until Enter closes it`,
    { at: invoicesPages.invoiceForm },
    async () => {
      const bar = shown(invoicesPages.invoiceForm).locator('.paybar')
      await bar.waitFor()
      await field('Email').focus()
      await openKeyboard()
      await bar.waitFor({ state: 'hidden' })
      await expect
        .poll(() => bottomOf(field('Email')))
        .toBeLessThanOrEqual(visibleEnds[phone as keyof typeof visibleEnds])
      await field('Email').press('Enter')
      await bar.waitFor()
    },
  )
}

story(
  'the page returns to its place even if an iPhone reports neither that the keyboard has closed nor the right offset',
  { at: invoicesPages.invoiceForm },
  async () => {
    const top = async () => (await shown(invoicesPages.invoiceForm).boundingBox())!.y
    await field('Email').focus()
    await keyboards.iPhone()
    await expect.poll(top).toBe(120)
    await page.evaluate(value => {
      ;(document.activeElement as HTMLElement).blur()
      Object.defineProperty(visualViewport, 'height', { value })
    }, screenHeight)
    await expect.poll(top).toBe(0)
    expect(await bottomOf(shown(invoicesPages.invoiceForm))).toBe(screenHeight)
  },
)

story('Enter goes to the next field while the form is incomplete', { at: signInPages.emailSignIn }, async () => {
  const email = page.getByRole('textbox', { name: /email/i })
  await email.fill('lin@example.com')
  await keyboards.Android()
  await page.locator('.typing').waitFor({ state: 'attached' })
  await email.press('Enter')
  await page.locator('input[type=password]:focus').waitFor()
})
