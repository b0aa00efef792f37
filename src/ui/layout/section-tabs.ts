import { ref, type Ref } from 'vue'
import { rectOf, scrollTo, scrollerOf } from '@/phone/layout'
import { usePage } from '@/phone/pages'

/**
 * Tracks which section of the page, an element with `data-section="name"`, is visible below the bar, and scrolls to
 * others.
 */
export const useSections = (bar: Readonly<Ref<HTMLElement | null>>, names: () => string[]) => {
  const current = ref(names()[0])
  /**
   * The scroll position after a tap on a tab. The tapped section stays current there, even if the page is too short to
   * scroll it to the top.
   */
  let scrolledTo: number | undefined

  const scroller = () => scrollerOf(bar.value!)
  /** The section's distance from the bar. */
  const distance = (name: string) => {
    const section = scroller().querySelector(`[data-section="${name}"]`)
    const barsEnd = parseFloat(getComputedStyle(bar.value!).top) + bar.value!.offsetHeight
    return section ? rectOf(section).top - rectOf(scroller()).top - barsEnd : Infinity
  }

  /** At the end, the last section is current, even if the page is too short to scroll it to the top. */
  const atEnd = () => scroller().scrollHeight - scroller().scrollTop - scroller().clientHeight < 2

  usePage().onScroll(top => {
    if (top === scrolledTo || scrolledTo === Infinity) return
    scrolledTo = undefined
    current.value = atEnd() ? names().at(-1) : (names().findLast(name => distance(name) < 2) ?? names()[0])
  })

  const lead = async (name: string) => {
    current.value = name
    scrolledTo = Infinity
    await scrollTo(scroller(), scroller().scrollTop + distance(name))
    scrolledTo = scroller().scrollTop
  }
  return { current, lead }
}
