import { onScopeDispose, ref, watch } from 'vue'

/** Counts the first responses after an outage, and how often the phone was back online. */
const recoveries = ref(0)
if (globalThis.document) addEventListener('online', () => recoveries.value++)
/** A loader was closed without a response: the next response of any loader ends its outage. */
let closedWithoutAnswer = false

/**
 * Repeats a request without a response as soon as another loader gets one, or the phone is back online. The returned
 * function must be called after each request with whether there was a response.
 */
export const useRetryAfterOutage = (retry: () => unknown) => {
  let isUnanswered = false
  watch(recoveries, () => {
    if (isUnanswered) void retry()
  })
  onScopeDispose(() => {
    closedWithoutAnswer ||= isUnanswered
  }, true)
  return (answered: boolean) => {
    if (answered && (isUnanswered || closedWithoutAnswer)) {
      closedWithoutAnswer = false
      recoveries.value++
    }
    isUnanswered = !answered
  }
}
