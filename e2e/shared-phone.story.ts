import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { memberPages } from '../src/member/pages'
import { asked, at, button, field, open, openTab, page, shown, stored, story, switches } from './phone'
import { logIn, sessionEnded } from './sign-in'

const lin = { nick_name: 'Lin', mobile_phone: '13800000001', email: 'lin@example.com' }
const description = () => shown(memberPages.feedback).getByRole('textbox', { name: 'Description' })

/** Sends the feedback after the session has ended, and opens the sign-in page. */
const sendAfterSession = async () => {
  await description().fill('The map stays grey')
  await field('Contact person').fill('Lin')
  await field(/phone number or email/i).fill('lin@example.com')
  switches({ FEEDBACK: { ...sessionEnded, times: 1 } })
  await button('Submit').click()
  await button('Log in now').click()
}

story(
  'when the session ends, a form keeps its entries while the member signs in again',
  { member: 'Lin', at: memberPages.feedback, stored: { userInfo: lin } },
  async () => {
    await sendAfterSession()
    await logIn()
    expect(await description().inputValue()).toBe('The map stays grey')
    await button('Submit').click()
    await page.getByRole('status').getByText('Sent').waitFor()
  },
)

story(
  'after signing in again, a form with a loaded record keeps its changes, and a refused list loads',
  { member: 'Lin', at: memberPages.points, stored: { userInfo: lin }, switches: { POINT_LOG: sessionEnded } },
  async () => {
    await button('Log in now').click()
    switches({ POINT_LOG: {} })
    await logIn()
    await shown(memberPages.points).locator('li').first().waitFor()

    await open(memberPages.profile)
    await shown(memberPages.profile).getByRole('button', { name: 'Nickname' }).click()
    await field('Nickname').fill('Linlin')
    await button('Confirm').click()
    switches({ SUBMIT_USER_INFO: { ...sessionEnded, times: 1 } })
    await button('Save').click()
    await button('Log in now').click()
    await logIn()
    await at(memberPages.profile)
    await button('Save').click()
    await expect.poll(() => asked('SUBMIT_USER_INFO').at(-1)?.nick_name).toBe('Linlin')
  },
)

story(
  'when another member signs in, a form does not show the entries of the previous one',
  { member: 'Lin', at: memberPages.feedback, stored: { userInfo: lin, open_id: 'openid-lin' } },
  async () => {
    await sendAfterSession()
    switches({ GET_SESSION_ID: { answer: { succeed: 1, data: { open_id: 'openid-chen' } } } })
    await logIn('13800000002')
    await at(memberPages.feedback)
    expect(await description().inputValue()).toBe('')
    expect(await stored('open_id')).toBe('openid-chen')
  },
)

story(
  'signing out clears the question typed for the assistant',
  { member: 'Lin', at: communityPages.assistant },
  async () => {
    const question = () => shown(communityPages.assistant).getByRole('textbox')
    await question().fill('Can my knee take 18 holes?')
    await open(memberPages.settings)
    await button('Log out').click()
    await openTab('AI assistant')
    expect(await question().inputValue()).toBe('')
  },
)
