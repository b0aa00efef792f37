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

/** Opens a page of a WeChat mini program. `link` is the fallback for older versions of WeChat. */
export interface ProgramCard {
  title: string
  image: string
  link: string
  program: string
  page: string
}

/** Shares a link in a chat app. Rejects if the app is missing or refuses. */
export const shareCard = async ({ target, ...card }: ShareCard) => {
  if (isNative) await (await import('./apps')).share[target](card)
  else await askSimulatedApp('share', { card: { target, ...card } })
}

export const shareProgramCard = async (card: ProgramCard) => {
  if (isNative) await (await import('./apps')).weChat.shareProgram(card)
  else await askSimulatedApp('share', { card })
}

interface TextMessage {
  to: string[]
  body: string
}

/** Android and iOS both read the text after "?&". */
const smsAddress = ({ to, body }: TextMessage) =>
  `sms:${to.filter(Boolean).join(',')}?&body=${encodeURIComponent(body)}`

/** Opens the phone's messaging app with the text, for the user to send. */
export const composeSms = (message: TextMessage) => {
  void openApp(smsAddress(message))
}
