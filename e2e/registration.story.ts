import { expect } from 'vitest'
import { memberPages } from '../src/member/pages'
import { signInPages } from '../src/sign-in/pages'
import { asked, at, back, field, open, page, shown, stored, story, switches } from './phone'
import { expireCodes, sent, tap, told, type, waitAMinute, wrong } from './ways-in'

const { phoneRegister, phoneRegisterCode, emailRegister, emailRegisterCode, firstPassword } = signInPages
const code = '6-digit code'
const setPassword = async (password: string, again = password) => {
  await type('6 to 20 characters', password)
  await type('Enter it again', again)
  await tap('Done')
}

story(
  'somebody registers by phone, and the service holds their password',
  { at: memberPages.memberCentre },
  async () => {
    await page.clock.install()
    await tap('Become a Vantoro member')
    await type('Enter your phone number', '139 0000 0009')
    await tap('Next')
    await tap('Agree and continue')
    expect(asked('CHECK_REGISTER_STATUS')).toEqual([])
    await tap('Next')
    await at(phoneRegisterCode)

    const first = await sent('8613900000009')
    await type(code, wrong(first))
    await told('The code is wrong.')
    expireCodes()
    await type(code, first)
    await told('The code has expired. Please ask for a new one.')
    await back()
    await at(phoneRegister)
    await tap('Next')
    await at(phoneRegisterCode)
    await page.clock.runFor(2000)
    expect(asked('GET_SMS_LOGIN_CODE').length).toBe(1)
    await waitAMinute()
    switches({ SMS_LOGIN: { drop: 'after', times: 1 } })
    await tap('Send again')
    await expect.poll(() => asked('GET_SMS_LOGIN_CODE').length).toBe(2)
    const second = await sent('8613900000009')
    await type(code, second)
    await told('Poor network connection')
    expect(await stored('token')).toBeNull()
    await type(code, '')
    await type(code, second)
    await told('This code has been used. Please ask for a new one.')
    await back()
    await tap('Next')
    // An account was made although nobody heard of it.
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await at(signInPages.phoneSignIn)
    expect(await field('Enter your phone number').inputValue()).toBe('13900000009')
  },
)

story('a new member is signed in, with or without a password', { at: phoneRegister }, async () => {
  await page.getByRole('checkbox').click()
  await type('Enter your phone number', '13900000008')
  await tap('Next')
  await type(code, await sent('8613900000008'))
  await shown(firstPassword).getByRole('heading', { name: 'Please choose a password' }).waitFor()
  expect(await stored('loginStatus')).toBe(1)
  await back()
  await at(memberPages.memberCentre)
  await page.getByText('Vantoro 0008').waitFor()
  await open(firstPassword)
  await setPassword('sunrise-7')
  await told('Saved')
  await at(memberPages.memberCentre)
  expect(JSON.stringify(asked('REGISTER_PWD'))).not.toContain('sunrise')
})

story('somebody registers by e-mail, for the address that was checked', { at: phoneRegister }, async () => {
  const address = 'noa.b+golf@example.com'
  await page.clock.install()
  await tap('Sign up with email')
  await at(emailRegister)
  await page.getByRole('checkbox').last().click()
  await type('Enter your email address', 'lin@example.com')
  await tap('Next')
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  await type('Enter your email address', address)
  await tap('Next')
  await at(emailRegisterCode)
  const first = await sent(address, 'register')
  await type(code, wrong(first))
  await told('The code is wrong.')
  await back()
  await tap('Next')
  await at(emailRegisterCode)
  expect(asked('GET_EMAIL_CODE').length).toBe(1)
  expireCodes()
  await type(code, first)
  await told('The code has expired. Please ask for a new one.')
  await waitAMinute()
  await tap('Send again')
  await expect.poll(() => asked('GET_EMAIL_CODE').length).toBe(2)
  await type(code, await sent(address, 'register'))
  await at(firstPassword)

  await setPassword('sunrise-7', 'sunrise-8')
  await told('The passwords don’t match. Please enter them again.')
  await setPassword('short')
  await told('A password has 6 to 20 characters.')
  switches({ EMAIL_REGISTER: { drop: 'after', times: 1 } })
  await setPassword('sunrise-7')
  await told('Poor network connection')
  await tap('Done')
  await told('You are signed up')
  await at(memberPages.memberCentre)
  expect(await stored('userInfo')).toMatchObject({ email: address })
  expect(asked('EMAIL_REGISTER').map(({ account }) => account)).toEqual([address, address, address])
  expect(JSON.stringify(asked('EMAIL_REGISTER'))).not.toContain('sunrise')
  await shown(memberPages.memberCentre).getByText('noa.b+golf').waitFor()
})
