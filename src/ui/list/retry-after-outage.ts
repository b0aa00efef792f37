import { onScopeDispose, ref, watch } from 'vue'

/** How often something has answered after a silence. */
const comebacks = ref(0)
/** A loader was closed before anything answered it: the next answer, whoever gets it, ends its outage. */
let isLeftSilent = false

/**
 * For loaders: what stayed without an answer is asked for again as soon as another loader gets one again. The returned
 * function is told after each question whether an answer came.
 */
export const useRetryAfterOutage = (askAgain: () => unknown) => {
  let isSilent = false
  watch(comebacks, () => {
    if (isSilent) void askAgain()
  })
  onScopeDispose(() => {
    isLeftSilent ||= isSilent
  }, true)
  return (answered: boolean) => {
    if (answered && (isSilent || isLeftSilent)) {
      isLeftSilent = false
      comebacks.value++
    }
    isSilent = !answered
  }
}
