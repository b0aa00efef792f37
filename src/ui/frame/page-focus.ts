import { watch, type Ref } from 'vue'
import { stackDepth, topPage, type LivePage } from '@/phone/pages'
import { isCovered } from './page-transitions'

const isDrawn = (element: HTMLElement) => element.getClientRects().length > 0

/** The title in the bar, or else what the page itself begins with. */
export const headingOf = (screen: HTMLElement) =>
  ['h1', 'h2']
    .flatMap(name => [...screen.querySelectorAll<HTMLElement>(name)])
    .find(heading => (heading.getAttribute('aria-label') ?? heading.textContent).trim() && isDrawn(heading))

/** To go back to a text field would bring up the keyboard. */
const canReturnTo = (opener: HTMLElement, screen: HTMLElement) =>
  screen.contains(opener) && isDrawn(opener) && !opener.matches('input, textarea')

export const focus = (element: HTMLElement) => {
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

/**
 * Screen readers and keys begin at a new page's heading, and on the way back where they left the page. They stay where
 * the page itself, or what lies over it, has put them.
 */
export const moveFocus = (host: HTMLElement, rested: Ref<unknown>) => {
  const topScreen = () => host.querySelector<HTMLElement>('.screen:not([aria-hidden])')
  const isFree = () => document.activeElement === document.body || isCovered(document.activeElement)

  /** What led away from a page: what was tapped, or what had the focus when that has gone, like a row of a sheet. */
  const openers = new WeakMap<LivePage, HTMLElement[]>()
  const begin = (screen = topScreen()) => {
    const sheet = screen?.querySelector<HTMLElement>('.popup:not(.leaving) > [role="dialog"]')
    const opener = screen && openers.get(topPage.value!)?.find(element => canReturnTo(element, screen))
    const target = sheet ?? opener ?? (screen && headingOf(screen))
    if (target) focus(target)
    return !!target
  }

  /** iOS gives the focus to nothing that is tapped. */
  let tapped: HTMLElement | null = null
  host.addEventListener(
    'click',
    ({ target }) => {
      tapped = (target as Element).closest<HTMLElement>('button, a, [tabindex]')
    },
    { capture: true },
  )
  host.addEventListener('focusin', ({ target }) => {
    if (isCovered(target)) begin()
  })

  // That costs as much as drawing them anew, so only those pay for it who use keys.
  const shutCovered = ({ key }: KeyboardEvent) => {
    if (key === 'Tab') host.querySelectorAll<HTMLElement>(':scope > [aria-hidden]').forEach(page => (page.inert = true))
  }
  addEventListener('keydown', shutCovered, { capture: true })

  /** For pages whose heading comes with their data, or that begin with a sheet: it has nothing to give the focus back to. */
  const later = new MutationObserver(() => {
    if (isFree() ? begin() : !document.activeElement!.closest('[role="dialog"]')) later.disconnect()
  })
  let current = topPage.value
  const leave = () => {
    if (current === topPage.value) return
    host.querySelectorAll<HTMLElement>(':scope > [inert]').forEach(page => (page.inert = false))
    later.disconnect()
    const active = document.activeElement as HTMLElement
    if (current) openers.set(current, tapped ? [tapped, active] : [active])
    current = topPage.value
    // The soft keyboard goes with it.
    if (isCovered(active)) active.blur()
  }
  watch(topPage, leave, { flush: 'post' })
  const enter = () => {
    leave()
    const screen = topScreen()
    if (screen && !(isFree() && begin(screen))) later.observe(screen, { childList: true, subtree: true })
  }
  watch(rested, enter, { flush: 'sync' })
  // What a link has opened, and what was tapped at once.
  if (stackDepth() > 1) enter()
}
