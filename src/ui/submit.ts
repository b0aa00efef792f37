import { onBeforeUnmount, ref } from 'vue'
import { emit } from '@/phone/events'

/** Lays the loading overlay over the page until the step has ended, however it ends. */
export const underLoading = <T>(step: Promise<T>) => {
  emit('vtloading', 'show')
  return step.finally(() => emit('vtloading', 'hide'))
}

/** For the one step forward of a page: while it runs, a second tap does nothing. */
export const useSubmit = (step: () => Promise<unknown>) => {
  const busy = ref(false)
  const submit = async () => {
    if (busy.value) return
    busy.value = true
    await underLoading(step()).finally(() => { busy.value = false })
  }
  onBeforeUnmount(() => { if (busy.value) emit('vtloading', 'hide') })
  return { busy, submit }
}
