import { watch, type Ref } from 'vue'
import { focus } from '@/phone/layout'
import { stackDepth, topPage, type LivePage } from '@/phone/pages'
import { isCovered } from './page-transitions'

const isRendered = (element: HTMLElement) => element.getClientRects().length > 0

/** The title in the bar, else the first heading of the page. */
export const headingOf = (screen: HTMLElement) =>
  ['h1', 'h2']
    .flatMap(name => [...screen.querySelectorAll<HTMLElement>(name)])
    .find(heading => (heading.getAttribute('aria-label') ?? heading.textContent).trim() && isRendered(heading))

/** Focusing a text field again would open the keyboard. */
const canReturnTo = (opener: HTMLElement, screen: HTMLElement) =>
  screen.contains(opener) && isRendered(opener) && !opener.matches('input, textarea, .leaving *')

/** The latest tap, and the page that it was on. */
export interface Tap {
  page?: LivePage
  element?: HTMLElement | null
}

/**
 * Moves the focus of screen readers and keyboards to the heading of a new page, and on the way back to the element that
 * opened the closed page. A focus set by the page itself, or by an overlay, is kept.
 */
export const moveFocus = (host: HTMLElement, settled: Ref<unknown>, latest: Tap) => {
  const topScreen = () => host.querySelector<HTMLElement>('.screen:not([aria-hidden])')
  const isFree = () => document.activeElement === document.body || isCovered(document.activeElement)

  /** What opened the next page: the tapped element, or the focused one if that is gone, like a row of a sheet. */
  const openers = new WeakMap<LivePage, HTMLElement[]>()
  const focusPage = (screen = topScreen()) => {
    const sheet = screen?.querySelector<HTMLElement>('.popup:not(.leaving) > [role="dialog"]')
    const opener = screen && openers.get(topPage.value!)?.find(element => canReturnTo(element, screen))
    const target = sheet ?? opener ?? (screen && headingOf(screen))
    if (target) focus(target)
    return !!target
  }

  /** iOS doesn't focus tapped elements. */
  let tapped: HTMLElement | null = null
  host.addEventListener(
    'click',
    ({ target }) => {
      tapped = (target as Element).closest<HTMLElement>('button, a, [tabindex]')
    },
    { capture: true },
  )
  host.addEventListener('focusin', ({ target }) => {
    if (isCovered(target)) focusPage()
  })

  // Making a page inert is as slow as rendering it, so it's only done once the Tab key is used.
  const makeCoveredInert = ({ key }: KeyboardEvent) => {
    if (key === 'Tab') host.querySelectorAll<HTMLElement>(':scope > [aria-hidden]').forEach(page => (page.inert = true))
  }
  addEventListener('keydown', makeCoveredInert, { capture: true })
  // Not later: a sheet on the next page may then make the tab bar inert again.
  watch(topPage, () => {
    host.querySelectorAll<HTMLElement>(':scope > [inert]').forEach(page => (page.inert = false))
  })

  /**
   * For pages whose heading loads with their data, and for pages that begin with a sheet, which has no focus to return.
   */
  const observer = new MutationObserver(() => {
    if (isFree() ? focusPage() : !document.activeElement!.closest('[role="dialog"]')) observer.disconnect()
  })
  let current = topPage.value
  const leave = () => {
    if (current === topPage.value) return
    observer.disconnect()
    const active = document.activeElement as HTMLElement
    if (current) openers.set(current, tapped ? [tapped, active] : [active])
    current = topPage.value
    // This closes the soft keyboard.
    if (isCovered(active)) active.blur()
  }
  watch(topPage, leave, { flush: 'post' })
  const enter = () => {
    leave()
    const screen = topScreen()
    if (screen && !(isFree() && focusPage(screen))) observer.observe(screen, { childList: true, subtree: true })
  }
  watch(settled, enter, { flush: 'post' })
  // For a page that was opened before this was loaded.
  if (stackDepth() < 2) return
  if (latest.page && latest.element) openers.set(latest.page, [latest.element])
  enter()
}
