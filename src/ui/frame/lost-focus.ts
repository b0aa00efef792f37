import { isCovered } from './page-transitions'
import { focus, headingOf } from './page-focus'

/**
 * When the focused element is removed, like the button that cancels an order, moves the focus to the nearest heading
 * instead of the body.
 */
export const replaceLostFocus = (host: HTMLElement) => {
  /** The focused element and its ancestors. */
  let path: HTMLElement[] = []
  host.addEventListener('focusin', event => {
    path = event.composedPath().slice(0, event.composedPath().indexOf(host)) as HTMLElement[]
  })
  host.addEventListener('focusout', async ({ target }) => {
    // Some browsers also fire this just before they remove the element.
    await null
    if (path[0] === target && path[0]?.isConnected) path = []
  })

  const replace = () => {
    if (!path[0] || path[0].isConnected || document.activeElement !== document.body) return
    const heading = path
      .filter(element => element.isConnected && !isCovered(element))
      .map(headingOf)
      .find(Boolean)
    path = []
    if (heading) focus(heading)
  }
  new MutationObserver(replace).observe(host, { childList: true, subtree: true })
}
