import { inject, onBeforeUnmount, provide, type InjectionKey } from 'vue'
import { scrollerOf } from '@/phone/layout'

/** Called with whether the row is near the viewport, and its height. */
type Notify = (isNear: boolean, height: number) => void
type Watch = (row: Element, notify: Notify) => () => void

const key: InjectionKey<Watch> = Symbol('near rows')

/** The margin at each end, in viewport heights. */
const margins = 2
const isVisible = ({ boundingClientRect: row, rootBounds }: IntersectionObserverEntry) => {
  const { top, bottom, height } = rootBounds!
  const margin = (height * margins) / (1 + 2 * margins)
  return row.bottom > top + margin && row.top < bottom - margin
}

/** Runs deferred updates: one per frame to keep frames short, and more when many have queued up. */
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
 * Notifies the rows of a long list when they come near the viewport or leave it, with one shared observer. Visible rows
 * are notified at once, others over the next frames.
 */
export const useNearRows = () => {
  const rows = new Map<Element, Notify>()
  const near = new Set<Element>()
  const later = useQueue()

  const see = (entry: IntersectionObserverEntry) => {
    const { target, isIntersecting, boundingClientRect, rootBounds } = entry
    // A covered page has no height, and its rows have not moved.
    if (!rootBounds?.height || near.has(target) === isIntersecting) return
    near[isIntersecting ? 'add' : 'delete'](target)
    const tell = () => rows.get(target)?.(isIntersecting, boundingClientRect.height)
    later.drop(target)
    if (isVisible(entry)) tell()
    else later.add(target, tell)
  }

  let observer: IntersectionObserver | undefined
  provide(key, (row, notify) => {
    observer ??= new IntersectionObserver(entries => entries.forEach(see), {
      root: scrollerOf(row),
      rootMargin: `${margins * 100}% 0px`,
    })
    rows.set(row, notify)
    observer.observe(row)
    return () => {
      rows.delete(row)
      near.delete(row)
      later.drop(row)
      observer!.unobserve(row)
    }
  })
  onBeforeUnmount(() => observer?.disconnect())
}

export const useNear = () => inject(key)!
