import { watch } from 'vue'
import { isNative } from './native'
import { topPage } from './pages'

/** Before version 140, Android's web view begins below the status bar, which is white then. */
const reachesBelowStatusBar = () => Number(/Chrome\/(\d+)/.exec(navigator.userAgent)?.[1] ?? 140) >= 140

/** Its text is dark, or white if the page asks for that and reaches below the status bar. */
const followOnPhone = async () => {
  const { SystemBars, SystemBarsStyle, SystemBarType } = await import('@capacitor/core')
  const { Dark, Light } = SystemBarsStyle
  const mayBeWhite = reachesBelowStatusBar()
  const follow = (page = topPage.value) => {
    const style = mayBeWhite && page?.row.barText === 'white' ? Dark : Light
    SystemBars.setStyle({ bar: SystemBarType.StatusBar, style }).catch(() => {})
  }
  watch(topPage, follow, { immediate: true })
}

/** Mobile browsers give the status bar the page's theme colour. */
const followInBrowser = () => {
  const colour = document.querySelector('meta[name="theme-color"]')
  watch(topPage, page => colour?.setAttribute('content', page?.row.barColor ?? '#ffffff'))
}

export const followStatusBar = () => (isNative ? followOnPhone() : followInBrowser())
