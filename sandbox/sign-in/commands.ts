import type { OpenIdCommands } from '@/service/open-id'
import type { SignInCommands } from '@/sign-in/service'
import { refuse, type Answers } from '../commands'
import { members, startSession, type Member } from '../members'
import { sayIn, type Words } from '../words'

/** An account goes by its e-mail address, its dialling code and number, or that number alone. */
const goesBy = ({ account: { email, phone }, user }: Member, name: string) =>
  [email, phone, user.mobile_phone].includes(name.trim().toLowerCase())

const wrong: Words = [
  'The account or the password is wrong.',
  '账号或密码错误。',
  'Konto oder Passwort ist falsch.',
  'アカウントまたはパスワードが違います。',
  '계정 또는 비밀번호가 올바르지 않습니다.',
]

export const signIn: Answers<SignInCommands & OpenIdCommands> = {
  GET_SESSION_ID: () => ({ succeed: 1, data: { open_id: 'openid-sandbox' } }),
  LOGIN: ({ account, password }, { language }) => {
    const member = members.find(other => goesBy(other, account) && other.account.password === password)
    return member ? { succeed: 1, token: startSession(member) } : refuse(sayIn(language)(wrong))
  },
  /** An identity that no account is bound to is known, but brings no session. */
  WEIXIN_USERINFO: ({ openid }) => {
    const member = members.find(({ account }) => account.openId === openid)
    return { succeed: 1, ...(member && { token: startSession(member) }) }
  },
}
