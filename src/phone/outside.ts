import { isNative } from './native'

/** What reaches the app from outside: push messages, and links of the app's own scheme. */

export type PushKind = 'click' | 'receive'
type PushListener = (payload: unknown, kind: PushKind) => void

let pushListener: PushListener = () => {}
let linkListener = () => {}
let link = ''

/** Messages that the user tapped, and those that arrive while the app runs. */
export const onPushMessage = (listener: PushListener) => {
  pushListener = listener
}
export const deliverPush: PushListener = (payload, kind) => pushListener(payload, kind)

/** The link that opened the app or brought it to the front; read once, then cleared. */
export const launchArguments = {
  get: () => link,
  clear: () => {
    link = ''
  },
}

/** Told of each link that comes while the app runs. One that started the app waits among the launch arguments. */
export const onLink = (listener: () => void) => {
  linkListener = listener
}
export const deliverLink = (text: string) => {
  link = text
  linkListener()
}

/** Takes the links of the app's own scheme. */
export const followLinks = async () => {
  if (!isNative) return
  const { App } = await import('@capacitor/app')
  await App.addListener('appUrlOpen', ({ url }) => deliverLink(url))
  // Answers come in order: with this one, the link that started the app is here.
  await App.getState()
}
