import { expect } from 'vitest'
import type { Page } from 'playwright-core'
import type {} from '../src/phone/play'
import { story } from './phone'

const phone = { at: 'showcase/phone', stored: { token: 'member-1' } }

const attempt = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const outcome = (page: Page) =>
  expect.poll(
    async () => JSON.parse(((await page.locator('output').textContent()) ?? '').replace(/^…?$/, 'null')) as unknown,
  )
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click()

story(
  'a payment counts only when it was made',
  async ({ page }) => {
    for (const [order, reply, expected] of [
      ['Pay with WeChat', 'Pay now', 'paid'],
      ['Pay with Alipay', 'Pay now', 'paid'],
      ['Pay with WeChat', 'Cancel', 'cancelled'],
      ['Pay with WeChat', 'Payment failed', 'failed'],
      ['Pay an order that nobody knows', 'Pay now', 'failed'],
    ] as const) {
      await attempt(page, order)
      await answer(page, reply)
      await outcome(page).toBe(expected)
    }
  },
  phone,
)

story(
  'chat apps sign people in and take cards',
  async ({ page }) => {
    await attempt(page, 'Sign in with WeChat')
    await answer(page, 'Noa')
    await outcome(page).toBe('openid-new')
    await attempt(page, 'Share a card')
    expect(await page.getByRole('dialog', { name: 'QQ' }).textContent()).toContain('Lava Fields')
  },
  phone,
)

story(
  'the place is asked for with a reason, and refusing it is an answer',
  async ({ page, app }) => {
    const browser = await page.context().newCDPSession(page)
    await browser.send('Browser.setPermission', {
      permission: { name: 'geolocation' },
      setting: 'prompt',
      origin: new URL(app).origin,
    })
    await attempt(page, 'Position')
    await answer(page, 'Cancel')
    await outcome(page).toEqual({ reason: 'refused' })
    await page.context().setGeolocation({ latitude: 22.5, longitude: 114 })
    await page.context().grantPermissions(['geolocation'])
    await attempt(page, 'Position')
    await outcome(page).toEqual({ latitude: 22.5, longitude: 114 })
  },
  phone,
)

story(
  'pictures come from the album or the camera, are shown and uploaded',
  async ({ page }) => {
    const pictures = ['1', '2', '3'].map(name => ({
      name: `${name}.jpg`,
      mimeType: 'image/jpeg',
      buffer: Buffer.from(name),
    }))
    await attempt(page, 'Upload pictures')
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), answer(page, 'Select photos from gallery')])
    await chooser.setFiles(pictures)
    await outcome(page).toHaveLength(2)
    const [first] = JSON.parse((await page.locator('output').textContent())!) as [string]
    expect(await (await fetch(first)).text()).toBe('1')
    await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
    await attempt(page, 'Pick a video')
    await outcome(page).toBe('image/svg+xml')
  },
  phone,
)

story(
  'files are kept until they are removed, and other apps get what is theirs',
  async ({ page }) => {
    await attempt(page, 'Keep a file and remove it')
    await outcome(page).toEqual([true, true, null, false])
    await page.evaluate(() => window.phone.offline())
    await attempt(page, 'Network')
    await outcome(page).toBe('none')
    await attempt(page, 'Dial')
    await attempt(page, 'Text message')
    expect(await page.evaluate(() => window.phone.handedOver)).toEqual([
      'tel:+86755123%23',
      'sms:?&body=Lava%20%26%20sea',
    ])
  },
  phone,
)

story(
  'a policy stands in a frame without reach into the app, in the language that was chosen',
  async ({ page }) => {
    const frame = page.locator('iframe')
    expect(await frame.getAttribute('src')).toMatch(/booking-policy-ja-jp\.html$/)
    expect(await frame.getAttribute('sandbox')).not.toContain('allow-same-origin')
    await page.frameLocator('iframe').getByRole('heading', { name: 'Booking Policy' }).waitFor()
    await page.goBack()
    await page.locator('.tabbar').waitFor()
  },
  {
    at: 'pages/common/agreement/web?type=2',
    stored: { systemInfo: { language: '2', currency: 'CNY', currency_val: '1' } },
  },
)

story(
  'back from an outside page leads home, whatever lies between',
  async ({ page }) => {
    await page.evaluate(() => window.phone.open('/pages/common/agreement/weburl?url=%2Fpolicy%2Fnotice.html'))
    await page.frameLocator('iframe').getByText('Notice').waitFor()
    await page.locator('[data-page$="weburl"]').locator('.bar button').click()
    await page.locator('[data-page="showcase/phone"]').waitFor({ state: 'detached' })
    expect(await page.locator('.screen:visible').getAttribute('data-page')).toBe('pages/index/index')
  },
  phone,
)

story(
  'a link for the browser is copied with a tap',
  async ({ page }) => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
    await page.getByText('https://example.com/?a=1&b=2').click()
    await page.getByText('Copied successfully').waitFor()
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://example.com/?a=1&b=2')
    await page.locator('[data-page="pages/mall/web/index"]').getByRole('button', { name: 'Close' }).click()
    await page.locator('[data-page="pages/mall/web/index"]').waitFor({ state: 'detached' })
  },
  { at: 'pages/mall/web/index?url=https%3A%2F%2Fexample.com%2F%3Fa%3D1%26b%3D2' },
)
