/*
 * Signs in through the sandbox's sign-in command and hands the token it returns to the member
 * command, whose nickname tells which account the token belongs to. A refused sign-in gives no
 * token, and the request then carries an empty one, so both cases end with an undefined name. The
 * fake clock that one test needs is put back after each test.
 */
import { afterEach, expect, it, vi } from 'vitest'
import type { Caller } from './commands'
import { member } from './member/commands'
import { signIn } from './sign-in/commands'

afterEach(() => {
  vi.useRealTimers()
})

const caller = (token: string | undefined, language = '4'): Caller => ({
  token: token ?? '',
  language,
  currency: 'CNY',
  method: 'POST',
  header: {},
  path: '',
})
const logIn = async (account: string, password = 'golf-2027') =>
  (await signIn.LOGIN({ account, password, authCode: '', uuid: '' }, caller(''))).token
const nameOf = async (token: string | undefined) => (await member.USER_INFO({}, caller(token))).data?.nick_name

it('signs in by phone number, with or without its code, or by email, but not with a wrong password', async () => {
  for (const account of ['8613800000002', '13800000002', 'Chen@example.com'])
    expect(await nameOf(await logIn(account))).toBe('Chen Bo')
  expect(await logIn('8613800000002', 'golf')).toBeUndefined()
  expect(await logIn('', '')).toBeUndefined()
})

it('accepts a token until it expires, and no forged ones', async () => {
  vi.useFakeTimers()
  const token = (await logIn('447700900003'))!
  // A token reads member, id, end and seal with hyphens between them, so the variants below can
  // recombine parts of a real one.
  const [, id, end, seal] = token.split('-')
  for (const forged of [
    `member-1-${end}-${seal}`,
    `member-${id}-${Number(end) + 1}-${seal}`,
    `member-${id}-${end}`,
    `member-1-${seal}`,
    'member-9',
  ]) {
    expect(await nameOf(forged)).toBeUndefined()
  }
  expect(await nameOf(token)).toBe('Emma')
  // Sessions last 30 days, so after 31 the end has passed although the seal still fits.
  vi.setSystemTime(Date.now() + 31 * 24 * 3600_000)
  expect(await member.USER_INFO({}, caller(token))).toMatchObject({
    succeed: 0,
    reason: 'Your session has ended. Please log in again.',
  })
  expect(await member.USER_INFO({}, caller('', '1'))).toMatchObject({ succeed: 0, reason: '请先登录。' })
})

it('signs in a WeChat identity with an account, and asks others to bind one', async () => {
  const weChat = async (openid: string) => signIn.WEIXIN_USERINFO({ openid, unionid: '' }, caller(''))
  expect(await nameOf((await weChat('openid-member')).token)).toBe('林晓')
  expect(await weChat('openid-new')).toEqual({ succeed: 1 })
})
