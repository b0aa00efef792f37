import { onBeforeUnmount } from 'vue'
import { emit } from '@/phone/events'
import { clearFault, showLoading } from '@/phone/notices'

/** Covers the page, and gives the way to end that. A text says what is under way. */
const cover = (text?: string) => {
  clearFault()
  if (text) return showLoading(text, true)
  emit('vtloading', 'show')
  return () => emit('vtloading', 'hide')
}

/** Lays the loading overlay over the page until the step has ended, however it ends. */
export const withLoading = <T>(step: Promise<T>, text?: string) => step.finally(cover(text))

/** For the one step forward of a page: while it runs, a second tap does nothing, and gives nothing. */
export const useSubmit = <Given extends unknown[], T>(step: (...given: Given) => Promise<T>, text?: string) => {
  let uncover: (() => void) | undefined
  const end = () => {
    uncover?.()
    uncover = undefined
  }
  onBeforeUnmount(end)
  return async (...given: Given): Promise<T | undefined> => {
    if (uncover) return
    uncover = cover(text)
    return step(...given).finally(end)
  }
}
