import { ref, type Ref } from 'vue'
import { rectOf, scrollTo, scrollerOf } from '@/phone/layout'
import { usePage } from '@/phone/pages'

/**
 * Follows the sections of a page, which are its elements with `data-section="name"`: tells the one that shows below
 * the bar, and scrolls to another.
 */
export const useSections = (bar: Readonly<Ref<HTMLElement | null>>, names: () => string[]) => {
  const current = ref(names()[0])
  /** Where the page was led by a tap. There the tapped section counts, though the page may be too short to bring it up. */
  let ledTo: number | undefined

  const scroller = () => scrollerOf(bar.value!)
  /** How far below the bar's place at the top a section begins. */
  const distance = (name: string) => {
    const section = scroller().querySelector(`[data-section="${name}"]`)
    const barsEnd = parseFloat(getComputedStyle(bar.value!).top) + bar.value!.offsetHeight
    return section ? rectOf(section).top - rectOf(scroller()).top - barsEnd : Infinity
  }

  /** There the last section shows, though the page may be too short to bring it up. */
  const atEnd = () => scroller().scrollHeight - scroller().scrollTop - scroller().clientHeight < 2

  usePage().onScroll(top => {
    if (top === ledTo || ledTo === Infinity) return
    ledTo = undefined
    current.value = atEnd() ? names().at(-1) : (names().findLast(name => distance(name) < 2) ?? names()[0])
  })

  const lead = async (name: string) => {
    current.value = name
    ledTo = Infinity
    await scrollTo(scroller(), scroller().scrollTop + distance(name))
    ledTo = scroller().scrollTop
  }
  return { current, lead }
}
