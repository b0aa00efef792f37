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

/** Does what can wait: one thing a frame, so that it holds up none, and more where much has gathered. */
const useQueue = () => {
  const waiting = new Map<Element, () => void>()
  let frame = 0
  const work = () => {
    const next = [...waiting].slice(0, Math.ceil(waiting.size / 8))
    frame = next.length ? requestAnimationFrame(work) : 0
    for (const [row, act] of next) {
      waiting.delete(row)
      act()
    }
  }
  onBeforeUnmount(() => cancelAnimationFrame(frame))
  return {
    add: (row: Element, act: () => void) => {
      waiting.set(row, act)
      frame ||= requestAnimationFrame(work)
    },
    drop: (row: Element) => waiting.delete(row),
  }
}

/**
 * Tells the rows of a long list when they come near to sight, and when they are far from it. One watcher does for all;
 * whoever is in sight is told at once, the others one after the other.
 */
export const useNearRows = () => {
  const rows = new Map<Element, Told>()
  const near = new Set<Element>()
  const later = useQueue()

  const see = (moment: IntersectionObserverEntry) => {
    const { target, isIntersecting, boundingClientRect, rootBounds } = moment
    // A page that is covered has no height, and nothing on it has gone far.
    if (!rootBounds?.height || near.has(target) === isIntersecting) return
    near[isIntersecting ? 'add' : 'delete'](target)
    const tell = () => rows.get(target)?.(isIntersecting, boundingClientRect.height)
    later.drop(target)
    if (isSeen(moment)) tell()
    else later.add(target, tell)
  }

  let sight: IntersectionObserver | undefined
  provide(key, (row, told) => {
    sight ??= new IntersectionObserver(moments => moments.forEach(see), {
      root: scrollerOf(row),
      rootMargin: `${beyond * 100}% 0px`,
    })
    rows.set(row, told)
    sight.observe(row)
    return () => {
      rows.delete(row)
      near.delete(row)
      later.drop(row)
      sight!.unobserve(row)
    }
  })
  onBeforeUnmount(() => sight?.disconnect())
}

export const useNear = () => inject(key)!
