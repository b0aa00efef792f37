import { isNative } from './native'
import { simulated } from './simulated'

/** "none" when offline, else "wifi", "cellular" or "unknown". */
export const networkType = async (): Promise<string> => {
  if (!isNative) return navigator.onLine && !simulated.offline ? 'unknown' : 'none'
  const { Network } = await import('@capacitor/network')
  return (await Network.getStatus()).connectionType
}

/** False when the phone can't tell: a request is worth a try then. */
export const isOffline = async () => (await networkType().catch(() => undefined)) === 'none'
