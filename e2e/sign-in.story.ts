import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { at, stored, story } from './phone'

const signInPage = 'pagesD/login/phonenumber-login/index'
const numberField = (page: Page) => page.getByLabel('Enter phone number')
const passwordField = (page: Page) => page.getByLabel('Password', { exact: true })
const diallingCode = (page: Page, code: string) =>
  page.getByRole('button', { name: `Select a country or region, +${code}` })
const button = (page: Page) => page.getByRole('button', { name: 'Log in', exact: true })

const fill = async (page: Page, password = 'golf-2027') => {
  await numberField(page).fill('13800000001')
  await passwordField(page).fill(password)
}
const signIn = async (page: Page) => {
  await fill(page)
  await button(page).click()
}

story('a sign-in leads back to the page that asked for it', async ({ page, asked }) => {
  await page.evaluate(address => {
    window.phone.open('pagesB/golf/booklists/index')
    setTimeout(() => window.phone.open(address))
  }, signInPage)
  await signIn(page)
  await at(page, 'pagesB/golf/booklists/index')
  expect(await stored(page, 'loginStatus')).toBe(1)
  expect(await stored(page, 'userInfo')).toMatchObject({ mobile_phone: '13800000001' })
  expect(await stored(page, 'open_id')).toBe('openid-sandbox')
  const fields = Object.fromEntries(new URLSearchParams((await asked('LOGIN'))[0]!.body))
  expect(fields).toMatchObject({ account: '8613800000001', password: 'golf-2027', authCode: '', uuid: '' })
  expect(
    await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, location.href])),
  ).not.toContain('golf-2027')
})

story(
  'whoever came from the registration goes on to the member centre',
  async ({ page }) => {
    await signIn(page)
    await at(page, 'pages/user/index/index')
  },
  { at: signInPage + '?type=register' },
)

story(
  'from the only page it leads there too',
  async ({ page }) => {
    await signIn(page)
    await at(page, 'pages/user/index/index')
  },
  { stored: { PUSH_PAYLOAD: '/' + signInPage } },
)

story(
  'another country changes the code alone; what was typed stays',
  async ({ page, asked }) => {
    expect(await numberField(page).inputValue()).toBe('13700000000')
    expect(await button(page).isDisabled()).toBe(true)
    await numberField(page).fill('7700900003')
    await diallingCode(page, '86').click()
    await page.getByRole('button', { name: 'United Kingdom +44' }).click()
    await diallingCode(page, '44').waitFor()
    expect(await numberField(page).inputValue()).toBe('7700900003')
    await passwordField(page).fill('golf-2027')
    await page.getByRole('button', { name: 'Delete' }).last().click()
    expect(await button(page).isDisabled()).toBe(true)
    await passwordField(page).fill('golf-2027')
    await passwordField(page).press('Enter')
    await at(page, 'pages/index/index')
    expect(new URLSearchParams((await asked('LOGIN'))[0]!.body).get('account')).toBe('447700900003')
  },
  { at: signInPage, stored: { _input_phone: '13700000000' } },
)

story(
  'however a sign-in fails, the person hears why and can try again with what they typed',
  async ({ page, switches, asked }) => {
    const toast = (text: string) => page.getByRole('status').getByText(text).waitFor()
    const noSession = async () =>
      expect([await stored(page, 'userInfo'), await stored(page, 'loginStatus'), await stored(page, 'token')]).toEqual([
        null,
        null,
        null,
      ])
    await fill(page, 'wrong')
    await button(page).click()
    await toast('The account or the password is wrong.')
    await fill(page)

    await switches({ LOGIN: { drop: true } })
    await button(page).click()
    await toast('Poor network connection')
    await switches({ LOGIN: {}, USER_INFO: { refuse: 'This account is blocked.' } })
    await button(page).click()
    await toast('This account is blocked.')
    await noSession()

    await switches({ USER_INFO: {}, GET_SESSION_ID: { drop: true }, LOGIN: { delay: 400 } })
    const before = (await asked('LOGIN')).length
    await button(page).click()
    await button(page).press('Enter')
    await passwordField(page).press('Enter')
    await at(page, 'pages/index/index')
    expect((await asked('LOGIN')).length).toBe(before + 1)
  },
  { at: signInPage },
)

story(
  'whoever leaves while it runs is not signed in later',
  async ({ page, switches }) => {
    await switches({ LOGIN: { delay: 1500 } })
    const overlay = page.locator('.loading')
    await signIn(page)
    await overlay.waitFor()
    await page.goBack()
    await at(page, 'pages/index/index')
    await overlay.waitFor({ state: 'detached', timeout: 1000 })
    await page.waitForTimeout(1500)
    expect(await stored(page, 'token')).toBeNull()
  },
  { at: signInPage },
)

story(
  "the other ways in open, or take the page's place",
  async ({ page }) => {
    const ways: [string, string][] = [
      ['Forgot password?', 'pagesD/login/modifyPassword/index'],
      ['Login by SMS', 'pagesD/login/sms-login/index'],
      ['Login with email', 'pagesD/login/email-login/index'],
    ]
    for (const [name, address] of ways) {
      await page.getByRole('button', { name, exact: true }).click()
      await at(page, address)
      await page.goBack()
      await at(page, signInPage)
    }
    await page.getByRole('button', { name: 'Become a Vantoro Member' }).click()
    await at(page, 'pagesD/login/phonenumber/index')
    await page.goBack()
    await at(page, 'pages/index/index')
  },
  { at: signInPage },
)

story(
  'countries are searched by name and come again after a silence',
  async ({ page, switches }) => {
    await switches({ GET_COUNTRY_PHONE_CODE: { drop: true } })
    await diallingCode(page, '86').click()
    await page.getByRole('button', { name: 'Try again' }).waitFor()
    await switches({ GET_COUNTRY_PHONE_CODE: {} })
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByRole('textbox', { name: 'Search' }).fill('an')
    expect(await page.locator('mark').first().innerText()).toBe('an')
    await page.getByRole('textbox', { name: 'Search' }).fill('<b>')
    await page.getByText('No data now').waitFor()
    await page.getByRole('button', { name: 'Delete' }).click()
    await page.getByText('Hot countries/regions').waitFor()
    await page.goBack()
    await diallingCode(page, '86').waitFor()
  },
  { at: signInPage },
)
