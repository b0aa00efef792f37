import { onBeforeUnmount, watch } from 'vue'
import { emit } from '@/phone/events'
import { clearFault, showLoading } from '@/phone/notices'
import { alivePages, topPage } from '@/phone/pages'

const showOverlay = () => {
  emit('vtloading', 'show')
  return () => emit('vtloading', 'hide')
}

/** Blocks the page until it closes or the returned function is called. `text` describes what is under way. */
const block = (text?: string) => {
  clearFault()
  const page = topPage.value
  let unblock: (() => void) | undefined = text ? showLoading(text, true) : showOverlay()
  const end = () => {
    stopWatching()
    unblock?.()
    unblock = undefined
  }
  const stopWatching = watch(alivePages, alive => {
    if (page && !alive.includes(page)) end()
  })
  return end
}

/** Shows the loading overlay until `step` settles or the page closes. */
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
