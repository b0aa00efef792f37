import { ref, type Ref } from 'vue'

const slack = 8

/** Which way a swipe turns: -1, 0 or 1. Far enough counts, and so does a quick flick. */
export const turnOf = (way: number, width: number, time: number) => {
  const flick = Math.abs(way) > 3 * slack && Math.abs(way) / time > 0.3
  return flick || Math.abs(way) > width / 3 ? -Math.sign(way) : 0
}

/** A finger or a mouse that moves an element sideways; up and down belongs to the page. `turn` is told at the end of each swipe. */
export const useSwipe = (element: Ref<HTMLElement | null>, turn: (by: number) => void) => {
  const moved = ref<number>()
  let from: PointerEvent | undefined

  const grab = (event: PointerEvent) => {
    if (event.isPrimary && !event.button) from = event
  }
  const move = (event: PointerEvent) => {
    if (!from) return
    const way = event.clientX - from.clientX
    if (moved.value === undefined) {
      if (Math.abs(way) < slack) return
      // Not earlier: a tap belongs to what is under it.
      element.value!.setPointerCapture(event.pointerId)
    }
    moved.value = way
  }
  const end = (event: PointerEvent) => {
    const way = event.type === 'pointerup' && from ? moved.value : 0
    if (moved.value !== undefined)
      turn(turnOf(way ?? 0, element.value!.clientWidth, event.timeStamp - (from?.timeStamp ?? 0)))
    from = undefined
    moved.value = undefined
  }
  return { moved, touches: { pointerdown: grab, pointermove: move, pointerup: end, pointercancel: end } }
}
