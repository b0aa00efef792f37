import { expect } from 'vitest'
import type { Page } from 'playwright-core'
import type {} from '../src/phone/play'
import { stored, story } from './phone'

const showing = (page: Page, address: string) => page.locator(`[data-page="${address}"]:not([inert])`).waitFor()
const push = (page: Page, payload: string, kind: 'click' | 'receive' = 'click') =>
  page.evaluate(([text, how]) => window.phone.push(text, how), [payload, kind] as const)
const comeToFront = (page: Page, front: boolean) =>
  page.evaluate(shown => {
    Object.defineProperty(document, 'hidden', { value: !shown, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, front)

story(
  "the first start takes the phone's language",
  async ({ page }) => {
    expect(await stored(page, 'systemInfo')).toEqual({ language: '8', currency: 'CNY', currency_val: '1' })
    expect(await page.locator('html').getAttribute('lang')).toBe('fr')
  },
  { locale: 'fr-FR' },
)

const signedOut = { language: '3', currency: '', currency_val: '' }
story(
  'a later start leaves the settings as they are',
  async ({ page }) => {
    expect(await stored(page, 'systemInfo')).toEqual(signedOut)
    expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hant')
  },
  { stored: { systemInfo: signedOut } },
)

const [course, hotel, order] = [
  'pagesB/golf/ball-item/index',
  'pagesC/hotel/hotelproitem/index',
  'pagesB/golf/noorderDetail/index',
]

story(
  'a push message takes the place of the page, and back leads home',
  async ({ page }) => {
    await push(page, 'url_type=12&url_id=7', 'receive')
    await showing(page, hotel)
    expect(await stored(page, 'PUSH_PAYLOAD')).toBe(`/${hotel}?hotel_id=7`)
    await page.getByRole('button', { name: 'return' }).first().click()
    await showing(page, 'pages/index/index')
    expect(await stored(page, 'PUSH_PAYLOAD')).toBeNull()
    await push(page, 'url_type=12&url_id=7')
    await push(page, 'url_type=0')
    expect(await stored(page, 'PUSH_PAYLOAD')).toBe('')
  },
  { at: `${course}?golf_course_id=1` },
)

story('a link opens its order once, and the launch advert does not wait for the next show', async ({ page }) => {
  await page.evaluate(() => window.phone.openLink('vantoro://type=golf&short_code=abc'))
  await showing(page, order)
  await page.evaluate(() => window.phone.open('pagesA/user/set-choose1/index?type=language'))
  await page.getByRole('radiogroup').waitFor()
  await comeToFront(page, false)
  expect(await stored(page, 'loadExecution')).toBeNull()
  await comeToFront(page, true)
  await page.getByRole('radiogroup').waitFor()
  expect(await stored(page, 'PUSH_PAYLOAD')).toBe(`/${order}?short_code=abc`)
})
