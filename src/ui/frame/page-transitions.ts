import { computed, shallowRef, watch, type Ref } from 'vue'
import { prefersReducedMotion } from '@/phone/layout'
import { alivePages, openPages, topPage, type LivePage } from '@/phone/pages'

/** Covered pages take neither taps nor the focus. */
export const isCovered = (target: EventTarget | null) =>
  target instanceof Element && !!target.closest('.pages > [aria-hidden]')

/** As long as the styles let a page move. */
const slideTime = 250

/**
 * Which pages are drawn, and where they stand. A new page waits at the right until it has something to show, then slides
 * over the one before, which gives way a little; back is the same the other way round. The page below stays drawn, so
 * that it is there at once when the one above it goes. `rested` changes when a page has come in, and when its code has
 * come after that.
 */
export const usePageTransitions = (host: Ref<HTMLElement | null>) => {
  const rested = shallowRef({})
  const atRest = () => {
    rested.value = {}
  }
  /** The page that people see: the top one, unless that one is still waiting. */
  const seen = shallowRef<LivePage>()
  const drawn = shallowRef<LivePage[]>([])
  const present = computed(() =>
    [...new Set([...alivePages.value, ...drawn.value])].sort((one, other) => one.id - other.id),
  )

  let timer: ReturnType<typeof setTimeout> | undefined
  const settle = () => {
    timer = undefined
    const pages = openPages.value
    drawn.value = pages.slice(Math.max(0, pages.indexOf(seen.value!) - 1), pages.indexOf(seen.value!) + 1)
    atRest()
  }

  const show = (live: LivePage) => {
    if (live !== topPage.value) return
    if (live === seen.value) return timer === undefined ? atRest() : undefined
    const staying = drawn.value.filter(page => !(page.row.tab && live.row.tab))
    drawn.value = [...new Set([...staying, live])]
    seen.value = live
    clearTimeout(timer)
    if (prefersReducedMotion()) settle()
    else timer = setTimeout(settle, slideTime)
  }
  /** Only what has stood somewhere can move away from there. */
  const showAgain = (live: LivePage) => {
    void host.value?.offsetWidth
    show(live)
  }
  watch(topPage, top => top?.loaded && showAgain(top), { flush: 'post' })

  /** The last that was opened above another: the styles say where it comes from, so it need not be measured first. */
  const arrived = shallowRef<LivePage>()
  const showNew = (live: LivePage) => {
    if (seen.value && live.row.tab) return showAgain(live)
    if (seen.value) arrived.value = live
    show(live)
  }

  const place = (live: LivePage) => {
    if (!seen.value) return
    if (live === seen.value) return live === arrived.value ? 'arriving' : undefined
    return !live.row.tab && (live.id > seen.value.id || seen.value.row.tab) ? 'beside' : 'below'
  }
  /** Until a new page slides in, the one before is still there, and all that belongs to it. */
  const isTabSeen = computed(() => !!(seen.value ?? topPage.value)?.row.tab)
  return {
    present,
    isTabSeen,
    rested,
    showNew,
    place,
    isDrawn: (live: LivePage) => live === topPage.value || drawn.value.includes(live),
  }
}
