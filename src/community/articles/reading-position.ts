import { onBeforeUnmount, onMounted, type Ref } from 'vue'
import { scrollerOf } from '@/phone/layout'
import { usePage } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { sameId } from '@/service/id'

/** The reading position in the last article. */
const readingPosition = stored<{ scrollTop: number; newsId: string }>('hotItemObject', 'personal', {
  scrollTop: 0,
  newsId: '',
})

/**
 * Restores the reading position. The article grows while its pictures load, so this scrolls again until the position is
 * reached or the user scrolls.
 */
export const useReadingPosition = (article: Ref<HTMLElement | null>, newsId: string) => {
  const { onScroll, onUnload } = usePage()
  let top = 0
  onScroll(now => {
    top = now
  })
  onUnload(() => readingPosition.set({ scrollTop: top, newsId }))

  const saved = readingPosition.get()
  if (!saved || !sameId(saved.newsId, newsId) || saved.scrollTop <= 0) return

  onMounted(() => {
    const scroller = scrollerOf(article.value!)
    const listeners = new AbortController()
    const resizing = new ResizeObserver(() => {
      scroller.scrollTop = saved.scrollTop
      if (Math.abs(scroller.scrollTop - saved.scrollTop) < 2) stop()
    })
    const stop = () => {
      resizing.disconnect()
      listeners.abort()
    }
    resizing.observe(article.value!)
    for (const touch of ['pointerdown', 'wheel'])
      scroller.addEventListener(touch, stop, { passive: true, signal: listeners.signal })
    onBeforeUnmount(stop)
  })
}
