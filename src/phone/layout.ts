import { nextTick } from 'vue'

/** Positions on the screen, scrolling and focus. */

/** In pixels, relative to the viewport. */
export const rectOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect()
  return { left, top, width, height }
}

/** The nearest scrollable ancestor, or the document. */
export const scrollerOf = (element: Element): HTMLElement => {
  let parent = element.parentElement
  while (parent?.parentElement && !/auto|scroll/.test(getComputedStyle(parent).overflowY)) parent = parent.parentElement
  return parent ?? document.documentElement
}

/** The scroller of the top page, without one that is closing. */
const pageScroller = () =>
  [...document.querySelectorAll<HTMLElement>('.screen:not([aria-hidden]) > .scroller')]
    .filter(({ clientHeight }) => clientHeight > 0)
    .at(-1)

export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches
export const scrollBehavior = (): ScrollBehavior => (prefersReducedMotion() ? 'instant' : 'smooth')

/** Scrolls a row sideways until the item is in its middle. */
export const centreInRow = (row: HTMLElement, item: HTMLElement) =>
  row.scrollTo({ left: item.offsetLeft - (row.clientWidth - item.offsetWidth) / 2, behavior: scrollBehavior() })

const running = new WeakMap<HTMLElement, () => void>()
const easeOut = (part: number) => 1 - (1 - part) ** 3

/** Scrolls within `duration` milliseconds. A touch, the mouse wheel or a later call ends it. */
export const scrollTo = (scroller: HTMLElement, top: number, duration = 300) =>
  new Promise<void>(resolve => {
    running.get(scroller)?.()
    const touches = new AbortController()
    let frame = 0
    const stop = () => {
      cancelAnimationFrame(frame)
      touches.abort()
      resolve()
    }
    running.set(scroller, stop)
    for (const touch of ['pointerdown', 'wheel'])
      scroller.addEventListener(touch, stop, { passive: true, signal: touches.signal })

    const from = scroller.scrollTop
    const began = performance.now()
    const step = (now: number) => {
      const part = Math.max(0, Math.min(1, (now - began) / duration))
      scroller.scrollTop = from + (top - from) * easeOut(part)
      if (part === 1) stop()
      else frame = requestAnimationFrame(step)
    }
    if (duration > 0 && !prefersReducedMotion()) frame = requestAnimationFrame(step)
    else step(Infinity)
  })

/** Scrolls the current page. */
export const scrollPageTo = async (top: number, duration?: number) => {
  const scroller = pageScroller()
  if (scroller) await scrollTo(scroller, top, duration)
}

/** The position of the first match on the current page. */
export const rectOnPage = async (selector: string) => {
  const found = pageScroller()?.querySelector(selector)
  return found ? rectOf(found) : undefined
}

/** Also focuses elements that aren't controls, such as headings. */
export const focus = (element: HTMLElement) => {
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

/**
 * Scrolls the first match on the current page into view, after the next DOM update, and focuses it. Of a text field,
 * pass the element around it: focusing the field itself would open the keyboard.
 */
export const bringIntoView = async (selector: string) => {
  await nextTick()
  const found = pageScroller()?.querySelector<HTMLElement>(selector)
  if (!found) return
  focus(found)
  found.scrollIntoView({ behavior: scrollBehavior(), block: 'center' })
}
