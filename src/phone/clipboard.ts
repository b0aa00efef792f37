import { isNative } from './native'

/** Rejects if the phone denies access. */
export const copyText = async (text: string) => {
  if (!isNative) return navigator.clipboard.writeText(text)
  const { Clipboard } = await import('@capacitor/clipboard')
  await Clipboard.write({ string: text })
}
