/*
 * These stories change the language and currency on the page that lists them, and compare what is
 * ticked with the `systemInfo` stored on the phone. For a guest the choice is only stored, while a
 * member's currency belongs to the account, so there the service has the last word. Both lists
 * share one page, and `listOf` picks which of them an address opens.
 */
import { expect } from 'vitest'
import { memberPages } from '../src/member/pages'
import { addressOf, asked, back, open, openTab, page, stored, story, switches } from './phone'

const listOf = (type: 'language' | 'currency') => addressOf(memberPages.languageOrCurrency, { type })
/**
 * The stored settings that the stories start from: English and South Korean won. `currency_val`
 * goes with the currency and has to change together with it.
 */
const settings = { language: '4', currency: 'KRW', currency_val: 1 }
const row = (name: string) => page.getByRole('radio', { name })
const ticked = () => page.getByRole('radio', { checked: true }).allInnerTexts()
const listClosed = () => page.getByRole('radiogroup').waitFor({ state: 'detached' })

story(
  'a new language applies at once, and stored names in the old language are cleared',
  {
    at: listOf('language'),
    stored: {
      systemInfo: settings,
      selectedGolfRegion: { id: '7', name: 'Hainan', type: 'region' },
      searchHistory: [{ icon: 'golf', name: 'Hainan', url: '' }],
    },
  },
  async () => {
    // The list fills only after it has loaded, so the ticked row is polled.
    await expect.poll(ticked).toEqual(['English'])
    await row('简体中文').click()
    await listClosed()
    expect(await page.locator('.tabbar a').allTextContents()).toEqual([
      '首页',
      '兴趣圈',
      '客服',
      '我的订单',
      '会员中心',
    ])
    expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hans')
    // Only the language differs from the settings at the start, so the currency survives the
    // change.
    expect(await stored('systemInfo')).toEqual({ ...settings, language: '1' })
    // The region stays chosen by its id, and just its name is emptied. The search history is
    // removed as a whole.
    expect(await stored('selectedGolfRegion')).toEqual({ id: '7', name: '', type: 'region' })
    expect(await stored('searchHistory')).toBeNull()
  },
)

story(
  'a guest can change the currency without a request to the service',
  { at: listOf('currency'), stored: { systemInfo: settings } },
  async () => {
    await row('US Dollar').click()
    await listClosed()
    expect(await stored('systemInfo')).toEqual({ ...settings, currency: 'USD', currency_val: 4 })
    // Without a token there is no account to change.
    expect(asked('CHANGE_CURRENCY')).toEqual([])
  },
)

// No address is given here: the page is opened inside the story, after the switch is set, so that
// its very first request is already refused.
story('a list of currencies that fails to load shows the reason, and can be retried', async () => {
  const retry = page.getByRole('button', { name: 'Try again' })
  switches({ GET_SYSTEM_CURRENCY: { refuse: 'Rates are being updated.' } })
  await open(listOf('currency'))
  await page.getByText('Rates are being updated.').waitFor()
  switches({ GET_SYSTEM_CURRENCY: { drop: true } })
  await retry.click()
  // The second request must have reached the service before the switch is cleared, or it would get
  // a normal answer and the dropped one would go untested.
  await expect.poll(() => asked('GET_SYSTEM_CURRENCY').length).toBeGreaterThan(1)
  switches({ GET_SYSTEM_CURRENCY: {} })
  await retry.click()
  await row('US Dollar').waitFor()
})

story(
  'the app has the currency of the member’s account, also after a refusal or a lost answer',
  { at: listOf('currency'), stored: { systemInfo: settings, token: 'member-1' } },
  async () => {
    // A member has to confirm the change in a dialog, which the guest above didn't see.
    const choose = async (name: string) => {
      await row(name).click()
      await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    }
    await expect.poll(ticked).toEqual(['South Korean Won (KRW)'])
    // The refusal names the account's currency, EUR. The app must take that one, neither the won
    // it had nor the yen that was asked for.
    switches({
      CHANGE_CURRENCY: { answer: { succeed: 0, reason: 'An order is still open.', currency_code: 'EUR' } },
    })
    await choose('Japanese Yen')
    await page.getByRole('dialog').filter({ hasText: 'An order is still open.' }).getByRole('button').click()
    await expect.poll(ticked).toEqual(['Euro (EUR)'])
    expect(await stored('systemInfo')).toEqual({ ...settings, currency: 'EUR', currency_val: 6 })

    // With 'after' the service makes the change and only its answer is lost. The account is then
    // in yen although the member sees a network error, and the phone catches up when the Member
    // tab is opened.
    switches({ CHANGE_CURRENCY: { drop: 'after', times: 2 } })
    await choose('Japanese Yen')
    await page.getByText('Poor network connection').waitFor()
    await back()
    await openTab('Member')
    await expect.poll(() => stored('systemInfo')).toEqual({ ...settings, currency: 'JPY', currency_val: 2 })

    // After both mishaps an ordinary change still goes through and is stored.
    await open(listOf('currency'))
    await choose('US Dollar')
    await listClosed()
    expect(asked('CHANGE_CURRENCY').at(-1)!.currency_type).toBe('USD')
    expect(await stored('systemInfo')).toEqual({ ...settings, currency: 'USD', currency_val: 4 })
  },
)
