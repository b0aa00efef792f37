import { device } from './device'

/**
 * Android's keyboards compose every word, also in Latin letters. Vue ignores what is typed until a composition ends, so
 * fields would have no text before the first space: hide from Vue that one has started.
 */
const readComposedText = () => {
  if (device.os === 'Android') addEventListener('compositionstart', event => event.stopPropagation(), { capture: true })
}

/**
 * Whether a key confirms a character of an input method, such as for Chinese, instead of being pressed for the page.
 * `isComposing` doesn't tell: iOS has reset it by then, and on Android it is set during every word.
 */
export const isForInputMethod = ({ keyCode }: KeyboardEvent) => keyCode === 229

/**
 * The Enter key of iPhone keyboards does nothing in fields without a form, or while the form's button is disabled. So it
 * goes to the form's next field, or closes the keyboard.
 */
const followEnterKey = (event: KeyboardEvent) => {
  const field = event.target
  if (event.key !== 'Enter' || isForInputMethod(event) || !(field instanceof HTMLInputElement)) return
  if (field.form && !field.form.querySelector('button:not([type="button"]):disabled')) return
  const fields = [...(field.form?.querySelectorAll('input') ?? [])]
  const next = fields[fields.indexOf(field) + 1]
  if (next) next.focus()
  else field.blur()
}

/** In pixels. Anything lower is the toolbar of a hardware keyboard. */
const minHeight = 120

/** In milliseconds: longer than a keyboard takes to open or close. */
const keyboardTime = 500

const isField = (target: EventTarget | null) => target instanceof Element && target.matches('input, textarea')
const isTyping = () => isField(document.activeElement)

/**
 * Tells the styles which part of the page is visible above the soft keyboard. `--keyboard` is the height that it
 * covers: 0 on Android, which shrinks the page. `--panned` is how far iOS has moved the page up to show a field. The
 * root has the class `typing` while the keyboard is open.
 */
export const followKeyboard = () => {
  readComposedText()
  const viewport = globalThis.visualViewport
  if (!viewport) return
  const root = document.documentElement
  /** Each change restyles the whole page, so the defaults are not set at the start. */
  const set = (name: string, length: number) => {
    const now = `${Math.max(0, Math.round(length))}px`
    if (now !== (root.style.getPropertyValue(name) || '0px')) root.style.setProperty(name, now)
  }
  /** The visible size without a keyboard, measured again when the phone is rotated. */
  const full = { width: 0, height: 0 }

  const fit = () => {
    // The page is zoomed in.
    if (viewport.scale > 1.01) return
    if (full.width !== root.clientWidth) Object.assign(full, { width: root.clientWidth, height: 0 })
    full.height = Math.max(full.height, viewport.height)
    const wasOpen = root.classList.contains('typing')
    const isVisible = full.height - viewport.height > minHeight
    const isOpen = isVisible && isTyping()
    root.classList.toggle('typing', isOpen)
    // iOS 26 still reports an offset after the keyboard has closed.
    set('--panned', isVisible ? viewport.offsetTop : 0)
    set('--keyboard', root.clientHeight - viewport.height - viewport.offsetTop)
    if (isOpen && !wasOpen) document.activeElement?.scrollIntoView({ block: 'nearest' })
  }
  for (const change of ['resize', 'scroll']) viewport.addEventListener(change, fit)
  // Only for fields: `fit` forces a layout, and the focus also moves while a page opens.
  const focusMoved = ({ target }: Event) => {
    if (!isField(target)) return
    fit()
    // iOS 26 doesn't always report when its keyboard has opened or closed.
    setTimeout(fit, keyboardTime)
  }
  for (const change of ['focusin', 'focusout']) addEventListener(change, focusMoved)
  fit()
  addEventListener('keydown', event => root.classList.contains('typing') && followEnterKey(event))
}
