import type { NoPlace, Place } from './position'

/** Settings of `window.phone` for the simulated phone. Empty in release builds. */
export const simulated: {
  offline?: boolean
  /** The phone's position, or why it is unknown. */
  place?: Place | NoPlace
  /** Returned by the camera and the album instead of asking for files. */
  files?: File[]
  /** Addresses that were opened in other apps. */
  handedOver?: string[]
} = {}

export const requireNetwork = () => {
  if (simulated.offline) throw new Error('The phone is offline.')
}
