/*
 * Covers signing in, linking a WeChat account and looking up guest bookings, all of which depend
 * on codes sent to a phone. The stories read the real code from the service with `codeSentTo`, and
 * derive wrong, late and expired attempts from it. Time matters in two separate ways:
 * `expireCodes` ends the codes at the service, while `waitAMinute` gets past the countdown that
 * blocks the button for a new one. The outcome is judged by the page reached and by what the app
 * has stored.
 */
import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import { ordersPages } from '../src/orders/pages'
import { signInPages } from '../src/sign-in/pages'
import { addressOf, asked, at, back, field, hold, open, page, shown, stored, story, switches } from './phone'
import { codeSentTo, expireCodes, logIn, tap, seeMessage, type, waitAMinute, wrongCode } from './sign-in'

const codeField = '6-digit code'

story('signing in with a code returns to the page that the user came from', async () => {
  // Installed before the first page opens, so that the timers of the pages run on a clock that the
  // story can move.
  await page.clock.install()
  await open(golfPages.golfHome)
  // The page to return to. Golf home was opened before it, so ending up there would be a mistake.
  await open(addressOf(golfPages.courseDetail, { golf_course_id: 1 }))
  await open(signInPages.phoneSignIn)
  await tap('Log in by text message')
  await type('Enter your phone number', '13800000001')
  await tap('Get code')
  const first = await codeSentTo('8613800000001')
  // No button is tapped afterwards: a complete code is sent as soon as its sixth digit is entered.
  await type(codeField, wrongCode(first))
  await seeMessage('The code is wrong.')
  // Corrects the last digit after a tap into the first box.
  await field(codeField).click({ position: { x: 5, y: 5 } })
  await page.keyboard.press('Backspace')
  // Holds back the answer to the next attempt, so that it arrives after a newer code has been
  // entered.
  const late = hold('SMS_LOGIN')
  // The new digit never equals the last digit of the right code: if that is 3, a 4 is typed,
  // otherwise a 3.
  await page.keyboard.type(first[5] === '3' ? '4' : '3')
  expireCodes()
  await type(codeField, first)
  // The answer to the older attempt arrives now. It must not hide the result of the newer one,
  // which is that the code has expired.
  await late()
  await seeMessage('The code has expired. Please ask for a new one.')
  await waitAMinute()
  await tap('Get code')
  // The second request has to be recorded before the code is read, or the first, expired code
  // could be read again.
  await expect.poll(() => asked('GET_SMS_LOGIN_CODE').length).toBe(2)
  switches({ SMS_LOGIN: { drop: true, times: 1 } })
  const second = await codeSentTo('8613800000001')
  await type(codeField, second)
  await seeMessage('Poor network connection')
  // The same code has to count as a new entry, so the field is emptied first.
  await type(codeField, '')
  await type(codeField, second)
  await at(golfPages.courseDetail)
  expect(await stored('userInfo')).toMatchObject({ mobile_phone: '13800000001' })
})

story(
  'the countdown for a new code continues after leaving the page, and ends when the number changes',
  { at: signInPages.allInOne },
  async () => {
    await tap('Log in with a code')
    await type('Enter your phone number', '13800000001')
    await tap('Get code')
    // Accepts `59s` down to `50s`. The check after reopening the page uses the same pattern, so
    // both have to happen within these ten seconds.
    await page.getByRole('button', { name: /^5\ds$/ }).waitFor()
    await back()
    await open(signInPages.allInOne)
    await tap('Log in with a code')
    await page.getByRole('button', { name: /^5\ds$/ }).waitFor()
    await type('Enter your phone number', '13800000002')
    await page.getByRole('button', { name: 'Get code' }).waitFor()
  },
)

story('a WeChat sign-in is ignored once another page has opened', { at: signInPages.allInOne }, async () => {
  await tap('Log in with WeChat')
  await open(golfPages.golfHome)
  // Chooses the account after the app has moved on to another page. No user information may be
  // requested and no token stored.
  await tap('林晓')
  await back()
  await at(signInPages.allInOne)
  expect([asked('WEIXIN_USERINFO'), await stored('token')]).toEqual([[], null])
  await tap('Log in with WeChat')
  await tap('林晓')
  await at(homePages.home)
  expect(await stored('userInfo')).toMatchObject({ mobile_phone: '13800000001' })
})

/** A WeChat account without a phone number. */
const identity = { openid: 'openid-new', unionid: 'unionid-new', userInfo: JSON.stringify({ nickName: 'Noa' }) }

story(
  'a WeChat account can be linked to a phone number',
  { at: addressOf(signInPages.bindPhone, identity) },
  async () => {
    await page.clock.install()
    await page.getByText('Noa').waitFor()
    await type('Enter your phone number', '13900000007')
    await tap('Get code')
    const first = await codeSentTo('8613900000007')
    await type('Verification code', wrongCode(first))
    await tap('Submit')
    await seeMessage('The code is wrong.')
    expireCodes()
    await type('Verification code', first)
    await tap('Submit')
    await seeMessage('The code has expired. Please ask for a new one.')
    // Nothing has been filled in for an email address, so `Submit` must be disabled although the
    // phone form was complete.
    await tap('Link email')
    expect(await page.getByRole('button', { name: 'Submit' }).isDisabled()).toBe(true)
    await tap('Link phone number')
    await waitAMinute()
    await tap('Get a new code')
    await expect.poll(() => asked('GET_SMS_LOGIN_CODE').length).toBe(2)
    await type('Verification code', await codeSentTo('8613900000007'))
    switches({ WECHAT_BIND: { drop: true, times: 1 } })
    await tap('Submit')
    await seeMessage('Poor network connection')
    // Sends the same code again, as a lost connection must not force the user to ask for a new
    // one.
    await tap('Submit')
    await at(memberPages.memberCentre)
    expect(await stored('userInfo')).toMatchObject({ mobile_phone: '13900000007' })
  },
)

story(
  'guests can look up bookings with a verified phone number, and must sign in to open them',
  { at: ordersPages.myOrders },
  async () => {
    const orders = shown(ordersPages.myOrders).locator('article')
    // Without `digits` it uses the code that was really sent. The service knows the number with
    // its country code, hence the `86` in front.
    const lookUp = async (number: string, digits?: string) => {
      await type('Enter your phone number', number)
      await tap('Get code')
      await type('Verification code', digits ?? (await codeSentTo('86' + number)))
      await tap('Confirm')
    }
    await tap('Find a guest booking')
    // Has no `times`, so requests for the list keep failing until the empty setting below replaces
    // it.
    switches({ GET_ORDER_LISTS: { drop: true } })
    await lookUp('13800000002')
    await page.getByRole('button', { name: 'Try again' }).waitFor()
    switches({ GET_ORDER_LISTS: {} })
    await tap('Try again')
    await orders.first().waitFor()
    await tap('Look up another number')
    await lookUp('13800000001', '000000')
    await at(ordersPages.myOrders)
    await page.getByText('The code is wrong.').waitFor()
    // The bookings of the number looked up before must not stay on the screen when the next lookup
    // fails.
    expect(await orders.count()).toBe(0)

    await tap('Find a guest booking')
    await type('Enter your phone number', '13800000001')
    // No new code is requested: the one sent before still works after the wrong attempt with
    // `000000`.
    await type('Verification code', await codeSentTo('8613800000001'))
    await tap('Confirm')
    await orders.first().waitFor()
    expireCodes()
    await open(signInPages.guestLookup)
    await back()
    await seeMessage('The code has expired. Please ask for a new one.')
    // Returning with an expired code shows the message, but the bookings that were already loaded
    // stay.
    expect(await orders.count()).toBeGreaterThan(0)

    await orders
      .getByRole('button', { name: /^Moon Bay/ })
      .first()
      .click()
    await page.getByRole('dialog').getByRole('button', { name: 'Log in now' }).click()
    await logIn('13800000002')
    await at(ordersPages.myOrders)
    // After signing in, the number verified as a guest must no longer be stored.
    expect(await stored('checkPhone')).toBeNull()
  },
)
