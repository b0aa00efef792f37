import { onBeforeUnmount } from 'vue'
import { emit } from '@/phone/events'

/** Lays the loading overlay over the page until the step has ended, however it ends. */
export const underLoading = <T>(step: Promise<T>) => {
  emit('vtloading', 'show')
  return step.finally(() => emit('vtloading', 'hide'))
}

/** For the one step forward of a page: while it runs, a second tap does nothing. */
export const useSubmit = (step: () => Promise<unknown>) => {
  let busy = false
  onBeforeUnmount(() => {
    if (busy) emit('vtloading', 'hide')
  })
  return async () => {
    if (busy) return
    busy = true
    await underLoading(step()).finally(() => {
      busy = false
    })
  }
}
