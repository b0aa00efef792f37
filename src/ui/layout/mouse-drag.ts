/** Milliseconds until the scrolling has settled. */
const settleTime = 400

const swallowClick = () => {
  const swallow = (click: Event) => click.stopPropagation()
  addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', swallow, { capture: true }))
}

/** Lets a mouse drag what a finger scrolls. Snapping is off meanwhile; `released` scrolls to the final position. */
export const dragWithMouse = (event: PointerEvent, along: 'x' | 'y', released: () => void) => {
  if (event.pointerType !== 'mouse' || event.button) return
  const element = event.currentTarget as HTMLElement
  const [offset, coordinate] =
    along === 'x' ? (['scrollLeft', 'clientX'] as const) : (['scrollTop', 'clientY'] as const)
  const from = event[coordinate]
  const start = element[offset]
  let moved = false
  const move = (now: PointerEvent) => {
    moved ||= Math.abs(now[coordinate] - from) > 4
    if (!moved) return
    element.style.scrollSnapType = 'none'
    element[offset] = start + from - now[coordinate]
  }
  const stop = () => {
    removeEventListener('pointermove', move)
    if (!moved) return
    swallowClick()
    released()
    setTimeout(() => {
      element.style.scrollSnapType = ''
    }, settleTime)
  }
  addEventListener('pointermove', move)
  addEventListener('pointerup', stop, { once: true })
}
