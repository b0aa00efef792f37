import { nativePlatform } from './native'

/** From 1 to 2: text gets no smaller than the default. */
export const limitScale = (scale: number) => Math.min(2, Math.max(1, scale))

const setScale = (scale: number) =>
  document.documentElement.style.setProperty('--text-scale', String(limitScale(scale)))

/** The default size of body text on iOS, in pixels. */
const defaultSize = 17

/** On iOS, the setting shows only in a font's size. */
const followSystemFont = () => {
  if (!CSS.supports('font', '-apple-system-body')) return
  const sample = document.createElement('div')
  sample.ariaHidden = 'true'
  sample.style.cssText = 'position: fixed; visibility: hidden; font: -apple-system-body; width: 1em; height: 1em'
  document.body.append(sample)
  new ResizeObserver(() => setScale(parseFloat(getComputedStyle(sample).fontSize) / defaultSize)).observe(sample)
}

/** Android restarts the app when the setting changes. */
const askAndroid = async () => {
  const { textSize } = await import('./apps')
  setScale((await textSize.get()).scale)
}

/** Follows the phone's setting for the size of text. */
export const followTextSize = () => (nativePlatform === 'android' ? askAndroid().catch(() => {}) : followSystemFont())
