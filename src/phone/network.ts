import { isNative } from './native'
import { simulated } from './simulated'

/** "none" when offline, else what the phone calls its connection: "wifi", "cellular" or "unknown". */
export const networkType = async (): Promise<string> => {
  if (!isNative) return navigator.onLine && !simulated.offline ? 'unknown' : 'none'
  const { Network } = await import('@capacitor/network')
  return (await Network.getStatus()).connectionType
}

/** Where the phone cannot tell, a request is worth a try. */
export const isOffline = async () => (await networkType().catch(() => undefined)) === 'none'
