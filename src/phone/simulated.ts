/** How window.phone has set the phone up. The stand-ins of a browser look here first; release builds leave it empty. */
export const simulated: {
  offline?: boolean
  /** Where the phone is, or why it cannot tell. */
  place?: { latitude: number; longitude: number } | { reason: 'refused' | 'unavailable' }
  /** What the camera and the album give, in place of the browser's own choice of files. */
  files?: File[]
  /** Addresses that were handed to other apps. */
  handedOver?: string[]
} = {}

export const requireNetwork = () => {
  if (simulated.offline) throw new Error('The phone is offline.')
}
