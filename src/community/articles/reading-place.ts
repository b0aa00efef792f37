import { onBeforeUnmount, onMounted, type Ref } from 'vue'
import { scrollerOf } from '@/phone/layout'
import { usePage } from '@/phone/pages'
import { stored } from '@/phone/storage'

/** How far somebody has read the article that they left last. */
const readingPlace = stored<{ scrollTop: number; newsId: string }>('hotItemObject', 'personal', {
  scrollTop: 0,
  newsId: '',
})

/**
 * Leads back to where an article was left. Pictures come one after the other, so it follows them until the place is there
 * or a hand takes over.
 */
export const useReadingPlace = (article: Ref<HTMLElement | null>, newsId: string) => {
  const { onScroll, onUnload } = usePage()
  let top = 0
  onScroll(now => {
    top = now
  })
  onUnload(() => readingPlace.set({ scrollTop: top, newsId }))

  const left = readingPlace.get()
  if (!left || String(left.newsId) !== newsId || left.scrollTop <= 0) return

  onMounted(() => {
    const scroller = scrollerOf(article.value!)
    const hands = new AbortController()
    const growth = new ResizeObserver(() => {
      scroller.scrollTop = left.scrollTop
      if (Math.abs(scroller.scrollTop - left.scrollTop) < 2) stop()
    })
    const stop = () => {
      growth.disconnect()
      hands.abort()
    }
    growth.observe(article.value!)
    for (const touch of ['pointerdown', 'wheel'])
      scroller.addEventListener(touch, stop, { passive: true, signal: hands.signal })
    onBeforeUnmount(stop)
  })
}
