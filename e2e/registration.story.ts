/*
 * Registers new members by phone and by email, including codes that are wrong, expired or used and
 * answers that get lost. The phone stories sign in with the code and offer a password afterwards,
 * while the email story needs the password to finish. The clock of the page is replaced where a
 * story has to pass the minute before another code can be asked for. Codes are read from the
 * sandbox with `codeSentTo`, so a request for a code has to come first.
 */
import { expect } from 'vitest'
import { memberPages } from '../src/member/pages'
import { signInPages } from '../src/sign-in/pages'
import { asked, at, back, field, open, page, shown, stored, story, switches } from './phone'
import { expireCodes, codeSentTo, tap, seeMessage, type, waitAMinute, wrongCode } from './sign-in'

const { phoneRegister, phoneRegisterCode, emailRegister, emailRegisterCode, firstPassword } = signInPages
const codeField = '6-digit code'
/**
 * With one argument the same password is typed twice; a second one is given only to make them
 * differ.
 */
const setPassword = async (password: string, again = password) => {
  await type('6 to 20 characters', password)
  await type('Enter it again', again)
  await tap('Done')
}

story(
  'wrong, expired and used codes are reported; if the account exists already, registration leads to sign-in',
  { at: memberPages.memberCentre },
  async () => {
    await page.clock.install()
    await tap('Become a Vantoro member')
    await type('Enter your phone number', '139 0000 0009')
    await tap('Next')
    await tap('Agree and continue')
    // Agreeing in the dialog only accepts the terms. Nothing has been asked of the service yet,
    // and "Next" has to be tapped again.
    expect(asked('CHECK_REGISTER_STATUS')).toEqual([])
    await tap('Next')
    await at(phoneRegisterCode)

    const first = await codeSentTo('8613900000009')
    await type(codeField, wrongCode(first))
    await seeMessage('The code is wrong.')
    expireCodes()
    await type(codeField, first)
    await seeMessage('The code has expired. Please ask for a new one.')
    await back()
    await at(phoneRegister)
    await tap('Next')
    await at(phoneRegisterCode)
    // Gives a second request for a code time to show up, so that the count of 1 means something:
    // returning within the minute must not send another code.
    await page.clock.runFor(2000)
    expect(asked('GET_SMS_LOGIN_CODE').length).toBe(1)
    await waitAMinute()
    // Set before the code is typed, as a complete code is sent without a further tap. The account
    // is created, but the phone gets no token.
    switches({ SMS_LOGIN: { drop: 'after', times: 1 } })
    await tap('Send again')
    await expect.poll(() => asked('GET_SMS_LOGIN_CODE').length).toBe(2)
    const second = await codeSentTo('8613900000009')
    await type(codeField, second)
    await seeMessage('Poor network connection')
    expect(await stored('token')).toBeNull()
    // The field is emptied first, so that entering the same code is a change and is tried again.
    await type(codeField, '')
    await type(codeField, second)
    await seeMessage('This code has been used. Please ask for a new one.')
    await back()
    await tap('Next')
    // The service has created the account, although its answer was lost.
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await at(signInPages.phoneSignIn)
    expect(await field('Enter your phone number').inputValue()).toBe('13900000009')
  },
)

story('a new member is signed in at once, and choosing a password is optional', { at: phoneRegister }, async () => {
  await page.getByRole('checkbox').click()
  await type('Enter your phone number', '13900000008')
  await tap('Next')
  await type(codeField, await codeSentTo('8613900000008'))
  await shown(firstPassword).getByRole('heading', { name: 'Please choose a password' }).waitFor()
  // The member is signed in before a password exists, which is why going back here leads to the
  // member centre.
  expect(await stored('loginStatus')).toBe(1)
  await back()
  await at(memberPages.memberCentre)
  // The first name shown ends with the last four digits of the phone number, 0008.
  await page.getByText('Vantoro 0008').waitFor()
  await open(firstPassword)
  await setPassword('sunrise-7')
  await seeMessage('Saved')
  await at(memberPages.memberCentre)
  // Checks that the password does not appear in the request as it was typed.
  expect(JSON.stringify(asked('REGISTER_PWD'))).not.toContain('sunrise')
})

story(
  'registration by email checks the address and the password, and continues after a lost answer',
  { at: phoneRegister },
  async () => {
    // The dot and the plus sign are there on purpose: the requests checked at the end must carry
    // the address unchanged.
    const address = 'noa.b+golf@example.com'
    await page.clock.install()
    await tap('Sign up with email')
    await at(emailRegister)
    await page.getByRole('checkbox').last().click()
    await type('Enter your email address', 'lin@example.com')
    await tap('Next')
    // This address already belongs to a member, so a dialog comes up. Cancelling stays on the
    // page, where another address can be entered.
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
    await type('Enter your email address', address)
    await tap('Next')
    await at(emailRegisterCode)
    const first = await codeSentTo(address, 'register')
    await type(codeField, wrongCode(first))
    await seeMessage('The code is wrong.')
    await back()
    await tap('Next')
    await at(emailRegisterCode)
    expect(asked('GET_EMAIL_CODE').length).toBe(1)
    expireCodes()
    await type(codeField, first)
    await seeMessage('The code has expired. Please ask for a new one.')
    await waitAMinute()
    await tap('Send again')
    await expect.poll(() => asked('GET_EMAIL_CODE').length).toBe(2)
    await type(codeField, await codeSentTo(address, 'register'))
    await at(firstPassword)

    await setPassword('sunrise-7', 'sunrise-8')
    await seeMessage('The passwords don’t match. Please enter them again.')
    await setPassword('short')
    await seeMessage('A password has 6 to 20 characters.')
    // Set after the two rejected passwords, so it meets the first valid one. Tapping "Done" again
    // then completes the registration without typing the password anew.
    switches({ EMAIL_REGISTER: { drop: 'after', times: 1 } })
    await setPassword('sunrise-7')
    await seeMessage('Poor network connection')
    await tap('Done')
    await seeMessage('You are signed up')
    await at(memberPages.memberCentre)
    expect(await stored('userInfo')).toMatchObject({ email: address })
    expect(asked('EMAIL_REGISTER').map(({ account }) => account)).toEqual([address, address, address])
    expect(JSON.stringify(asked('EMAIL_REGISTER'))).not.toContain('sunrise')
    await shown(memberPages.memberCentre).getByText('noa.b+golf').waitFor()
  },
)
