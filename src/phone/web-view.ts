/**
 * Opens a web page over the app, in a web view without access to it. `closed` is called when the user closes it.
 * Returns a function that closes it. For phones only; browsers use frames.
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

/**
 * The `sandbox` attribute for a frame. A page of the app's own origin must not count as such: it could access the app.
 */
export const frameSandbox = (url: string) =>
  `allow-scripts allow-forms allow-popups${new URL(url).origin === location.origin ? '' : ' allow-same-origin'}`

/** Whether a frame has loaded nothing yet: only the empty page that it begins with can be accessed. */
export const isBlank = ({ contentDocument }: HTMLIFrameElement) => !!contentDocument
