import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { memberPages } from '../src/member/pages'
import { signInPages } from '../src/sign-in/pages'
import { at, button, field, open, page, shown, stored, story, switches } from './phone'

const lin = { nick_name: 'Lin', mobile_phone: '13800000001', email: 'lin@example.com' }
const problem = () => shown(memberPages.feedback).getByRole('textbox', { name: 'Description' })

const signInAs = async (number: string) => {
  await at(signInPages.phoneSignIn)
  await field('Enter your phone number').fill(number)
  await field('Password').fill('golf-2027')
  await button('Log in', { exact: true }).click()
}

/** The service takes the session no longer when the feedback is sent. */
const sendWithoutSession = async () => {
  await problem().fill('The map stays grey')
  await field('Contact person').fill('Lin')
  await field(/phone number or email/).fill('lin@example.com')
  switches({ FEEDBACK: { answer: { succeed: 0, code: 2001, reason: 'Your session has ended.' }, times: 1 } })
  await button('Submit').click()
  await button('Log in now').click()
}

story(
  'a form asks for sign-in, and is sent afterwards as it was typed',
  { member: 'Lin', at: memberPages.feedback, stored: { userInfo: lin } },
  async () => {
    await sendWithoutSession()
    await signInAs('13800000001')
    expect(await problem().inputValue()).toBe('The map stays grey')
    await button('Submit').click()
    await page.getByRole('status').getByText('Sent').waitFor()
  },
)

story(
  'another member finds the page again, but not what was typed on it',
  { member: 'Lin', at: memberPages.feedback, stored: { userInfo: lin, open_id: 'openid-lin' } },
  async () => {
    await sendWithoutSession()
    switches({ GET_SESSION_ID: { answer: { succeed: 1, data: { open_id: 'openid-chen' } } } })
    await signInAs('13800000002')
    await at(memberPages.feedback)
    expect(await problem().inputValue()).toBe('')
    expect(await stored('open_id')).toBe('openid-chen')
  },
)

story(
  'after a sign-out, nothing typed waits for the next person',
  { member: 'Lin', at: communityPages.assistant },
  async () => {
    const question = () => shown(communityPages.assistant).getByRole('textbox')
    await question().fill('Can my knee take 18 holes?')
    await open(memberPages.settings)
    await button('Log out').click()
    await page.getByRole('navigation').getByRole('button', { name: 'AI assistant' }).click()
    expect(await question().inputValue()).toBe('')
  },
)
