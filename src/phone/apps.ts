import { registerPlugin } from '@capacitor/core'
import type { Orders } from './pay'
import type { Place } from './position'
import type { CardTarget, ProgramCard, ShareCard } from './share'
import type { WeChatAccount } from './we-chat'

/**
 * Our own plugins for the SDKs of payment and chat apps. A call rejects if the app is missing or refuses; a cancelled
 * payment resolves. Loaded on phones only.
 */

type Card = Omit<ShareCard, 'target'>
interface Paid {
  outcome: 'paid' | 'cancelled'
}

interface WeChatApp {
  isInstalled: () => Promise<{ value: boolean }>
  pay: (order: Orders['wechat']) => Promise<Paid>
  signIn: () => Promise<WeChatAccount>
  share: (card: Card & { scene: 'chat' | 'moments' }) => Promise<void>
  shareProgram: (card: ProgramCard) => Promise<void>
}
interface AlipayApp {
  pay: (order: { text: Orders['alipay'] }) => Promise<Paid>
}
interface CardApp {
  share: (card: Card) => Promise<void>
}
/** Android's package installer, for app updates. */
interface Installer {
  install: (file: { path: string }) => Promise<void>
}
/** The position as Android knows it from the networks around the phone. */
interface NetworkPosition {
  get: () => Promise<Place>
}
/** Android's setting for the size of text: 1 is the default. */
interface TextSize {
  get: () => Promise<{ scale: number }>
}

export const weChat = registerPlugin<WeChatApp>('WeChat')
export const alipay = registerPlugin<AlipayApp>('Alipay')
export const installer = registerPlugin<Installer>('Installer')
export const networkPosition = registerPlugin<NetworkPosition>('NetworkPosition')
export const textSize = registerPlugin<TextSize>('TextSize')
const weibo = registerPlugin<CardApp>('Weibo')
const qq = registerPlugin<CardApp>('QQ')

export const share: Record<CardTarget, (card: Card) => Promise<void>> = {
  wechat: card => weChat.share({ ...card, scene: 'chat' }),
  circleOfFriend: card => weChat.share({ ...card, scene: 'moments' }),
  sinaweibo: card => weibo.share(card),
  qq: card => qq.share(card),
}
