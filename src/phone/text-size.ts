/** The default size of body text on iOS, in pixels. */
const defaultSize = 17

/** From 1 to 2: text gets no smaller than the default. */
export const textScale = (size: number) => Math.min(2, Math.max(1, size / defaultSize))

/** On iOS, the setting shows only in a font's size. Android's web view enlarges text by itself. */
export const followTextSize = () => {
  if (!CSS.supports('font', '-apple-system-body')) return
  const sample = document.createElement('div')
  sample.ariaHidden = 'true'
  sample.style.cssText = 'position: fixed; visibility: hidden; font: -apple-system-body; width: 1em; height: 1em'
  document.body.append(sample)
  new ResizeObserver(() => {
    const scale = textScale(parseFloat(getComputedStyle(sample).fontSize))
    document.documentElement.style.setProperty('--text-scale', String(scale))
  }).observe(sample)
}
