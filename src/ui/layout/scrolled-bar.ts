import { ref } from 'vue'
import { usePage } from '@/phone/pages'

/** For bars that turn solid: whether the page has scrolled further than so many pixels. */
export const useScrolledBar = (after = 0) => {
  const scrolled = ref(false)
  usePage().onScroll(top => {
    scrolled.value = top > after
  })
  return scrolled
}
