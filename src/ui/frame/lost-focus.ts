import { focus } from '@/phone/layout'
import { isCovered } from './page-transitions'
import { headingOf } from './page-focus'

const dialogIn = (path: HTMLElement[]) => path.find(({ role }) => role === 'dialog')

/**
 * When the focused element is removed, like the button that cancels an order, moves the focus to the nearest heading
 * instead of the body.
 */
export const replaceLostFocus = (host: HTMLElement) => {
  /** The focused element and its ancestors. */
  let path: HTMLElement[] = []
  /** The same from before the current dialog opened: choosing something in it may replace the button that opened it. */
  let opener: HTMLElement[] = []
  /** Whether the focus has left the element while it was still on the page. */
  let left = false
  host.addEventListener('focusin', event => {
    const next = event.composedPath().slice(0, event.composedPath().indexOf(host)) as HTMLElement[]
    if (dialogIn(next) !== dialogIn(path)) opener = dialogIn(next) && !left ? path : []
    path = next
    left = false
  })
  host.addEventListener('focusout', async ({ target }) => {
    // Some browsers also fire this just before they remove the element.
    await null
    if (path[0] === target && path[0]?.isConnected) left = true
  })

  const replace = () => {
    if (left || !path[0] || path[0].isConnected || document.activeElement !== document.body) return
    const heading = [...(dialogIn(path)?.isConnected ? [] : opener), ...path]
      .filter(element => element.isConnected && !isCovered(element))
      .map(headingOf)
      .find(Boolean)
    path = []
    if (heading) focus(heading)
  }
  new MutationObserver(replace).observe(host, { childList: true, subtree: true })
}
