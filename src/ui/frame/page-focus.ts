import { onBeforeUnmount, watch, type Ref } from 'vue'
import { topPage, type LivePage } from '@/phone/pages'

/** Covered pages take neither taps nor the focus. To mark them inert would cost as much as drawing them anew. */
export const isCovered = (target: EventTarget | null) =>
  target instanceof Element && !!target.closest('.pages > [aria-hidden]')

const isDrawn = (element: HTMLElement) => element.getClientRects().length > 0

/** The title in the bar, or else what the page itself begins with. */
const headingOf = (screen: HTMLElement) =>
  ['h1', 'h2']
    .flatMap(name => [...screen.querySelectorAll<HTMLElement>(name)])
    .find(heading => heading.textContent.trim() && isDrawn(heading))

/** To go back to a text field would bring up the keyboard. */
const canReturnTo = (opener: HTMLElement, screen: HTMLElement) =>
  screen.contains(opener) && isDrawn(opener) && !opener.matches('input, textarea')

/**
 * Screen readers and keys begin at a new page's heading, and on the way back where they left the page. They stay where
 * the page itself, or what lies over it, has put them.
 */
export const usePageFocus = (host: Ref<HTMLElement | null>) => {
  /** What led away from a page: what was tapped, or what had the focus when that has gone, like a row of a sheet. */
  const openers = new WeakMap<LivePage, HTMLElement[]>()
  let tapped: HTMLElement | null = null
  const topScreen = () => host.value?.querySelector<HTMLElement>('.screen:not([aria-hidden])')

  const focus = (element: HTMLElement) => {
    if (element.tabIndex < 0) element.tabIndex = -1
    element.focus({ preventScroll: true })
  }
  const begin = () => {
    const screen = topScreen()
    if (!screen) return false
    const opener = openers.get(topPage.value!)?.find(element => canReturnTo(element, screen))
    const target = opener ?? headingOf(screen)
    if (target) focus(target)
    return !!target
  }

  const isFree = () => document.activeElement === document.body || isCovered(document.activeElement)
  /** For pages whose heading comes with their data. */
  const later = new MutationObserver(() => {
    if (!isFree() || begin()) later.disconnect()
  })
  /** The page that people were on when the focus was last looked after. */
  let current: LivePage | undefined
  const leave = () => {
    if (current === topPage.value) return
    later.disconnect()
    const active = document.activeElement as HTMLElement
    if (current) openers.set(current, tapped ? [tapped, active] : [active])
    current = topPage.value
    // The soft keyboard goes with it.
    if (isCovered(active)) active.blur()
  }
  watch(topPage, leave, { flush: 'post' })
  const enter = () => {
    // The app's first page is read from its beginning.
    const isFirst = !current
    leave()
    const screen = topScreen()
    if (!screen || isFirst || !isFree() || begin()) return
    later.observe(screen, { childList: true, subtree: true })
  }
  onBeforeUnmount(() => later.disconnect())

  return {
    enter,
    /** iOS gives the focus to nothing that is tapped. */
    noteTap: (target: EventTarget | null) => {
      tapped = (target as Element).closest<HTMLElement>('button, a, [tabindex]')
    },
    leaveCovered: (target: EventTarget | null) => {
      if (isCovered(target)) begin()
    },
  }
}
