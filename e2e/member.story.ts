import { expect } from 'vitest'
import { cardPages } from '../src/card/pages'
import { communityPages } from '../src/community/pages'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import { invoicesPages } from '../src/invoices/pages'
import type { AnyPage } from '../src/phone/pages'
import { reviewsPages } from '../src/reviews/pages'
import { signInPages } from '../src/sign-in/pages'
import {
  addressOf,
  asked,
  at,
  back,
  button,
  closed,
  hold,
  openTab,
  page,
  shown,
  stored,
  story,
  switches,
} from './phone'

const openMemberTab = async () => {
  await openTab('Member')
  await at(memberPages.memberCentre)
}
const tab = () => shown(memberPages.memberCentre)

/** Opens the page of each entry, and goes back to the tab. */
const openAll = async (entries: [RegExp, AnyPage][]) => {
  for (const [name, row] of entries) {
    await tab().getByRole('button', { name }).click()
    await at(row)
    await back()
    await closed(row)
  }
}
const aboutUs: [RegExp, AnyPage][] = [
  [/^Feedback/, memberPages.feedback],
  [/^Contact us/, memberPages.contact],
  [/^About Vantoro/, memberPages.about],
]

story('every entry of the member tab opens its page', { member: 'Lin' }, async () => {
  await openMemberTab()
  await page.getByText('林晓').waitFor()
  await openAll([
    [/^林晓/, memberPages.profile],
    [/^Settings/, memberPages.settings],
    [/^Level 2/, memberPages.levels],
    [/Asian golf community/, cardPages.holderHome],
    [/^Language/, memberPages.languageOrCurrency],
    [/^Currency/, memberPages.languageOrCurrency],
    [/^My posts/, communityPages.myPosts],
    [/^Groups/, communityPages.myGroups],
    [/^Likes/, communityPages.myLikes],
    [/^Balance/, memberPages.wallet],
    [/^Points/, memberPages.pointsTasks],
    [/^Coupon/, memberPages.couponWallet],
    [/^Notifications/, communityPages.notices],
    [/^My questions/, communityPages.myQuestions],
    [/^My reviews/, reviewsPages.myReviews],
    [/^Favorites/, memberPages.favourites],
    [/^Friends/, memberPages.friends],
    [/receipts$/, invoicesPages.invoices],
    ...aboutUs,
  ])
  expect(asked('BINDCID')[0]!.cid).toBe('browser')
  await tab().getByRole('button', { name: 'Share the Vantoro app' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'WeChat', exact: true }).click()
  await page.getByText('Vantoro Golf').waitFor()
})

story('every entry for guests opens its page', async () => {
  await openMemberTab()
  await openAll([
    [/^Phone number/, signInPages.phoneSignIn],
    [/^Email/, signInPages.emailSignIn],
    [/^Become a Vantoro member/, signInPages.phoneRegister],
    [/^Settings/, memberPages.settings],
    ...aboutUs,
  ])
  expect(asked('MEMBER_FINANCE_INFO')).toEqual([])
})

story('WeChat signs in a member, and asks for a phone number if none is linked', async () => {
  await openMemberTab()
  const weChat = () => tab().getByRole('button', { name: 'WeChat' }).click()
  await weChat()
  await page.getByRole('dialog').waitFor()
  await back()
  await weChat()
  await page.getByRole('button', { name: 'Noa' }).click()
  await page.getByText('No phone number is linked yet').waitFor()
  await at(signInPages.bindPhone)
  await back()
  await weChat()
  await page.getByRole('button', { name: '林晓' }).click()
  await tab().getByText('Level 2').waitFor()
  expect(await stored('loginStatus')).toBe(1)
})

story(
  'when the session is refused, the member tab keeps its data, and offers to retry or log out',
  { member: 'Lin' },
  async () => {
    switches({ USER_INFO: { refuse: 'Session expired' }, MEMBER_FINANCE_INFO: { refuse: 'Session expired' } })
    await openMemberTab()
    await page.getByText('Session expired').waitFor()
    await tab().getByText('Lin', { exact: true }).waitFor()
    switches({ USER_INFO: {}, MEMBER_FINANCE_INFO: {} })
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByText('林晓').waitFor()
    await page.getByText('Session expired').waitFor({ state: 'detached' })

    switches({ MEMBER_FINANCE_INFO: { drop: true } })
    await page.getByRole('button', { name: 'Home' }).click()
    await openMemberTab()
    await page.getByRole('alert').getByRole('button', { name: 'Log out' }).click()
    await tab().getByRole('button', { name: 'Phone number' }).waitFor()
    expect(await stored('token')).toBeNull()
  },
)

story(
  'leaving a page that is waiting for an answer unblocks the app',
  { member: 'Lin', at: addressOf(memberPages.languageOrCurrency, { type: 'currency' }) },
  async () => {
    const late = hold('CHANGE_CURRENCY')
    await page.getByRole('radio', { name: 'JPY' }).click()
    await page.getByRole('dialog').getByRole('button').last().click()
    await page.getByText('Processing').waitFor()
    await back()
    await closed(memberPages.languageOrCurrency)
    await page.getByText('Processing').waitFor({ state: 'detached' })
    await late()
  },
)

story('every setting of a member opens its page', { member: 'Lin', at: memberPages.settings }, async () => {
  for (const [name, row] of [
    ['Language', memberPages.languageOrCurrency],
    ['Choose currency', memberPages.languageOrCurrency],
    ['Delete account', memberPages.closeAccount],
    ['Change password', signInPages.changePassword],
    [/PIN/, cardPages.payPassword],
  ] as const) {
    await button(name).click()
    await at(row)
    await back()
    await at(memberPages.settings)
  }
})

const storedData = { searchHistory: [{ icon: 'golf', name: 'Sanya', url: '' }], PUSH_PAYLOAD: '' }
const systemInfo = { language: '4', currency: 'JPY', currency_val: 2 }

story(
  'signing out removes the data of the member, and resets the currency to that of the service',
  { member: 'Lin', stored: { ...storedData, systemInfo } },
  async () => {
    switches({ CHANGE_CURRENCY: { drop: true } })
    await openMemberTab()
    await tab().getByRole('button', { name: 'Settings' }).click()
    await page.getByText('lin@example.com').waitFor()
    await page.getByRole('button', { name: 'Log out' }).click()
    await page.getByText('Logged out').waitFor()
    expect(await Promise.all(['token', 'userInfo', 'loginStatus', 'searchHistory'].map(key => stored(key)))).toEqual([
      null,
      null,
      null,
      null,
    ])
    await closed(memberPages.settings)
    await tab().getByRole('button', { name: 'Phone number' }).waitFor()
    await page.waitForTimeout(300)
    expect(await stored('systemInfo')).toEqual({ language: '4', currency: '', currency_val: '' })

    switches({ CHANGE_CURRENCY: { answer: { succeed: 0, currency_code: 'HKD' } } })
    await page.getByRole('button', { name: 'Home' }).click()
    await openMemberTab()
    await expect.poll(() => stored('systemInfo')).toEqual({ language: '4', currency: 'HKD', currency_val: 3 })
  },
)

story(
  'clearing the cache keeps the settings',
  { stored: { ...storedData, systemInfo }, at: memberPages.settings },
  async () => {
    await page.getByRole('button', { name: 'Clear cache' }).click()
    await page.getByText('Cache cleared').waitFor()
    expect([await stored('searchHistory'), await stored('PUSH_PAYLOAD')]).toEqual([null, null])
    expect(await stored('systemInfo')).toEqual(systemInfo)
    expect(await page.getByRole('button', { name: /Log out|Delete account|Change password|PIN/ }).count()).toBe(0)
    await page.getByRole('button', { name: 'Privacy policy' }).click()
    await at(homePages.webAddress)
  },
)
