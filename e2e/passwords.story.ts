/*
 * Walks through the ways in which a password changes: reset with a code sent to a phone number or
 * an email address, or changed in the settings with the current password. All stories but the one
 * by email go on to log in with the new password, which proves that the service has taken it over.
 * Two of them lose a request or its answer, to reach the case in which the app cannot know whether
 * the change was made.
 */
import { expect } from 'vitest'
import { memberPages } from '../src/member/pages'
import { signInPages } from '../src/sign-in/pages'
import { asked, at, open, page, stored, story, switches } from './phone'
import { expireCodes, logIn, codeSentTo, tap, seeMessage, type, waitAMinute, wrongCode } from './sign-in'

const logInWith = (password: string) => logIn(undefined, password)
const newPassword = async (password: string) => {
  await type('Enter a new password', password)
  await type('Enter the new password again', password)
}

story('a forgotten password can be reset with a code', { at: signInPages.phoneSignIn }, async () => {
  // Takes over the page's timers before the countdown for the next code starts, so that the story
  // can move through it without waiting.
  await page.clock.install()
  await tap('Forgot password?')
  await tap('Use your registered phone number')
  await tap('Get code')
  await seeMessage('Please enter your phone number')
  await type('Enter your phone number', '13800000001')
  await tap('Get code')
  const first = await codeSentTo('8613800000001', 'reset')
  await page.getByRole('button', { name: '59s' }).waitFor()

  const reset = () => tap('Reset password')
  await type('Verification code', wrongCode(first))
  await newPassword('sunset-8')
  await reset()
  await seeMessage('The code is wrong.')
  expireCodes()
  await type('Verification code', first)
  await reset()
  await seeMessage('The code has expired. Please ask for a new one.')
  // The button counts down from 59s after a request, so the next code can be asked for only once
  // that time is over.
  await waitAMinute()
  await tap('Get code')
  // Without this wait, the lookup below could run before the second request has arrived and pick
  // up the expired first code.
  await expect.poll(() => asked('USER_GET_VERIFYCODE').length).toBe(2)
  const second = await codeSentTo('8613800000001', 'reset')
  await type('Verification code', second)
  // Only the next reset is lost. The app cannot tell whether it was carried out, so it warns;
  // after `Cancel`, the same code still works for another try.
  switches({ USER_RESET_PWD: { drop: true, times: 1 } })
  await reset()
  await page.getByText('Your new password may already be saved.').waitFor()
  await tap('Cancel')
  await reset()
  await seeMessage('Your password has been changed.')
  await at(memberPages.memberCentre)
  await open(signInPages.phoneSignIn)
  await logInWith('golf-2027')
  await seeMessage('The account or the password is wrong.')
  await logInWith('sunset-8')
  await at(memberPages.memberCentre)
})

story('a forgotten password can be reset by email', { at: signInPages.emailSignIn }, async () => {
  await tap('Forgot password?')
  await tap('Use your registered email address')
  await type('Enter your email address', 'lin@example')
  await tap('Get code')
  await seeMessage('valid email')
  await type('Enter your email address', 'lin@example.com')
  await tap('Get code')
  await type('Verification code', await codeSentTo('lin@example.com', 'reset'))
  await newPassword('sunset-8')
  await tap('Reset password')
  await at(memberPages.memberCentre)
})

story('changing the password signs the member out', { member: 'Lin', at: memberPages.settings }, async () => {
  await tap('Change password')
  await type('Enter your current password', 'guessed')
  await newPassword('sunset-8')
  await tap('Done')
  await seeMessage('The current password is wrong.')
  await type('Enter your current password', 'golf-2027')
  await tap('Done')
  await at(signInPages.phoneSignIn)
  // Signing out has to remove both the token and the profile; `stored` gives null for a missing
  // key.
  expect([await stored('token'), await stored('userInfo')]).toEqual([null, null])
  await logInWith('sunset-8')
  await at(memberPages.memberCentre)
})

story(
  'when the answer to a password change is lost, the member can log in with the new password',
  { member: 'Lin', at: memberPages.settings },
  async () => {
    await tap('Change password')
    await type('Enter your current password', 'golf-2027')
    await newPassword('sunset-9')
    // `'after'` lets the service make the change and loses only its answer. The second `Done`
    // therefore sends golf-2027 when sunset-9 is already in force, which is why the current
    // password is called wrong.
    switches({ USER_AMEND_PWD: { drop: 'after', times: 1 } })
    await tap('Done')
    await tap('Cancel')
    await tap('Done')
    await page.getByText('The current password is wrong.\nYour new password may already be saved.').waitFor()
    await tap('Log in now')
    await logInWith('sunset-9')
    // This login was opened from the settings, so it returns there and not to the member centre.
    await at(memberPages.settings)
  },
)
