/** How long a row or a wheel takes to come to rest. */
const restTime = 400

const swallowClick = () => {
  const swallow = (click: Event) => click.stopPropagation()
  addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', swallow, { capture: true }))
}

/** A mouse drags what a finger scrolls. It snaps to nothing meanwhile; `released` leads it to its place. */
export const dragWithMouse = (event: PointerEvent, along: 'x' | 'y', released: () => void) => {
  if (event.pointerType !== 'mouse' || event.button) return
  const element = event.currentTarget as HTMLElement
  const [offset, place] = along === 'x' ? (['scrollLeft', 'clientX'] as const) : (['scrollTop', 'clientY'] as const)
  const from = event[place]
  const start = element[offset]
  let moved = false
  const move = (now: PointerEvent) => {
    moved ||= Math.abs(now[place] - from) > 4
    if (!moved) return
    element.style.scrollSnapType = 'none'
    element[offset] = start + from - now[place]
  }
  const stop = () => {
    removeEventListener('pointermove', move)
    if (!moved) return
    swallowClick()
    released()
    setTimeout(() => {
      element.style.scrollSnapType = ''
    }, restTime)
  }
  addEventListener('pointermove', move)
  addEventListener('pointerup', stop, { once: true })
}
