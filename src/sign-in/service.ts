import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { openPage, topPage } from '@/phone/pages'
import { hasWeChat, signInWithWeChat, type WeChatAccount } from '@/phone/we-chat'
import { asks, succeeded } from '@/service/requests'
import { completeSignIn } from '@/service/session'
import { underLoading } from '@/ui/submit'
import { signInPages } from './pages'

/** The session token stands beside `succeed`, not in `data`. */
export interface SignedIn {
  succeed: number
  token?: string
  reason?: string
  msg?: string
}

export interface SignInCommands {
  /** `account` is the dialling code and the number in one, or the address. */
  LOGIN: { sends: { authCode: ''; uuid: ''; account: string; password: string }; answers: SignedIn }
  WEIXIN_USERINFO: { sends: { openid: string; unionid: string }; answers: SignedIn }
}

export const askSignIn = asks<SignInCommands>()

/** A WeChat identity without an account needs a phone number first. The toast says so, and there is time to read it. */
const bindPhone = ({ openid, unionid, profile }: WeChatAccount, timeToRead: number) => {
  const page = topPage.value
  showToast($t('noobindPhoneTips'))
  setTimeout(() => {
    if (topPage.value !== page) return
    openPage(signInPages.bindPhone, { unionid, openid, ...(profile && { userInfo: JSON.stringify(profile) }) })
  }, timeToRead)
}

const signInAs = async (account: WeChatAccount, timeToRead: number) => {
  const { openid, unionid } = account
  const answer = await askSignIn('WEIXIN_USERINFO', { openid, unionid }).catch(() => undefined)
  if (answer?.token && succeeded(answer)) return completeSignIn(answer.token)
  if (answer && succeeded(answer)) bindPhone(account, timeToRead)
  else showToast(answer?.reason || $t('noNetwork'))
  return false
}

/** Resolves to whether a member is signed in now. Where the phone has no WeChat, or the person refuses, nothing happens. */
export const signInThroughWeChat = async (timeToRead = 1500) => {
  const account = (await hasWeChat()) && (await signInWithWeChat())
  return account ? underLoading(signInAs(account, timeToRead)) : false
}
