import { swipeBack } from '@/phone/pages'

/** In pixels: where a back swipe may start, and how long it must be. */
const edge = 24
const minLength = 80

/** Whether the element handles a swipe to the right itself. */
const handlesSwipe = (element: Element) =>
  element.scrollLeft > 0 ||
  element.matches('input[type=range]') ||
  !/auto|manipulation|pan-x/.test(getComputedStyle(element).touchAction)

const isHandled = (target: Element) => {
  for (let element: Element | null = target; element; element = element.parentElement)
    if (handlesSwipe(element)) return true
  return false
}

/** A horizontal swipe from the left edge goes back. In a zoomed page, it pans instead. */
export const followBackSwipe = (host: HTMLElement) => {
  let from: Touch | undefined
  const start = ({ touches, target }: TouchEvent) => {
    const [first] = touches
    const begins = touches.length === 1 && first!.clientX < edge && (visualViewport?.scale ?? 1) === 1
    from = begins && !isHandled(target as Element) ? first : undefined
  }
  const end = ({ changedTouches }: TouchEvent) => {
    if (!from) return
    const [right, down] = [changedTouches[0]!.clientX - from.clientX, changedTouches[0]!.clientY - from.clientY]
    from = undefined
    if (right > minLength && right > 2 * Math.abs(down)) swipeBack()
  }
  host.addEventListener('touchstart', start, { passive: true })
  host.addEventListener('touchend', end, { passive: true })
}
