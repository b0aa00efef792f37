import { isNative } from './native'
import { played } from './played'

/** "none" when offline, else what the phone calls its connection: "wifi", "cellular" or "unknown". */
export const networkType = async (): Promise<string> => {
  if (!isNative) return navigator.onLine && !played.offline ? 'unknown' : 'none'
  const { Network } = await import('@capacitor/network')
  return (await Network.getStatus()).connectionType
}

/** Tells of each change of the connection. Returns the way to stop. */
export const onNetworkChange = (changed: (type: string) => void) => {
  const tell = async () => changed(await networkType())
  const stop = new AbortController()
  for (const change of ['online', 'offline']) addEventListener(change, tell, { signal: stop.signal })
  return () => stop.abort()
}
