/**
 * Lays a web address over the app, in a web view of its own that has no reach into it. `closed` is told when the person
 * closes it. Returns the way to take it away. For phones only: a browser has frames.
 */
export const openWebView = async (url: string, closeButtonText: string, closed: () => void) => {
  const { DefaultWebViewOptions, InAppBrowser } = await import('@capacitor/inappbrowser')
  let open = true
  const listening = await InAppBrowser.addListener('browserClosed', () => {
    if (open) closed()
    open = false
  })
  await InAppBrowser.openInWebView({ url, options: { ...DefaultWebViewOptions, closeButtonText } })
  return async () => {
    await listening.remove()
    if (open) await InAppBrowser.close()
  }
}

/** What a framed page may do. It counts as its own origin, with its own cookies, unless that is the app's: then it could reach the app. */
export const frameSandbox = (url: string) =>
  `allow-scripts allow-forms allow-popups${new URL(url).origin === location.origin ? '' : ' allow-same-origin'}`

/** Whether nothing has come for a frame: only the empty page that it begins with can be reached from outside. */
export const isBlank = ({ contentDocument }: HTMLIFrameElement) => !!contentDocument
