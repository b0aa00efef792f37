import { swipeBack } from '@/phone/pages'

/** In pixels: where a swipe begins that goes back, and how long it is. */
const edge = 24
const farEnough = 80

/** It can follow the finger to the right, by itself or by its code. */
const takesSwipe = (element: Element) =>
  element.scrollLeft > 0 ||
  element.matches('input[type=range]') ||
  !/auto|manipulation|pan-x/.test(getComputedStyle(element).touchAction)

const isTaken = (target: Element) => {
  for (let element: Element | null = target; element; element = element.parentElement)
    if (takesSwipe(element)) return true
  return false
}

/** A level swipe of one finger from the left edge goes back. In a page that is zoomed it moves what is seen of it. */
export const followBackSwipe = (host: HTMLElement) => {
  let from: Touch | undefined
  const start = ({ touches, target }: TouchEvent) => {
    const [first] = touches
    const begins = touches.length === 1 && first!.clientX < edge && (visualViewport?.scale ?? 1) === 1
    from = begins && !isTaken(target as Element) ? first : undefined
  }
  const end = ({ changedTouches }: TouchEvent) => {
    if (!from) return
    const [right, down] = [changedTouches[0]!.clientX - from.clientX, changedTouches[0]!.clientY - from.clientY]
    from = undefined
    if (right > farEnough && right > 2 * Math.abs(down)) swipeBack()
  }
  host.addEventListener('touchstart', start, { passive: true })
  host.addEventListener('touchend', end, { passive: true })
}
