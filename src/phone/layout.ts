import { nextTick } from 'vue'

/** Where things stand on the screen, and how far the page or a list has scrolled. */

/** Place and size in pixels, from the screen's top left corner. */
export const rectOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect()
  return { left, top, width, height }
}

/** What scrolls when a finger moves over the element: a list or a sheet of its own, else the page. */
export const scrollerOf = (element: Element): HTMLElement => {
  let parent = element.parentElement
  while (parent?.parentElement && !/auto|scroll/.test(getComputedStyle(parent).overflowY)) parent = parent.parentElement
  return parent ?? document.documentElement
}

/** The latest page that is drawn and is not on its way out. */
const pageScroller = () =>
  [...document.querySelectorAll<HTMLElement>('.screen:not([aria-hidden]) > .scroller')]
    .filter(({ clientHeight }) => clientHeight > 0)
    .at(-1)

/** Whoever asked the phone for less motion sees things in their place at once. */
export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches
export const scrollBehavior = (): ScrollBehavior => (prefersReducedMotion() ? 'instant' : 'smooth')

const moves = new WeakMap<HTMLElement, () => void>()
const slowing = (part: number) => 1 - (1 - part) ** 3

/** Scrolls in `duration` milliseconds. A finger or a wheel on the way takes over, and so does a later call. */
export const scrollTo = (scroller: HTMLElement, top: number, duration = 300) =>
  new Promise<void>(resolve => {
    moves.get(scroller)?.()
    const touches = new AbortController()
    let frame = 0
    const stop = () => {
      cancelAnimationFrame(frame)
      touches.abort()
      resolve()
    }
    moves.set(scroller, stop)
    for (const touch of ['pointerdown', 'wheel'])
      scroller.addEventListener(touch, stop, { passive: true, signal: touches.signal })

    const from = scroller.scrollTop
    const began = performance.now()
    const step = (now: number) => {
      const part = Math.max(0, Math.min(1, (now - began) / duration))
      scroller.scrollTop = from + (top - from) * slowing(part)
      if (part === 1) stop()
      else frame = requestAnimationFrame(step)
    }
    if (duration > 0 && !prefersReducedMotion()) frame = requestAnimationFrame(step)
    else step(Infinity)
  })

/** Scrolls the page that shows. */
export const scrollPageTo = async (top: number, duration?: number) => {
  const scroller = pageScroller()
  if (scroller) await scrollTo(scroller, top, duration)
}

/** The place of the first thing on the page that shows which matches. */
export const rectOnPage = async (selector: string) => {
  const found = pageScroller()?.querySelector(selector)
  return found ? rectOf(found) : undefined
}

/** Brings the first thing on the page that shows into view which matches, once what has just changed is drawn. */
export const bringIntoView = async (selector: string) => {
  await nextTick()
  pageScroller()?.querySelector(selector)?.scrollIntoView({ behavior: scrollBehavior(), block: 'center' })
}
