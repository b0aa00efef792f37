import { watch } from 'vue'
import { isNative, nativePlatform } from './native'
import { topPage } from './pages'

/** Android's web view may be older than the phone, and then does not know how high the status strip is. */
const keepClear = (height: number) =>
  document.documentElement.style.setProperty('--safe-top', `max(env(safe-area-inset-top, 0px), ${height}px)`)

/** Pages run under the phone's status strip, whose texts are dark, or white where the page asks for it. */
const followOnPhone = async () => {
  const { StatusBar, Style } = await import('@capacitor/status-bar')
  watch(topPage, page => StatusBar.setStyle({ style: page?.row.barText === 'white' ? Style.Dark : Style.Light }), {
    immediate: true,
  })
  if (nativePlatform === 'android') keepClear((await StatusBar.getInfo()).height)
}

/** Browsers on phones colour the strip themselves, after the page. */
const followInBrowser = () => {
  const colour = document.querySelector('meta[name="theme-color"]')
  watch(topPage, page => colour?.setAttribute('content', page?.row.barColor ?? '#ffffff'))
}

export const followStatusBar = () => (isNative ? followOnPhone() : followInBrowser())
