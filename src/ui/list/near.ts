import { inject, onBeforeUnmount, provide, type InjectionKey } from 'vue'
import { scrollerOf } from '@/phone/layout'

/** What a row is told: whether it is near, and how high it is. */
type Told = (isNear: boolean, height: number) => void
type Watch = (row: Element, told: Told) => () => void

const key: InjectionKey<Watch> = Symbol('near rows')

/** How much is watched beyond each end of what shows, in heights of that. */
const beyond = 2
const isSeen = ({ boundingClientRect: row, rootBounds }: IntersectionObserverEntry) => {
  const { top, bottom, height } = rootBounds!
  const margin = (height * beyond) / (1 + 2 * beyond)
  return row.bottom > top + margin && row.top < bottom - margin
}

/**
 * Tells the rows of a long list when they come near to sight, and when they are far from it. One watcher does for all.
 * Rows that nobody sees yet are told one by one, a row a frame, so that drawing them holds up no frame.
 */
export const useNearRows = () => {
  const rows = new Map<Element, Told>()
  const waiting = new Map<Element, () => void>()
  let frame = 0
  const tellNext = () => {
    const [next] = waiting
    frame = next ? requestAnimationFrame(tellNext) : 0
    if (!next) return
    waiting.delete(next[0])
    next[1]()
  }

  const see = (moments: IntersectionObserverEntry[]) => {
    for (const moment of moments) {
      const { target, isIntersecting, boundingClientRect, rootBounds } = moment
      // A page that is covered has no height, and nothing on it has gone far.
      if (!rootBounds?.height) continue
      const tell = () => rows.get(target)?.(isIntersecting, boundingClientRect.height)
      waiting.delete(target)
      if (isSeen(moment)) tell()
      else waiting.set(target, tell)
    }
    if (waiting.size) frame ||= requestAnimationFrame(tellNext)
  }

  let sight: IntersectionObserver | undefined
  provide(key, (row, told) => {
    sight ??= new IntersectionObserver(see, { root: scrollerOf(row), rootMargin: `${beyond * 100}% 0px` })
    rows.set(row, told)
    sight.observe(row)
    return () => {
      rows.delete(row)
      waiting.delete(row)
      sight!.unobserve(row)
    }
  })
  onBeforeUnmount(() => {
    cancelAnimationFrame(frame)
    sight?.disconnect()
  })
}

export const useNear = () => inject(key)!
