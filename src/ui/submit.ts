import { onBeforeUnmount } from 'vue'
import { emit } from '@/phone/events'
import { clearFault, showLoading } from '@/phone/notices'

/** Blocks the page, and returns a function that ends that. `text` describes what is under way. */
const block = (text?: string) => {
  clearFault()
  if (text) return showLoading(text, true)
  emit('vtloading', 'show')
  return () => emit('vtloading', 'hide')
}

/** Shows the loading overlay until `step` settles. */
export const withLoading = <T>(step: Promise<T>, text?: string) => step.finally(block(text))

/** For submit buttons: ignores further taps while the step is running, and then resolves to undefined. */
export const useSubmit = <Given extends unknown[], T>(step: (...given: Given) => Promise<T>, text?: string) => {
  let unblock: (() => void) | undefined
  const end = () => {
    unblock?.()
    unblock = undefined
  }
  onBeforeUnmount(end)
  return async (...given: Given): Promise<T | undefined> => {
    if (unblock) return
    unblock = block(text)
    return step(...given).finally(end)
  }
}
