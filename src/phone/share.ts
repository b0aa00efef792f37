import { isNative } from './native'
import { openApp } from './other-apps'
import { askSimulatedApp } from './simulated-app'

export type CardTarget = 'wechat' | 'circleOfFriend' | 'sinaweibo' | 'qq'

export interface ShareCard {
  target: CardTarget
  title: string
  summary: string
  /** Address of the thumbnail. */
  image: string
  link: string
}

/** Opens a page of a program inside WeChat; `link` is for those whose WeChat has none. */
export interface ProgramCard {
  title: string
  image: string
  link: string
  program: string
  page: string
}

/** Hands a link card to a chat app; fails when the app is missing or refuses it. */
export const shareCard = async ({ target, ...card }: ShareCard) => {
  if (isNative) await (await import('./apps')).share[target](card)
  else await askSimulatedApp('share', { card: { target, ...card } })
}

export const shareProgramCard = async (card: ProgramCard) => {
  if (isNative) await (await import('./apps')).weChat.shareProgram(card)
  else await askSimulatedApp('share', { card })
}

export interface TextMessage {
  to: string[]
  body: string
}

/** Both phone systems read the text after "?&". */
const smsAddress = ({ to, body }: TextMessage) =>
  `sms:${to.filter(Boolean).join(',')}?&body=${encodeURIComponent(body)}`

/** Opens the phone's own composer with the message; the person chooses whether to send it. */
export const composeSms = (message: TextMessage) => {
  void openApp(smsAddress(message))
}
