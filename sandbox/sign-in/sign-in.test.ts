/*
 * Tests the sign-in commands by calling the app's own `askSignIn` against the sandbox, so proofs
 * and encrypted passwords are made as the app makes them. The digits of a code are read straight
 * from the sandbox's list through `codeFor`. Members are restored before each test, and each test
 * requests the codes that it needs.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { encrypt } from '@/service/encrypt'
import { settings } from '@/service/settings'
import { signInProof } from '@/service/sign-in-proof'
import { askSignIn } from '@/sign-in/service'
import { reachSandbox } from '../for-tests'
import { restoreMembers } from '../members'
import { codeFor } from './codes'

beforeEach(() => {
  reachSandbox('')
  restoreMembers()
})
// Runs after a failed test too, so a shifted clock doesn't reach the next one.
afterEach(() => {
  vi.useRealTimers()
})

const phone = '6281234567890'
const secret = (password: string) => encrypt(password, settings.passwordKey)!
const digitsFor = (purpose: Parameters<typeof codeFor>[0], to: string) => codeFor(purpose, to)!.digits
/**
 * By default the proof is made from the digits entered, so even wrong digits pass the proof check
 * and get as far as `takeCode`.
 */
const enter = (digits: string, proof = signInProof(phone, digits)) =>
  askSignIn('SMS_LOGIN', { uuid: '', phone, login_sms_code: digits, salt_str: proof })
const logIn = (account: string, password: string) => askSignIn('LOGIN', { authCode: '', uuid: '', account, password })

it('accepts a code once, with its proof, until it expires or five wrong ones were tried', async () => {
  // Only `Date` is replaced. Real timers keep running, so requests that wait on them still finish.
  vi.useFakeTimers({ toFake: ['Date'] })
  const send = async () => {
    await askSignIn('GET_SMS_LOGIN_CODE', { phone })
    return digitsFor('signIn', phone)
  }
  const first = await send()
  expect(await enter(first, signInProof('8613800000001', first))).toMatchObject({ succeed: 0 })
  // `isProof` allows -2 to +1 minutes around steps of 15 minutes. Ten minutes ago falls into the
  // gap between -14 and -2, so no time zone can explain it.
  expect(await enter(first, signInProof(phone, first, new Date(Date.now() - 10 * 60_000)))).toMatchObject({
    succeed: 0,
  })
  // One wrong try doesn't spoil the code: the right digits still work on the next line.
  expect((await enter('none')).msg).toBe('The code is wrong.')
  expect((await enter(first)).token).toBeTruthy()
  expect((await enter(first)).msg).toMatch('has been used')

  const second = await send()
  // One minute more than a code's lifetime of ten. The digits have to be right here, because they
  // are checked before the age.
  vi.setSystemTime(Date.now() + 11 * 60_000)
  expect((await enter(second)).msg).toMatch('has expired')

  // A new code starts with no wrong tries, so exactly the five below block it, and then even the
  // right digits fail.
  const third = await send()
  for (let tries = 0; tries < 5; tries++) await enter('none')
  expect((await enter(third)).token).toBeUndefined()
})

it('registers an email address once, and only after verifying it', async () => {
  const account = 'noa.b+golf@example.com'
  const register = (password = 'sunrise-7') => askSignIn('EMAIL_REGISTER', { account, pwd: secret(password) })
  await askSignIn('GET_EMAIL_CODE', { account })
  expect((await register()).reason).toMatch('confirm your email')
  await askSignIn('EMAIL_CODE_CHECK', { account, login_email_code: digitsFor('register', account) })
  // 'short' has five characters, one too few. The next call succeeds without a new code, so the
  // refusal must have kept the address verified.
  expect((await register('short')).reason).toMatch('6 to 20')
  expect((await register()).token).toBeTruthy()
  expect((await register()).reason).toMatch('account already')
  // Shows that the password was decrypted on arrival, since `LOGIN` compares it with the plain
  // text.
  expect((await logIn(account, 'sunrise-7')).token).toBeTruthy()
})

it('protects accounts from empty passwords, numbers without a dialling code, and codes for another purpose', async () => {
  await askSignIn('GET_SMS_LOGIN_CODE', { phone })
  await enter(digitsFor('signIn', phone))
  // This member was just created by SMS and has no password, which an empty one must not match.
  expect((await logIn(phone, '')).token).toBeUndefined()
  expect((await askSignIn('CHECK_REGISTER_STATUS', { phone: '13800000001' })).data?.is_reg).toBe(0)

  const tel = '8613800000001'
  await askSignIn('GET_SMS_LOGIN_CODE', { phone: tel })
  // Only a code for signing in was sent to this number, and `takeCode` looks for one with the
  // purpose 'reset'.
  const reset = () =>
    askSignIn('USER_RESET_PWD', { account: tel, cdkey: digitsFor('signIn', tel), newPwd: 'sunrise-7' })
  expect(await reset()).toMatchObject({ succeed: 0 })
})

it('sets a first password, and changes it only with the old one', async () => {
  await askSignIn('GET_SMS_LOGIN_CODE', { phone })
  // From here on requests carry the new session's token, which the commands for members need.
  reachSandbox((await enter(digitsFor('signIn', phone))).token)
  const set = async (password: string) => (await askSignIn('REGISTER_PWD', { pwd: secret(password) })).succeed
  // The calls run in order: the first password is set, the same one is accepted again, a different
  // one is refused.
  expect([await set('sunrise-7'), await set('sunrise-7'), await set('sunset-8')]).toEqual([1, 1, 0])
  const change = async (oldPwd: string) => (await askSignIn('USER_AMEND_PWD', { oldPwd, newPwd: 'sunset-8' })).succeed
  expect([await change('guessed'), await change('sunrise-7')]).toEqual([0, 1])
  expect((await logIn(phone, 'sunset-8')).token).toBeTruthy()
})

it('links a phone number to one WeChat account only', async () => {
  // Each call requests a fresh code, because a successful link uses up the last one. The salt goes
  // into the proof, and the digits are sent beside it.
  const bind = async (openid: string) => {
    const { salt = '' } = await askSignIn('GET_SMS_LOGIN_CODE', { phone })
    const proof = { salt_str: signInProof(phone, salt), account: phone, sms_code: digitsFor('signIn', phone) }
    return askSignIn('WECHAT_BIND', { type: 1, ...proof, openid, unionid: '' })
  }
  expect((await bind('openid-new')).token).toBeTruthy()
  expect((await askSignIn('WEIXIN_USERINFO', { openid: 'openid-new', unionid: '' })).token).toBeTruthy()
  expect((await bind('openid-new')).token).toBeTruthy()
  // The number already belongs to 'openid-new', so this is refused although both proof and code
  // are valid.
  expect((await bind('openid-other')).msg).toMatch('another WeChat')
})
