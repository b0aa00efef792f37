/** Body text on iOS before people change its size, in pixels. */
const usualSize = 17

/** As much larger as the phone's setting has it, up to twice. What is smaller than usual stays readable. */
export const textScale = (size: number) => Math.min(2, Math.max(1, size / usualSize))

/** iOS tells its setting only by the size of a font. Android's web view enlarges texts by itself. */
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
