import { isNative } from './native'

/** "none" when offline, else what the phone calls its connection: "wifi", "cellular" or "unknown". */
export const networkType = async (): Promise<string> => {
  if (!isNative) return navigator.onLine ? 'unknown' : 'none'
  const { Network } = await import('@capacitor/network')
  return (await Network.getStatus()).connectionType
}
