import { codeFor, expireCodes } from '../sandbox/sign-in/codes'
import { button, field, page } from './phone'

/** What the ways in have in common. */

export { expireCodes }

export const tap = (name: string | RegExp) => button(name, { exact: true }).click()
export const type = (label: string | RegExp, text: string) => field(label).fill(text)
export const told = (text: string) => page.locator('[role=status], [role=alert]').getByText(text).last().waitFor()

/** The digits that were sent to a number, with its dialling code, or to an address. */
export const sent = async (to: string, purpose: Parameters<typeof codeFor>[0] = 'signIn') => {
  for (let tries = 0; tries < 50 && !codeFor(purpose, to); tries++) await page.waitForTimeout(100)
  return codeFor(purpose, to)!.digits
}

/** Another code than the one that was sent. */
export const wrong = (digits: string) => (digits === '111111' ? '222222' : '111111')

/** Until a new code may be asked for. */
export const waitAMinute = () => page.clock.fastForward(61_000)
