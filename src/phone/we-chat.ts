import { ref } from 'vue'
import { isNative } from './native'
import { askSimulatedApp } from './simulated-app'

export interface WeChatAccount {
  openid: string
  unionid: string
  /** Only if the user shares it. */
  profile?: { nickName: string; avatarUrl: string }
}

/** The account of a sandbox member, and an unknown one. */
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

const isInstalled = ref(!isNative)

/** Whether WeChat can be offered. False until the phone has answered. */
export const useWeChat = () => {
  const ask = async () => {
    isInstalled.value = (await (await import('./apps')).weChat.isInstalled()).value
  }
  // Builds without the plugin reject.
  if (isNative) void ask().catch(() => {})
  return isInstalled
}

/** Undefined if the user refuses. */
export const signInWithWeChat = async () => {
  if (!isNative) return askSimulatedApp('signIn', { accounts: samples })
  const { weChat } = await import('./apps')
  return weChat.signIn().catch(() => undefined)
}
