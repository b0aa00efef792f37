import { ref, type Ref } from 'vue'

const tolerance = 8

/** The direction of a swipe: -1, 0 or 1. It must be long or fast enough. */
export const turnOf = (distance: number, width: number, time: number) => {
  const flick = Math.abs(distance) > 3 * tolerance && Math.abs(distance) / time > 0.3
  return flick || Math.abs(distance) > width / 3 ? -Math.sign(distance) : 0
}

/**
 * Moves an element sideways by touch or mouse; the page still scrolls vertically. `turn` is called after each swipe.
 */
export const useSwipe = (element: Ref<HTMLElement | null>, turn: (by: number) => void) => {
  const moved = ref<number>()
  let from: PointerEvent | undefined

  const grab = (event: PointerEvent) => {
    if (event.isPrimary && !event.button) from = event
  }
  const move = (event: PointerEvent) => {
    if (!from) return
    const distance = event.clientX - from.clientX
    if (moved.value === undefined) {
      if (Math.abs(distance) < tolerance) return
      // Not earlier, or taps would miss the element below.
      element.value!.setPointerCapture(event.pointerId)
    }
    moved.value = distance
  }
  const end = (event: PointerEvent) => {
    const distance = event.type === 'pointerup' && from ? moved.value : 0
    if (moved.value !== undefined)
      turn(turnOf(distance ?? 0, element.value!.clientWidth, event.timeStamp - (from?.timeStamp ?? 0)))
    from = undefined
    moved.value = undefined
  }
  return { moved, touches: { pointerdown: grab, pointermove: move, pointerup: end, pointercancel: end } }
}
