import { isCovered } from './page-transitions'
import { focus, headingOf } from './page-focus'

/**
 * What has the focus may go, like the button that cancels an order. Then the nearest heading around it gets the focus, in
 * place of the whole app.
 */
export const replaceLostFocus = (host: HTMLElement) => {
  /** What has the focus, and what it stands in, from the inside out. */
  let path: HTMLElement[] = []
  host.addEventListener('focusin', event => {
    path = event.composedPath().slice(0, event.composedPath().indexOf(host)) as HTMLElement[]
  })
  host.addEventListener('focusout', async ({ target }) => {
    // Some browsers say so before they take it away, too.
    await null
    if (path[0] === target && path[0]?.isConnected) path = []
  })

  const replace = () => {
    if (!path[0] || path[0].isConnected || document.activeElement !== document.body) return
    const heading = path
      .filter(part => part.isConnected && !isCovered(part))
      .map(headingOf)
      .find(Boolean)
    path = []
    if (heading) focus(heading)
  }
  new MutationObserver(replace).observe(host, { childList: true, subtree: true })
}
