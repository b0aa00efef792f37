import { isNative } from './native'
import { httpUrl } from './http-url'

/** Opens a web address in the system's browser, and ignores anything else. */
export const openBrowser = async (text: string) => {
  const url = httpUrl(text)
  if (!url) return
  if (!isNative) return void window.open(url, '_blank', 'noopener')
  const { InAppBrowser } = await import('@capacitor/inappbrowser')
  await InAppBrowser.openInExternalBrowser({ url })
}
