import { ref, type Ref } from 'vue'
import { scrollerOf } from '@/phone/layout'

/** How far the list must be pulled, and stays down while it refreshes, in pixels. */
const threshold = 56

/** Refreshes a list that is pulled down from its top. */
export const usePullToRefresh = (list: Ref<HTMLElement | null>, refresh: () => Promise<unknown>) => {
  const pulled = ref(0)
  const refreshing = ref(false)
  let from: Touch | undefined

  const start = (event: TouchEvent) => {
    from = !refreshing.value && scrollerOf(list.value!).scrollTop <= 0 ? event.touches[0] : undefined
  }
  const move = (event: TouchEvent) => {
    if (!from) return
    const { clientX, clientY } = event.touches[0]!
    const way = clientY - from.clientY
    if (!pulled.value && way <= Math.abs(clientX - from.clientX)) return void (from = undefined)
    event.preventDefault()
    pulled.value = Math.max(0, way) / 2
  }
  const end = async () => {
    from = undefined
    if (pulled.value >= threshold) {
      pulled.value = threshold
      refreshing.value = true
      await refresh()
      refreshing.value = false
    }
    pulled.value = 0
  }
  return { pulled, refreshing, touches: { touchstart: start, touchmove: move, touchend: end, touchcancel: end } }
}
