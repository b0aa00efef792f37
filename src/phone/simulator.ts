import { deliverLink, deliverPush, type PushKind } from './outside'
import { openAddress } from './pages'
import { simulated } from './simulated'

const fetchFile = async (address: string) => {
  const answer = await fetch(address)
  return new File([await answer.blob()], address.split('/').pop()!, { type: answer.headers.get('content-type') ?? '' })
}

/** Lets a person or a test play the phone from outside the app. Not part of release builds. */
export const phoneSimulator = {
  push: (payload: unknown, kind: PushKind = 'click') => deliverPush(payload, kind),
  /** A link of the app's own scheme. */
  openLink: (link: string) => deliverLink(link),
  open: (address: string) => openAddress(address),
  /** Where the phone is, or why it cannot tell. */
  place: (place: typeof simulated.place) => {
    simulated.place = place
  },
  /** What the camera and the album give from now on: `await phone.album('/sandbox/pictures/golf-sea-4.svg')`. */
  album: async (...addresses: string[]) => {
    simulated.files = await Promise.all(addresses.map(fetchFile))
  },
  offline: (offline = true) => {
    simulated.offline = offline
  },
  /** Shows what Android phones ask before the app is first entered; the app itself fills this in. */
  askPrivacy: async () => {},
  /** Numbers, messages and places that went to other apps. */
  handedOver: (simulated.handedOver = [] as string[]),
}

type PhoneSimulator = typeof phoneSimulator
declare global {
  interface Window {
    phone: PhoneSimulator
  }
}

window.phone = phoneSimulator
