import { asks } from '@/service/requests'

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
