import { computed, onScopeDispose, shallowRef, watch, type Ref } from 'vue'
import { prefersReducedMotion } from '@/phone/layout'
import { alivePages, openPages, topPage, type LivePage } from '@/phone/pages'

/** Covered pages get neither taps nor the focus. */
export const isCovered = (target: EventTarget | null) =>
  target instanceof Element && !!target.closest('.pages > [aria-hidden]')

/** Must match the duration in the styles. */
const slideTime = 250

/**
 * Decides which pages are rendered, and their positions. A new page waits at the right until it has something to show,
 * then slides over the previous one; going back reverses that. The page below stays rendered, so that it is there at
 * once. `settled` changes when a page has slid in, and again if its code loads after that.
 */
export const usePageTransitions = (host: Ref<HTMLElement | null>) => {
  const settled = shallowRef({})
  const notifySettled = () => {
    settled.value = {}
  }
  /** The visible page: the top one, unless that is still waiting. */
  const visible = shallowRef<LivePage>()
  const rendered = shallowRef<LivePage[]>([])
  const present = computed(() =>
    [...new Set([...alivePages.value, ...rendered.value])].sort((one, other) => one.id - other.id),
  )

  let timer: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(timer))
  const settle = () => {
    timer = undefined
    const pages = openPages.value
    rendered.value = pages.slice(Math.max(0, pages.indexOf(visible.value!) - 1), pages.indexOf(visible.value!) + 1)
    notifySettled()
  }

  const show = (live: LivePage) => {
    if (live !== topPage.value) return
    if (live === visible.value) return timer === undefined ? notifySettled() : undefined
    const staying = rendered.value.filter(page => !(page.row.tab && live.row.tab))
    rendered.value = [...new Set([...staying, live])]
    visible.value = live
    clearTimeout(timer)
    if (prefersReducedMotion()) settle()
    else timer = setTimeout(settle, slideTime)
  }
  /** Forces a layout first, as a transition needs a start position. */
  const showAgain = (live: LivePage) => {
    void host.value?.offsetWidth
    show(live)
  }
  watch(topPage, top => top?.loaded && showAgain(top), { flush: 'post' })

  /** The latest page that was opened above another. Its styles contain its start position, so no layout is needed. */
  const latestOpened = shallowRef<LivePage>()
  const showNew = (live: LivePage) => {
    if (visible.value && live.row.tab) return showAgain(live)
    if (visible.value) latestOpened.value = live
    show(live)
  }

  const positionClass = (live: LivePage) => {
    if (!visible.value) return
    if (live === visible.value) return live === latestOpened.value ? 'arriving' : undefined
    return !live.row.tab && (live.id > visible.value.id || visible.value.row.tab) ? 'beside' : 'below'
  }
  /** The previous page and its tab bar stay until the new page slides in. */
  const isTabVisible = computed(() => !!(visible.value ?? topPage.value)?.row.tab)
  return {
    present,
    isTabVisible,
    settled,
    showNew,
    positionClass,
    isRendered: (live: LivePage) => live === topPage.value || rendered.value.includes(live),
  }
}
