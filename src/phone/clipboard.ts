import { isNative } from './native'

/** Fails when the phone does not allow it. */
export const copyText = async (text: string) => {
  if (!isNative) return navigator.clipboard.writeText(text)
  const { Clipboard } = await import('@capacitor/clipboard')
  await Clipboard.write({ string: text })
}
