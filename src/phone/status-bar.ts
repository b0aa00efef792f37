import { watch } from 'vue'
import { isNative } from './native'
import { topPage } from './pages'

/** Android's web views before version 140 begin below the status strip, which is white then. */
const runsUnderStrip = () => Number(/Chrome\/(\d+)/.exec(navigator.userAgent)?.[1] ?? 140) >= 140

/** The status strip's texts are dark, or white where the page asks for it and lies under them. */
const followOnPhone = async () => {
  const { SystemBars, SystemBarsStyle, SystemBarType } = await import('@capacitor/core')
  const { Dark, Light } = SystemBarsStyle
  const mayBeWhite = runsUnderStrip()
  const follow = (page = topPage.value) => {
    const style = mayBeWhite && page?.row.barText === 'white' ? Dark : Light
    SystemBars.setStyle({ bar: SystemBarType.StatusBar, style }).catch(() => {})
  }
  watch(topPage, follow, { immediate: true })
}

/** Browsers on phones colour the strip themselves, after the page. */
const followInBrowser = () => {
  const colour = document.querySelector('meta[name="theme-color"]')
  watch(topPage, page => colour?.setAttribute('content', page?.row.barColor ?? '#ffffff'))
}

export const followStatusBar = () => (isNative ? followOnPhone() : followInBrowser())
