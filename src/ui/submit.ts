import { onBeforeUnmount, ref } from 'vue'
import { emit } from '@/phone/events'

/**
 * For the one step forward of a page, under the loading overlay. While it runs it takes no second tap, and however it
 * ends the page can be used again.
 */
export const useSubmit = (step: () => Promise<unknown>) => {
  const busy = ref(false)
  const end = () => {
    if (busy.value) emit('vtloading', 'hide')
    busy.value = false
  }
  onBeforeUnmount(end)
  const submit = async () => {
    if (busy.value) return
    busy.value = true
    emit('vtloading', 'show')
    await step().finally(end)
  }
  return { busy, submit }
}
