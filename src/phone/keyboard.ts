/** In pixels. What takes less room is the bar that comes with a real keyboard. */
const lowest = 120

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false

/**
 * Tells the styles where the page can be seen while the soft keyboard is open. `--keyboard` is what it covers at the foot:
 * nothing on Android, which makes the page shorter. `--panned` is what iOS pushes out at the top to show a field. The
 * class `typing` stands on the root until the keyboard closes.
 */
export const followKeyboard = () => {
  const seen = globalThis.visualViewport
  if (!seen) return
  const root = document.documentElement
  /** Each change has the whole page drawn anew, so none is made at the start. */
  const set = (name: string, length: number) => {
    const now = `${Math.max(0, Math.round(length))}px`
    if (now !== (root.style.getPropertyValue(name) || '0px')) root.style.setProperty(name, now)
  }
  /** The page without a keyboard. A phone that is turned has another one. */
  const whole = { width: 0, height: 0 }

  const fit = () => {
    // Fingers have zoomed into the page.
    if (seen.scale > 1.01) return
    if (whole.width !== root.clientWidth) Object.assign(whole, { width: root.clientWidth, height: 0 })
    whole.height = Math.max(whole.height, seen.height)
    const wasOpen = root.classList.contains('typing')
    const isOpen = whole.height - seen.height > lowest && isTyping()
    root.classList.toggle('typing', isOpen)
    set('--panned', seen.offsetTop)
    set('--keyboard', root.clientHeight - seen.height - seen.offsetTop)
    if (isOpen && !wasOpen) document.activeElement?.scrollIntoView({ block: 'nearest' })
  }
  for (const change of ['resize', 'scroll']) seen.addEventListener(change, fit)
  for (const change of ['focusin', 'focusout']) addEventListener(change, fit)
  fit()
}
