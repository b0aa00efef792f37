import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import type { AnyPage } from '../src/phone/pages'
import { signInPages } from '../src/sign-in/pages'
import { addressOf, asked, at, back, hold, open, page, shown, stored, story, switches } from './phone'
import { logIn } from './sign-in'

const signInPage = signInPages.phoneSignIn
const numberField = () => page.getByLabel('Enter your phone number', { exact: true })
const passwordField = () => page.getByLabel('Password', { exact: true })
const diallingCode = (code: string) => page.getByRole('button', { name: `Choose a country or region, +${code}` })
const logInButton = () => page.getByRole('button', { name: 'Log in', exact: true })

const fill = async (password = 'golf-2027') => {
  await numberField().fill('13800000001')
  await passwordField().fill(password)
}

story('signing in returns to the previous page, and the password is not stored', async () => {
  await open(golfPages.golfHome)
  await open(signInPage)
  await logIn()
  await at(golfPages.golfHome)
  expect(await stored('loginStatus')).toBe(1)
  expect(await stored('userInfo')).toMatchObject({ mobile_phone: '13800000001' })
  expect(await stored('open_id')).toBe('openid-sandbox')
  const fields = asked('LOGIN')[0]!
  expect(fields).toMatchObject({ account: '8613800000001', password: 'golf-2027', authCode: '', uuid: '' })
  expect(
    await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, location.href])),
  ).not.toContain('golf-2027')
})

story(
  'signing in after registration opens the member tab',
  { at: addressOf(signInPage, { type: 'register' }) },
  async () => {
    await logIn()
    await at(memberPages.memberCentre)
  },
)

story(
  'signing in opens the member tab when there is no page to return to',
  { stored: { PUSH_PAYLOAD: addressOf(signInPage) } },
  async () => {
    await logIn()
    await at(memberPages.memberCentre)
  },
)

story(
  'a new dialling code keeps the typed number, and both are remembered',
  { at: signInPage, stored: { _input_phone: '13700000000' } },
  async () => {
    expect(await numberField().inputValue()).toBe('13700000000')
    expect(await logInButton().isDisabled()).toBe(true)
    await numberField().fill('7700900003')
    await diallingCode('86').click()
    await page.getByRole('button', { name: 'United Kingdom +44' }).click()
    await diallingCode('44').waitFor()
    expect(await numberField().inputValue()).toBe('7700900003')
    await passwordField().fill('golf-2027')
    await page.getByRole('button', { name: 'Delete' }).last().click()
    expect(await logInButton().isDisabled()).toBe(true)
    await passwordField().fill('golf-2027')
    await passwordField().press('Enter')
    await at(homePages.home)
    expect(asked('LOGIN')[0]!.account).toBe('447700900003')
    await open(signInPage)
    await diallingCode('44').waitFor()
    expect(await numberField().inputValue()).toBe('7700900003')
  },
)

story('a pasted phone number brings its country code', { at: signInPage }, async () => {
  await numberField().fill('+44 (0)7700 900003')
  await diallingCode('44').waitFor()
  expect(await numberField().inputValue()).toBe('7700900003')
})

story('a failed sign-in shows the reason, keeps the entries, and can be retried', { at: signInPage }, async () => {
  const seeError = (text: string) => page.getByRole('alert').getByText(text).waitFor()
  const expectNoSession = async () =>
    expect([await stored('userInfo'), await stored('loginStatus'), await stored('token')]).toEqual([null, null, null])
  await fill('wrong')
  await logInButton().click()
  await seeError('The account or the password is wrong.')
  await fill()

  switches({ LOGIN: { drop: true } })
  await logInButton().click()
  await seeError('Poor network connection')
  switches({ LOGIN: {}, USER_INFO: { refuse: 'This account is blocked.' } })
  await logInButton().click()
  await seeError('This account is blocked.')
  await expectNoSession()

  switches({ USER_INFO: {}, GET_SESSION_ID: { drop: true } })
  const late = hold('LOGIN')
  const before = asked('LOGIN').length
  await logInButton().click()
  await logInButton().press('Enter')
  await passwordField().press('Enter')
  await late()
  await at(homePages.home)
  expect(asked('LOGIN').length).toBe(before + 1)
})

story('leaving the page cancels a running sign-in', { at: signInPage }, async () => {
  const late = hold('LOGIN')
  const overlay = page.locator('.loading')
  await logIn()
  await overlay.waitFor()
  await back()
  await at(homePages.home)
  await overlay.waitFor({ state: 'detached' })
  await late()
  expect(await stored('token')).toBeNull()
})

story(
  'the links to other sign-in methods open their pages, and registration replaces the page',
  { at: signInPage },
  async () => {
    const links: [string, AnyPage][] = [
      ['Forgot password?', signInPages.forgotPassword],
      ['Log in by text message', signInPages.codeSignIn],
      ['Log in with email', signInPages.emailSignIn],
    ]
    for (const [name, row] of links) {
      await page.getByRole('button', { name, exact: true }).click()
      await at(row)
      await back()
      await at(signInPage)
    }
    await shown(signInPage).getByRole('button', { name: 'Become a Vantoro member' }).click()
    await at(signInPages.phoneRegister)
    await back()
    await at(homePages.home)
  },
)

story(
  'a number can be corrected in the middle, and a search finds countries before the keyboard has finished the word',
  { at: signInPage },
  async () => {
    await numberField().fill('13801')
    await numberField().press('ArrowLeft')
    await numberField().pressSequentially('000234')
    expect(await numberField().inputValue()).toBe('13800002341')

    await diallingCode('86').click()
    await page.getByRole('textbox', { name: 'Search' }).click()
    const phone = await page.context().newCDPSession(page)
    await phone.send('Input.imeSetComposition', { text: 'Germ', selectionStart: 4, selectionEnd: 4 })
    await page.locator('mark', { hasText: 'Germ' }).waitFor()
  },
)

story('countries can be searched by name, and a failed list can be retried', { at: signInPage }, async () => {
  switches({ GET_COUNTRY_PHONE_CODE: { drop: true } })
  await diallingCode('86').click()
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  switches({ GET_COUNTRY_PHONE_CODE: {} })
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByRole('textbox', { name: 'Search' }).fill('an')
  expect(await page.locator('mark').first().innerText()).toBe('an')
  await page.getByRole('textbox', { name: 'Search' }).fill('<b>')
  await page.getByText('Nothing found').waitFor()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByText('Popular countries and regions').waitFor()
  await back()
  await diallingCode('86').waitFor()
})
