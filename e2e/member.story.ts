import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { at, member, stored, story } from './phone'

const settingsPage = 'pagesA/user/set/index'

const openTab = async (page: Page) => {
  await page.getByRole('navigation').getByRole('button', { name: 'MEMBER', exact: true }).click()
  await at(page, 'pages/user/index/index')
}
const tab = (page: Page) => page.locator('[data-page="pages/user/index/index"]')

/** Each entry opens its page, and back leads to the tab. */
const follow = async (page: Page, entries: [RegExp, string][]) => {
  for (const [name, address] of entries) {
    await tab(page).getByRole('button', { name }).click()
    await at(page, address)
    await page.goBack()
    await page.locator(`[data-page="${address}"]`).waitFor({ state: 'detached' })
  }
}
const aboutUs: [RegExp, string][] = [
  [/^Feedback/, 'pagesA/user/advantge/index'],
  [/^Contact Us/, 'pagesA/user/contentus/index'],
  [/^About Vantoro/, 'pagesA/user/aboutus/index'],
]

story(
  'every entry of a member opens its page',
  async ({ page, asked }) => {
    await openTab(page)
    await page.getByText('林晓').waitFor()
    await follow(page, [
      [/^林晓/, 'pagesA/user/set-1/index'],
      [/^Setting/, settingsPage],
      [/^Gold/, 'pagesA/user/vip_zc/index'],
      [/Asian Golf Community/, 'pagesA/qlm/vip/index'],
      [/^Select Language/, 'pagesA/user/set-choose1/index'],
      [/^Select Currency/, 'pagesA/user/set-choose1/index'],
      [/^My Posts/, 'pagesG/community/myPost/index'],
      [/^Group/, 'pagesG/community/myGroup/index'],
      [/^Likes/, 'pagesG/community/myLikes/index'],
      [/^Balance/, 'pagesA/user/yueandmingxi/index'],
      [/^Points/, 'pagesA/user/my-jifen/task'],
      [/^Coupon/, 'pagesA/user/quan_tab/index'],
      [/^Notice/, 'pagesG/community/remind/index'],
      [/^My Questions/, 'pagesG/community/myQuestion/index'],
      [/^My Reviews/, 'pagesA/user/my-evaluate/index'],
      [/^Favorites/, 'pagesA/user/my-shoucang/index'],
      [/^Friends/, 'pagesA/user/my-qiuyou/index'],
      [/Receipt$/, 'pagesE/invoice/index'],
      ...aboutUs,
    ])
    expect(new URLSearchParams((await asked('BINDCID'))[0]!.body).get('cid')).toBe('browser')
    await tab(page).getByRole('button', { name: 'Share Vantoro App' }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'WeChat', exact: true }).click()
    await page.getByText('岚途高尔夫').waitFor()
  },
  { stored: member },
)

story('a guest finds the ways to sign in', async ({ page, asked }) => {
  await openTab(page)
  await follow(page, [
    [/^Phone number/, 'pagesD/login/phonenumber-login/index'],
    [/^E-mail/, 'pagesD/login/email-login/index'],
    [/^Become a Vantoro Member/, 'pagesD/login/phonenumber/index'],
    [/^登录/, settingsPage],
    ...aboutUs,
  ])
  expect(await asked('MEMBER_FINANCE_INFO')).toEqual([])
})

story('WeChat signs a member in; who has no account is asked for a phone number', async ({ page }) => {
  await openTab(page)
  const weChat = () => tab(page).getByRole('button', { name: 'WeChat' }).click()
  await weChat()
  await page.getByRole('dialog').waitFor()
  await page.goBack()
  await weChat()
  await page.getByRole('button', { name: 'Noa' }).click()
  await page.getByText('No phone number linked yet').waitFor()
  await at(page, 'pagesD/login/bangding-phone/index')
  await page.goBack()
  await weChat()
  await page.getByRole('button', { name: '林晓' }).click()
  await tab(page).getByText('Gold').waitFor()
  expect(await stored(page, 'loginStatus')).toBe(1)
})

story(
  'a refused session leaves what is known, and ways on',
  async ({ page, switches }) => {
    await switches({ USER_INFO: { refuse: 'Session expired' }, MEMBER_FINANCE_INFO: { refuse: 'Session expired' } })
    await openTab(page)
    await page.getByText('Session expired').waitFor()
    await tab(page).getByText('Lin', { exact: true }).waitFor()
    await switches({ USER_INFO: {}, MEMBER_FINANCE_INFO: {} })
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByText('林晓').waitFor()
    await page.getByText('Session expired').waitFor({ state: 'detached' })

    await switches({ MEMBER_FINANCE_INFO: { drop: true } })
    await page.getByRole('button', { name: 'HOME' }).click()
    await openTab(page)
    await page.getByRole('alert').getByRole('button', { name: 'Log out' }).click()
    await tab(page).getByRole('button', { name: 'Phone number' }).waitFor()
    expect(await stored(page, 'token')).toBeNull()
  },
  { stored: member },
)

const things = { searchHistory: [{ icon: 'golf', name: 'Sanya', url: '' }], PUSH_PAYLOAD: '' }
const systemInfo = { language: '4', currency: 'JPY', currency_val: 2 }

story(
  "signing out leaves nothing of the member, and the service's currency counts again",
  async ({ page, switches }) => {
    await switches({ CHANGE_CURRENCY: { answer: { succeed: 1, currency_code: 'XXX' } } })
    await openTab(page)
    await tab(page).getByRole('button', { name: 'Setting' }).click()
    await page.getByText('lin@example.com').waitFor()
    await page.getByRole('button', { name: 'Log out' }).click()
    await page.getByText('Logged out').waitFor()
    expect(
      await Promise.all(['token', 'userInfo', 'loginStatus', 'searchHistory'].map(key => stored(page, key))),
    ).toEqual([null, null, null, null])
    await page.locator(`[data-page="${settingsPage}"]`).waitFor({ state: 'detached' })
    await tab(page).getByRole('button', { name: 'Phone number' }).waitFor()
    await page.waitForTimeout(300)
    expect(await stored(page, 'systemInfo')).toEqual({ language: '4', currency: '', currency_val: '' })

    await switches({ CHANGE_CURRENCY: { answer: { succeed: 0, currency_code: 'HKD' } } })
    await page.getByRole('button', { name: 'HOME' }).click()
    await openTab(page)
    await expect.poll(() => stored(page, 'systemInfo')).toEqual({ language: '4', currency: 'HKD', currency_val: 3 })
  },
  { stored: { ...member, ...things, systemInfo } },
)

story(
  'a guest clears the cache, and keeps the settings',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Clear Cache' }).click()
    await page.getByText('Cache Cleared Successfully').waitFor()
    expect([await stored(page, 'searchHistory'), await stored(page, 'PUSH_PAYLOAD')]).toEqual([null, null])
    expect(await stored(page, 'systemInfo')).toEqual(systemInfo)
    expect(await page.getByRole('button', { name: /Log out|Account Deletion|Change Password|PIN/ }).count()).toBe(0)
    await page.getByRole('button', { name: 'Privacy Policy' }).click()
    await at(page, 'pages/common/agreement/weburl')
  },
  { stored: { ...things, systemInfo }, at: settingsPage },
)
