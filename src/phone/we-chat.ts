import { isNative } from './native'
import { askSimulatedApp } from './simulated-app'

export interface WeChatAccount {
  openid: string
  unionid: string
  /** Only when the person lets it be seen. */
  profile?: { nickName: string; avatarUrl: string }
}

/** One that the sandbox knows as a member's, and one that it has never seen. */
const samples: WeChatAccount[] = [
  {
    openid: 'openid-member',
    unionid: 'unionid-member',
    profile: { nickName: '林晓', avatarUrl: '/sandbox/pictures/portrait-3.svg' },
  },
  {
    openid: 'openid-new',
    unionid: 'unionid-new',
    profile: { nickName: 'Noa', avatarUrl: '/sandbox/pictures/portrait-8.svg' },
  },
]

export const hasWeChat = async () => !isNative || (await (await import('./apps')).weChat.isInstalled()).value

/** The person's WeChat identity; nothing when they refuse. */
export const signInWithWeChat = async () => {
  if (!isNative) return askSimulatedApp('signIn', { accounts: samples })
  const { weChat } = await import('./apps')
  return weChat.signIn().catch(() => undefined)
}
