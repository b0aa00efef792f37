import { codeFor, expireCodes } from '../sandbox/sign-in/codes'
import { signInPages } from '../src/sign-in/pages'
import { at, button, field, page } from './phone'

export { expireCodes }

export const tap = (name: string | RegExp) => button(name, { exact: true }).click()
export const type = (label: string | RegExp, text: string) => field(label).fill(text)
/** Waits for a toast or an error message. */
export const seeMessage = (text: string) => page.locator('[role=status], [role=alert]').getByText(text).last().waitFor()

/** Signs in with the phone number of a member: Lin's by default. */
export const logIn = async (phone = '13800000001', password = 'golf-2027') => {
  await at(signInPages.phoneSignIn)
  await type('Enter your phone number', phone)
  await type('Password', password)
  await tap('Log in')
}

/** The answer to a request whose session has ended. */
export const sessionEnded = { answer: { succeed: 0, code: 2001, reason: 'Your session has ended.' } }

/** The latest code sent to an email address, or to a phone number with its dialling code. */
export const codeSentTo = async (to: string, purpose: Parameters<typeof codeFor>[0] = 'signIn') => {
  for (let tries = 0; tries < 50 && !codeFor(purpose, to); tries++) await page.waitForTimeout(100)
  return codeFor(purpose, to)!.digits
}

export const wrongCode = (digits: string) => (digits === '111111' ? '222222' : '111111')

/** A new code can be requested after a minute. The story has to install the page's clock. */
export const waitAMinute = () => page.clock.fastForward(61_000)
