import { expect } from 'vitest'
import type { Page } from 'playwright-core'
import type {} from '../src/phone/play'
import { playAndroid } from './android'
import { story } from './phone'

/** The app as it runs on a phone, with its native side played: these roads are closed to a browser. */
const android = { native: playAndroid, stored: { privacyAccepted: '1' }, at: 'showcase/phone' }

const asked = (page: Page, name: string) =>
  page.evaluate(wanted => window.asked.filter(([method]) => method === wanted).map(([, options]) => options), name)
const attempt = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const outcome = (page: Page) => expect.poll(() => page.locator('output').textContent())

story(
  'a new phone asks for consent before anything else; who declines twice leaves',
  async ({ page }) => {
    await page.evaluate(() => localStorage.clear())
    await page.reload()
    await page.getByRole('button', { name: 'Decline' }).click()
    await page.getByRole('button', { name: 'Exit App' }).click()
    await expect.poll(() => asked(page, 'App.exitApp')).toHaveLength(1)
    expect(await page.locator('.screen').count()).toBe(0)
    await page.getByRole('button', { name: 'Agree and Continue' }).click()
    await page.locator('.tabbar').waitFor()
    await page.reload()
    await page.locator('.tabbar').waitFor()
  },
  android,
)

story(
  'uploads go past the web view, with the token from the locked store',
  async ({ page }) => {
    await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
    await attempt(page, 'Upload pictures')
    await outcome(page).toMatch(/^\["http.*\.png"\]$/)
    const form = (await asked(page, 'CapacitorHttp.request')).find(({ dataType }) => dataType)!
    expect((form.data as Exclude<typeof form.data, string>).map(({ key }) => key)).toEqual([
      'key',
      'name',
      'policy',
      'OSSAccessKeyId',
      'signature',
      'success_action_status',
      'callback',
      'callbackUrl',
      'file',
    ])
  },
  android,
)

story(
  'other apps answer for themselves',
  async ({ page }) => {
    await attempt(page, 'Pay with WeChat')
    await outcome(page).toBe('"cancelled"')
    await attempt(page, 'Pay with Alipay')
    await outcome(page).toBe('"failed"')
    await attempt(page, 'Dial')
    await outcome(page).toBe('false')
  },
  android,
)

story(
  'an outside page lies over the app, and is left together with its page',
  async ({ page }) => {
    await page.evaluate(() => window.phone.open('pages/common/agreement/web?type=1'))
    await expect.poll(async () => (await asked(page, 'InAppBrowser.openInWebView')).length).toBe(1)
    await page.evaluate(() => window.tell('browserClosed'))
    await page.locator('[data-page$="agreement/web"]').waitFor({ state: 'detached' })
    expect(await asked(page, 'InAppBrowser.close')).toEqual([])
  },
  android,
)

story(
  'links and the back key reach the app, and the status strip stays readable',
  async ({ page }) => {
    await page.evaluate(() => window.phone.open('pagesA/user/vip_zc/index'))
    await expect.poll(async () => (await asked(page, 'StatusBar.setStyle')).at(-1)).toEqual({ style: 'DARK' })
    await page.evaluate(() => window.tell('appUrlOpen', { url: 'vantoro://type=golf&short_code=abc' }))
    await page.locator('[data-page="pagesB/golf/noorderDetail/index"]').waitFor()
    await page.evaluate(() => window.tell('backButton'))
    await page.locator('.tabbar').waitFor()
    expect((await asked(page, 'StatusBar.setStyle')).at(-1)).toEqual({ style: 'LIGHT' })
  },
  android,
)
