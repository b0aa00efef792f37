import { defineComponent, onErrorCaptured, ref } from 'vue'
import { isRenderFault, report } from '@/phone/faults'

/** Draws what is in it, or nothing at all where a part of that cannot be drawn: the rest of its list stands. */
export default defineComponent((_, { slots }) => {
  const broken = ref(false)
  onErrorCaptured((fault, _part, where) => {
    report(fault)
    broken.value ||= isRenderFault(where)
    return false
  })
  return () => {
    if (broken.value) return null
    try {
      return slots.default?.()
    } catch (fault) {
      report(fault)
      return null
    }
  }
})
