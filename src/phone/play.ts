import { deliverPush, launchArguments, type PushKind } from './outside'
import { openAddress } from './pages'

/** Lets a person or a test play the phone from outside the app. Not part of release builds. */
export const phonePlayer = {
  push: (payload: unknown, kind: PushKind = 'click') => deliverPush(payload, kind),
  /** A link of the app's own scheme brings the app to the front. */
  openLink: (link: string) => {
    launchArguments.set(link)
    document.dispatchEvent(new Event('visibilitychange'))
  },
  open: (address: string) => openAddress(address),
}

export type PhonePlayer = typeof phonePlayer
declare global {
  interface Window { phone: PhonePlayer }
}

window.phone = phonePlayer
