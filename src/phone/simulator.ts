import { deliverLink, deliverPush, type PushKind } from './outside'
import { openAddress } from './pages'
import { simulated } from './simulated'

const fetchFile = async (address: string) => {
  const answer = await fetch(address)
  return new File([await answer.blob()], address.split('/').pop()!, { type: answer.headers.get('content-type') ?? '' })
}

/** Simulates the phone for tests and for trying the app, as `window.phone`. Not part of release builds. */
export const phoneSimulator = {
  push: (payload: unknown, kind: PushKind = 'click') => deliverPush(payload, kind),
  /** A link with the app's own scheme. */
  openLink: (link: string) => deliverLink(link),
  open: (address: string) => openAddress(address),
  /** The phone's position, or why it is unknown. */
  place: (place: typeof simulated.place) => {
    simulated.place = place
  },
  /**
   * The files that the camera and the album return from now on: `await
   * phone.album('/sandbox/pictures/golf-sea-4.svg')`.
   */
  album: async (...addresses: string[]) => {
    simulated.files = await Promise.all(addresses.map(fetchFile))
  },
  offline: (offline = true) => {
    simulated.offline = offline
  },
  /** Shows the privacy prompt of Android phones. Set in `try-out.ts`. */
  askPrivacy: async () => {},
  /** Addresses that were opened in other apps. */
  handedOver: (simulated.handedOver = [] as string[]),
}

type PhoneSimulator = typeof phoneSimulator
declare global {
  interface Window {
    phone: PhoneSimulator
  }
}

window.phone = phoneSimulator
