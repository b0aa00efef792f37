import { registerPlugin } from '@capacitor/core'
import type { CardTarget, ShareCard } from './share'

/**
 * Other makers' apps that this one hands things to. Their SDKs have no plugin of their own, so our native side brings
 * one for each, under the names below. Loaded on phones only.
 */

type Card = Omit<ShareCard, 'target'>

interface WeChatApp {
  share: (card: Card & { scene: 'chat' | 'moments' }) => Promise<void>
}
interface CardApp { share: (card: Card) => Promise<void> }

export const weChat = registerPlugin<WeChatApp>('WeChat')
export const weibo = registerPlugin<CardApp>('Weibo')
export const qq = registerPlugin<CardApp>('QQ')

export const share: Record<CardTarget, (card: Card) => Promise<void>> = {
  wechat: card => weChat.share({ ...card, scene: 'chat' }),
  circleOfFriend: card => weChat.share({ ...card, scene: 'moments' }),
  sinaweibo: card => weibo.share(card),
  qq: card => qq.share(card),
}
