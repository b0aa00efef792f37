import { expect } from 'vitest'
import { memberPages } from '../src/member/pages'
import { addressOf, asked, open, page, stored, story, switches } from './phone'

const choice = (type: 'language' | 'currency') => addressOf(memberPages.languageOrCurrency, { type })
const settings = { language: '4', currency: 'KRW', currency_val: 1 }
const row = (name: string) => page.getByRole('radio', { name })
const ticked = () => page.getByRole('radio', { checked: true }).allInnerTexts()
const chosen = () => page.getByRole('radiogroup').waitFor({ state: 'detached' })

story(
  'another language takes effect at once, and names in the old one are forgotten',
  {
    at: choice('language'),
    stored: {
      systemInfo: settings,
      selectedGolfRegion: { id: '7', name: 'Hainan', type: 'region' },
      searchHistory: [{ icon: 'golf', name: 'Hainan', url: '' }],
    },
  },
  async () => {
    await expect.poll(() => ticked()).toEqual(['English'])
    await row('简体中文').click()
    await chosen()
    expect(await page.locator('.tabbar a').allTextContents()).toEqual([
      '首页',
      '兴趣圈',
      '客服',
      '我的订单',
      '会员中心',
    ])
    expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hans')
    expect(await stored('systemInfo')).toEqual({ ...settings, language: '1' })
    expect(await stored('selectedGolfRegion')).toEqual({ id: '7', name: '', type: 'region' })
    expect(await stored('searchHistory')).toBeNull()
  },
)

story(
  'a guest changes the currency without asking anybody',
  { at: choice('currency'), stored: { systemInfo: settings } },
  async () => {
    await row('US Dollar').click()
    await chosen()
    expect(await stored('systemInfo')).toEqual({ ...settings, currency: 'USD', currency_val: 4 })
    expect(asked('CHANGE_CURRENCY')).toEqual([])
  },
)

story('a list of currencies that is refused says why, and comes at the next try', async () => {
  switches({ GET_SYSTEM_CURRENCY: { answer: { succeed: 0, reason: 'Rates are being updated.' } } })
  await open(choice('currency'))
  await page.getByText('Rates are being updated.').waitFor()
  switches({ GET_SYSTEM_CURRENCY: {} })
  await page.getByRole('button', { name: 'Try again' }).click()
  await row('US Dollar').waitFor()
})

story(
  "a member's account has to agree to another currency",
  { at: choice('currency'), stored: { systemInfo: settings, token: 'member-1' } },
  async () => {
    const wish = async () => {
      await row('Japanese Yen').click()
      await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    }
    await expect.poll(() => ticked()).toEqual(['South Korean Won (KRW)'])
    switches({
      CHANGE_CURRENCY: { answer: { succeed: 0, reason: 'An order is still open.', currency_code: 'EUR' } },
    })
    await wish()
    await page.getByRole('dialog').filter({ hasText: 'An order is still open.' }).getByRole('button').click()
    await expect.poll(() => ticked()).toEqual(['Euro (EUR)'])

    switches({ CHANGE_CURRENCY: { drop: true } })
    await wish()
    await page.getByText('Poor network connection').waitFor()
    expect(await stored('systemInfo')).toEqual(settings)

    switches({ CHANGE_CURRENCY: {} })
    await wish()
    await chosen()
    expect(asked('CHANGE_CURRENCY').at(-1)!.currency_type).toBe('JPY')
    expect(await stored('systemInfo')).toEqual({ ...settings, currency: 'JPY', currency_val: 2 })
  },
)

story('the list of currencies can be asked for again', async () => {
  switches({ GET_SYSTEM_CURRENCY: { drop: true } })
  await open(choice('currency'))
  const again = page.getByRole('button', { name: 'Try again' })
  await again.waitFor()
  switches({ GET_SYSTEM_CURRENCY: {} })
  await again.click()
  await row('Euro').waitFor()
})
