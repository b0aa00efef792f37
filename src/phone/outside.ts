import { isNative } from './native'

/** Push messages, and links with the app's own scheme. */

export type PushKind = 'click' | 'receive'
type PushListener = (payload: unknown, kind: PushKind) => void

let pushListener: PushListener = () => {}
let linkListener = () => {}
let link = ''

/** Called with messages that the user taps, and with those that arrive while the app runs. */
export const onPushMessage = (listener: PushListener) => {
  pushListener = listener
}
export const deliverPush: PushListener = (payload, kind) => pushListener(payload, kind)

/** The link that opened the app; cleared once it is read. */
export const launchArguments = {
  get: () => link,
  clear: () => {
    link = ''
  },
}

/** Called for each link while the app runs. The link that launched the app is in `launchArguments`. */
export const onLink = (listener: () => void) => {
  linkListener = listener
}
export const deliverLink = (text: string) => {
  link = text
  linkListener()
}

/** Listens for links with the app's own scheme. */
export const followLinks = async () => {
  if (!isNative) return
  const { App } = await import('@capacitor/app')
  await App.addListener('appUrlOpen', ({ url }) => deliverLink(url))
  // Plugins answer in order: after this, the link that launched the app has arrived.
  await App.getState()
}
