import { ref } from 'vue'
import { usePage } from '@/phone/pages'

/** Whether the page is scrolled by more than `after` pixels. For bars that turn solid then. */
export const useScrolledBar = (after = 0) => {
  const scrolled = ref(false)
  usePage().onScroll(top => {
    scrolled.value = top > after
  })
  return scrolled
}
