import { randomInt, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import type { Words } from '../words'

/** A verification code sent by SMS or email. */
interface Code {
  /** Phone number with its dialling code, or email address. */
  to: string
  /** A code is only valid for its purpose. */
  purpose: 'signIn' | 'register' | 'reset' | 'pin'
  digits: string
  /** Part of the proof that some requests carry. */
  salt: string
  sent: number
  wrongTries: number
  usedFor?: 'account' | 'orders'
}

const minute = 60_000
const lifetime = 10 * minute
const maxTries = 5

const faults = {
  none: [
    'Please ask for a new code.',
    '请重新获取验证码。',
    'Bitte fordern Sie einen neuen Code an.',
    '認証コードを再取得してください。',
    '인증 코드를 다시 요청해 주세요.',
  ],
  wrong: [
    'The code is wrong.',
    '验证码错误。',
    'Der Code ist falsch.',
    '認証コードが違います。',
    '인증 코드가 올바르지 않습니다.',
  ],
  used: [
    'This code has been used. Please ask for a new one.',
    '验证码已使用，请重新获取。',
    'Dieser Code wurde bereits verwendet. Bitte fordern Sie einen neuen an.',
    'この認証コードは使用済みです。再取得してください。',
    '이미 사용한 인증 코드입니다. 다시 요청해 주세요.',
  ],
  expired: [
    'The code has expired. Please ask for a new one.',
    '验证码已过期，请重新获取。',
    'Der Code ist abgelaufen. Bitte fordern Sie einen neuen an.',
    '認証コードの有効期限が切れました。再取得してください。',
    '인증 코드가 만료되었습니다. 다시 요청해 주세요.',
  ],
} satisfies Record<string, Words>

/** Newest first. A new code replaces the earlier one. */
let codes: Code[] = []

export const sendCode = (purpose: Code['purpose'], to: string) => {
  const digits = String(randomInt(1e6)).padStart(6, '0')
  const code: Code = { to, purpose, digits, salt: randomUUID().slice(0, 8), sent: Date.now(), wrongTries: 0 }
  codes = [code, ...codes.filter(other => other.to !== to || other.purpose !== purpose)]
  return code
}

export const codeFor = (purpose: Code['purpose'], to: string) =>
  codes.find(code => code.purpose === purpose && code.to === to)

const faultOf = (code: Code | undefined, digits: string, maxAge: number) => {
  if (!code || code.wrongTries >= maxTries) return faults.none
  if (digits !== code.digits) {
    code.wrongTries++
    return faults.wrong
  }
  if (Date.now() - code.sent > maxAge) return faults.expired
}

/** Uses up a code, or returns why it isn't valid. */
export const takeCode = (purpose: Code['purpose'], to: string, digits: string): Words | undefined => {
  const code = codeFor(purpose, to)
  const fault = faultOf(code, digits, lifetime)
  if (fault) return fault
  if (code!.usedFor) return faults.used
  code!.usedFor = 'account'
}

/** Guests can look up orders several times with one code. Their number comes without its dialling code. */
export const checkGuest = (number: string, digits: string): Words | undefined => {
  const code = codes.find(({ purpose, to }) => purpose === 'signIn' && number.length > 6 && to.endsWith(number))
  const fault = faultOf(code, digits, 3 * lifetime)
  if (fault) return fault
  if (code!.usedFor === 'account') return faults.used
  code!.usedFor = 'orders'
}

export const expireCodes = () => {
  codes.forEach(code => {
    code.sent = 0
  })
}

/** Lists the codes that were sent, for trying the app. */
export const codeList = new Hono()
codeList.get('/sandbox/codes', context =>
  context.json(codes.map(({ to, digits, purpose, sent }) => ({ to, digits, purpose, sent: new Date(sent) }))),
)
codeList.delete('/sandbox/codes', context => {
  expireCodes()
  return context.body(null, 204)
})
