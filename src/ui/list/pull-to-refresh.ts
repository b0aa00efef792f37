import { ref, type Ref } from 'vue'
import { scrollerOf } from '@/phone/layout'

/** How far the list comes down while it is renewed; a finger has to pull it as far. */
const pullRoom = 56

/** A finger that pulls a list down from its very top renews it. */
export const usePullToRefresh = (list: Ref<HTMLElement | null>, renew: () => Promise<unknown>) => {
  const pulled = ref(0)
  const renewing = ref(false)
  let from: Touch | undefined

  const start = (event: TouchEvent) => {
    from = !renewing.value && scrollerOf(list.value!).scrollTop <= 0 ? event.touches[0] : undefined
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
    if (pulled.value >= pullRoom) {
      pulled.value = pullRoom
      renewing.value = true
      await renew()
      renewing.value = false
    }
    pulled.value = 0
  }
  return { pulled, renewing, touches: { touchstart: start, touchmove: move, touchend: end, touchcancel: end } }
}
