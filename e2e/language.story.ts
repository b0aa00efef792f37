import { expect } from 'vitest'
import type { Page } from 'playwright-core'
import { stored, story } from './phone'

const choice = 'pagesA/user/set-choose1/index?type='
const settings = { language: '4', currency: 'KRW', currency_val: 1 }
const row = (page: Page, name: string) => page.getByRole('radio', { name })
const ticked = (page: Page) => page.getByRole('radio', { checked: true }).allTextContents()
const closed = (page: Page) => page.getByRole('radiogroup').waitFor({ state: 'detached' })

story(
  'another language takes effect at once, and names in the old one are forgotten',
  async ({ page }) => {
    await expect.poll(() => ticked(page)).toEqual(['English'])
    await row(page, '简体中文').click()
    await closed(page)
    expect(await page.locator('.tabbar a').allTextContents()).toEqual([
      '首页',
      '兴趣圈',
      '客服',
      '我的订单',
      '会员中心',
    ])
    expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hans')
    expect(await stored(page, 'systemInfo')).toEqual({ ...settings, language: '1' })
    expect(await stored(page, 'selectedGolfRegion')).toEqual({ id: '7', name: '', type: 'region' })
    expect(await stored(page, 'searchHistory')).toBeNull()
  },
  {
    at: choice + 'language',
    stored: {
      systemInfo: settings,
      selectedGolfRegion: { id: '7', name: 'Hainan', type: 'region' },
      searchHistory: [{ icon: 'golf', name: 'Hainan', url: '' }],
    },
  },
)

story(
  'a guest changes the currency without asking anybody',
  async ({ page, asked }) => {
    await row(page, 'US Dollar').click()
    await closed(page)
    expect(await stored(page, 'systemInfo')).toEqual({ ...settings, currency: 'USD', currency_val: 4 })
    expect(await asked('CHANGE_CURRENCY')).toEqual([])
  },
  { at: choice + 'currency', stored: { systemInfo: settings } },
)

story(
  "a member's account has to agree to another currency",
  async ({ page, asked, switches }) => {
    const wish = async () => {
      await row(page, 'Japanese Yen').click()
      await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    }
    await expect.poll(() => ticked(page)).toEqual(['South Korean Won(KRW)'])
    await switches({
      CHANGE_CURRENCY: { answer: { succeed: 0, reason: 'An order is still open.', currency_code: 'EUR' } },
    })
    await wish()
    await page.getByRole('dialog').filter({ hasText: 'An order is still open.' }).getByRole('button').click()
    await expect.poll(() => ticked(page)).toEqual(['Euro(EUR)'])

    await switches({ CHANGE_CURRENCY: { drop: true } })
    await wish()
    await page.getByText('Poor network connection').waitFor()
    expect(await stored(page, 'systemInfo')).toEqual(settings)

    await switches({ CHANGE_CURRENCY: {} })
    await wish()
    await closed(page)
    expect(new URLSearchParams((await asked('CHANGE_CURRENCY')).at(-1)!.body).get('currency_type')).toBe('JPY')
    expect(await stored(page, 'systemInfo')).toEqual({ ...settings, currency: 'JPY', currency_val: 2 })
  },
  { at: choice + 'currency', stored: { systemInfo: settings, token: 'member-1' } },
)

story('the list of currencies can be asked for again', async ({ page, switches }) => {
  await switches({ GET_SYSTEM_CURRENCY: { drop: true } })
  await page.evaluate(address => {
    window.phone.open(address)
  }, choice + 'currency')
  const again = page.getByRole('button', { name: 'Try again' })
  await again.waitFor()
  await switches({ GET_SYSTEM_CURRENCY: {} })
  await again.click()
  await row(page, 'Euro').waitFor()
})
