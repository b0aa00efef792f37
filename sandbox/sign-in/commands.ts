/*
 * Implements the commands for signing in, registering and managing passwords. A code is first
 * requested through `send`, and a later command hands it to `takeCode` under the same purpose,
 * which uses it up. Commands that sign somebody in end in `signedIn`, which starts a session and
 * returns its token, while refusals go through `refuseWith` in the caller's language. Registering
 * by email takes three commands in order, linked by the `verified` set.
 */
import type { OpenIdCommands } from '@/service/open-id'
import type { SignInCommands } from '@/sign-in/service'
import { forMembers, refuse, type Answers, type Caller } from '../commands'
import { addMember, findMember, members, ownerOf, startSession, type Member } from '../members'
import { sayIn, type Words } from '../words'
import { codeFor, sendCode, takeCode } from './codes'
import { isLongEnough, readPassword } from './passwords'
import { isProof } from './proof'
import { words } from './words'

/**
 * The text is also given as `msg`, for callers that read that field instead of `reason`.
 */
const refuseWith = (reason: Words, { language }: Caller) => {
  const text = sayIn(language)(reason)
  return { ...refuse(text), msg: text }
}
const signedIn = (member: Member) => ({ succeed: 1, token: startSession(member) })

/**
 * Digits only, with the dialling code but without a plus sign: 6281234567890 passes,
 * +6281234567890 doesn't.
 */
const isPhone = (text: string) => /^\d{7,18}$/.test(text)
const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)

/**
 * Returns the salt but not the digits. `WECHAT_BIND` later expects a proof made with this salt.
 */
const send = (purpose: 'signIn' | 'register' | 'reset', to: string, caller: Caller) => {
  const text = sayIn(caller.language)(words.codeSent)
  return { succeed: 1, salt: sendCode(purpose, to).salt, msg: text, reason: text }
}

/** Verified email addresses without an account. */
const verified = new Set<string>()

export const signIn: Answers<SignInCommands & OpenIdCommands> = {
  GET_SESSION_ID: () => ({ succeed: 1, data: { open_id: 'openid-sandbox' } }),
  // Members who joined by phone may have no password, so an empty one is refused before the
  // comparison. An unknown account and a wrong password get the same answer.
  LOGIN: ({ account, password }, caller) => {
    const member = findMember(account)
    return member && password && member.account.password === password
      ? signedIn(member)
      : refuseWith(words.wrong, caller)
  },
  /** Succeeds without a token if the WeChat account isn't linked to a member. */
  WEIXIN_USERINFO: ({ openid }) => {
    const member = members.find(({ account, closed }) => account.openId === openid && !closed)
    return member ? signedIn(member) : { succeed: 1 }
  },

  // The code sent here serves both `SMS_LOGIN` and `WECHAT_BIND`, as both take it for the purpose
  // 'signIn'.
  GET_SMS_LOGIN_CODE: ({ phone }, caller) =>
    isPhone(phone) ? send('signIn', phone, caller) : refuseWith(words.invalidPhone, caller),
  SMS_LOGIN: ({ phone, login_sms_code, salt_str }, caller) => {
    // Checked before `takeCode`, so a bad proof neither uses up the code nor counts as a wrong
    // try.
    if (!isProof(salt_str, phone, login_sms_code)) return refuseWith(words.invalidProof, caller)
    const fault = takeCode('signIn', phone, login_sms_code)
    // A number without an owner gets a new member, so the first sign-in is also the registration.
    return fault ? refuseWith(fault, caller) : signedIn(ownerOf(phone) ?? addMember({ phone }))
  },
  WECHAT_BIND: ({ salt_str, account, sms_code, openid }, caller) => {
    // The proof covers the salt of the current code here, not the digits as in `SMS_LOGIN`.
    // Without a current code there is no salt, and the request is refused.
    const salt = codeFor('signIn', account)?.salt
    if (!openid || !salt || !isProof(salt_str, account, salt)) return refuseWith(words.invalidProof, caller)
    // Linking the same WeChat account again is fine; another one is refused. This comes before
    // `takeCode`, so the refusal leaves the code unused.
    const bound = ownerOf(account)?.account.openId
    if (bound && bound !== openid) return refuseWith(words.boundElsewhere, caller)
    const fault = takeCode('signIn', account, sms_code)
    if (fault) return refuseWith(fault, caller)
    const member = ownerOf(account) ?? addMember({ phone: account })
    member.account.openId = openid
    return signedIn(member)
  },

  CHECK_REGISTER_STATUS: fields => ({
    succeed: 1,
    data: { is_reg: ownerOf('phone' in fields ? fields.phone : fields.email) ? 1 : 0 },
  }),
  GET_EMAIL_CODE: ({ account }, caller) => {
    if (!isEmail(account)) return refuseWith(words.invalidEmail, caller)
    // An address that already has an account gets no code. `EMAIL_REGISTER` checks this again,
    // since the account may have been made in the meantime.
    return ownerOf(account) ? refuseWith(words.taken, caller) : send('register', account, caller)
  },
  EMAIL_CODE_CHECK: ({ account, login_email_code }, caller) => {
    const fault = takeCode('register', account, login_email_code)
    if (fault) return refuseWith(fault, caller)
    // The code is used up now, so the set has to remember the address until `EMAIL_REGISTER`.
    verified.add(account)
    return { succeed: 1 }
  },
  EMAIL_REGISTER: ({ account, pwd }, caller) => {
    const password = readPassword(pwd)
    // Comes before the check of `verified`: a repeated registration is told that the account
    // exists, not that the address is unconfirmed.
    if (ownerOf(account)) return refuseWith(words.taken, caller)
    if (!verified.has(account)) return refuseWith(words.unverified, caller)
    if (!isLongEnough(password)) return refuseWith(words.length, caller)
    // Removed only after all checks, so somebody whose password was too short can try again
    // without a new code.
    verified.delete(account)
    return signedIn(addMember({ email: account, password }))
  },
  /** Only sets the first password. Sending the same one again succeeds too. */
  REGISTER_PWD: forMembers(({ pwd }, { account }, caller) => {
    const password = readPassword(pwd)
    if (!isLongEnough(password)) return refuseWith(words.length, caller)
    // Passes if there is no password yet or if it is the same one, which makes a repeated request
    // harmless.
    if (account.password && account.password !== password) return refuseWith(words.hasPassword, caller)
    account.password = password
    return { succeed: 1 }
  }),

  USER_GET_VERIFYCODE: ({ tel }, caller) =>
    ownerOf(tel) ? send('reset', tel, caller) : refuseWith(words.unknown, caller),
  EMAIL_CAPTCHA: ({ email }, caller) =>
    ownerOf(email) ? send('reset', email, caller) : refuseWith(words.unknown, caller),
  USER_RESET_PWD: ({ account, cdkey, newPwd }, caller) => {
    const member = ownerOf(account)
    if (!member) return refuseWith(words.unknown, caller)
    // Checked before `takeCode`, so a password of the wrong length doesn't cost the code.
    if (!isLongEnough(newPwd)) return refuseWith(words.length, caller)
    const fault = takeCode('reset', account, cdkey)
    if (fault) return refuseWith(fault, caller)
    member.account.password = newPwd
    return { succeed: 1, reason: sayIn(caller.language)(words.changed) }
  },
  USER_AMEND_PWD: forMembers(({ oldPwd, newPwd }, { account }, caller) => {
    if (account.password !== oldPwd) return refuseWith(words.wrongPassword, caller)
    if (!isLongEnough(newPwd)) return refuseWith(words.length, caller)
    account.password = newPwd
    return { succeed: 1, reason: sayIn(caller.language)(words.changed) }
  }),
}
