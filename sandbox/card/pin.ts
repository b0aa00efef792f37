/*
 * Sets and changes the card's PIN. `GET_PHONE_CODE` sends a code to the member's own number,
 * `VERIFY_CODE` checks it and notes the time in `member.proven`, and `SET_GC_PWD` reads that time
 * before it replaces an existing PIN.
 */
import type { CardCommands } from '@/card/service'
import { forMembers, refuse, type Answers } from '../commands'
import { sendCode, takeCode } from '../sign-in/codes'
import { words as signInWords } from '../sign-in/words'
import { sayIn, type Words } from '../words'

const minute = 60_000

const words = {
  notYours: [
    'This is not the phone number of your account.',
    '该手机号码与您的账户不符。',
    'Das ist nicht die Telefonnummer Ihres Kontos.',
    'アカウントの電話番号と一致しません。',
    '계정의 전화번호가 아닙니다.',
  ],
  prove: [
    'Please verify your phone number first.',
    '请先验证手机号码。',
    'Bitte bestätigen Sie zuerst Ihre Telefonnummer.',
    '先に電話番号を認証してください。',
    '먼저 전화번호를 인증해 주세요.',
  ],
  differs: [
    'The two PINs are not the same.',
    '两次输入的密码不一致。',
    'Die beiden PINs stimmen nicht überein.',
    '2つのPINが一致しません。',
    '두 비밀번호가 일치하지 않습니다.',
  ],
} satisfies Record<string, Words>

/** The card's PIN. Changing it requires a verified phone number, setting the first one doesn't. */
export const pin: Answers<Pick<CardCommands, 'GET_PHONE_CODE' | 'VERIFY_CODE' | 'SET_GC_PWD'>> = {
  GET_PHONE_CODE: forMembers(({ account }, member, { language }) => {
    const say = sayIn(language)
    if (!account || account !== member.account.phone) return refuse(say(words.notYours))
    sendCode('pin', account)
    return { success: 1, reason: say(signInWords.codeSent) }
  }),
  VERIFY_CODE: forMembers(({ account, code }, member, { language }) => {
    // `takeCode` returns a reason on failure and nothing on success. For another phone number it
    // isn't called at all.
    const fault = account === member.account.phone ? takeCode('pin', account, code) : words.notYours
    if (fault) return refuse(sayIn(language)(fault))
    member.proven = Date.now()
    return { success: 1 }
  }),
  SET_GC_PWD: forMembers(({ gc_pwd, gc_pwd_c }, member, { language }) => {
    // Without a verification the time counts as 0, which is far more than ten minutes ago. After
    // 9:59 minutes the proof still holds, after 10:00 it doesn't.
    const proven = Date.now() - (member.proven ?? 0) < 10 * minute
    const say = sayIn(language)
    if (member.account.payPassword && !proven) return refuse(say(words.prove))
    // Six digits are required, so 012345 passes and 12345 doesn't. A wrong format gives the same
    // reason as two different entries.
    if (!/^\d{6}$/.test(gc_pwd) || gc_pwd !== gc_pwd_c) return refuse(say(words.differs))
    member.account.payPassword = gc_pwd
    member.user.qlm_pwd = 1
    // Clearing `proven` makes one verification good for one change, and the new PIN starts without
    // earlier wrong attempts.
    Object.assign(member, { wrongPins: { count: 0, latest: 0 }, proven: undefined })
    return { success: 1 }
  }),
}
