import type { Flag } from '@/service/flags'
import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { openPage, topPage } from '@/phone/pages'
import { signInWithWeChat, type WeChatAccount } from '@/phone/we-chat'
import { successOrShowFault } from '@/service/success-or-fault'
import { renewOpenId } from '@/service/open-id'
import { createAsk, type Outcome } from '@/service/requests'
import { completeSignIn } from '@/service/session'
import type { CodeSent } from '@/ui/verification-code/verification-code'
import { withLoading } from '@/ui/submit'
import { signInPages } from './pages'

/** The session token is beside `succeed`, not in `data`. */
export interface SignedIn extends Outcome {
  succeed: Flag
  token?: string
}

/** Phone numbers are sent as the dialling code and the number in one. */
export interface SignInCommands {
  /** `account` is an email address or a phone number, which one page sends without its dialling code. */
  LOGIN: { sends: { authCode: ''; uuid: ''; account: string; password: string }; answers: SignedIn }
  WEIXIN_USERINFO: { sends: { openid: string; unionid: string }; answers: SignedIn }
  GET_SMS_LOGIN_CODE: { sends: { phone: string }; answers: CodeSent }
  /** Creates an account if the number has none. */
  SMS_LOGIN: { sends: { uuid: ''; phone: string; login_sms_code: string; salt_str: string }; answers: SignedIn }
  WECHAT_BIND: {
    sends: { type: 1; salt_str: string; account: string; sms_code: string; openid: string; unionid: string }
    answers: SignedIn
  }

  CHECK_REGISTER_STATUS: {
    sends: { phone: string } | { email: string }
    answers: Outcome & { data?: { is_reg?: number | string } }
  }
  GET_EMAIL_CODE: { sends: { account: string }; answers: CodeSent }
  EMAIL_CODE_CHECK: { sends: { account: string; login_email_code: string }; answers: Outcome }
  /** Both take the password encrypted. */
  REGISTER_PWD: { sends: { pwd: string }; answers: Outcome }
  EMAIL_REGISTER: { sends: { account: string; pwd: string }; answers: SignedIn }

  USER_GET_VERIFYCODE: { sends: { tel: string; code_type: 2 }; answers: CodeSent }
  EMAIL_CAPTCHA: { sends: { email: string }; answers: CodeSent }
  USER_RESET_PWD: { sends: { account: string; cdkey: string; newPwd: string }; answers: Outcome }
  USER_AMEND_PWD: { sends: { oldPwd: string; newPwd: string }; answers: Outcome }
}

export const askSignIn = createAsk<SignInCommands>()

interface WeChatSignIn {
  /** Leaving the page cancels the sign-in. */
  isOnTop: () => boolean
  /** Milliseconds that the toast is shown before the next page opens. */
  timeToRead: number
}

/** A WeChat account that isn't linked to a member needs a phone number first, as the toast says. */
const bindPhone = ({ openid, unionid, profile }: WeChatAccount, { isOnTop, timeToRead }: WeChatSignIn) => {
  showToast($t('noobindPhoneTips'))
  setTimeout(() => {
    if (isOnTop())
      openPage(signInPages.bindPhone, { unionid, openid, ...(profile && { userInfo: JSON.stringify(profile) }) })
  }, timeToRead)
}

const signInAs = async (account: WeChatAccount, way: WeChatSignIn) => {
  const { openid, unionid } = account
  const answer = await successOrShowFault(askSignIn('WEIXIN_USERINFO', { openid, unionid }))
  if (!answer || !way.isOnTop()) return false
  if (!answer.token) bindPhone(account, way)
  const isMember = !!answer.token && (await completeSignIn(answer.token, way.isOnTop))
  if (isMember) void renewOpenId()
  return isMember
}

/** Resolves to whether the sign-in succeeded. Does nothing if the user declines. */
export const signInThroughWeChat = async (timeToRead = 1500) => {
  const page = topPage.value
  const isOnTop = () => topPage.value === page
  const account = await signInWithWeChat()
  return account && isOnTop() ? withLoading(signInAs(account, { isOnTop, timeToRead })) : false
}
