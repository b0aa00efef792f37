import { defineComponent, onErrorCaptured, ref } from 'vue'
import { isRenderFault, report } from '@/phone/faults'

/** Renders its slot, or nothing if a part of it fails to render. So one broken row leaves the rest of a list intact. */
export default defineComponent((_, { slots }) => {
  const broken = ref(false)
  onErrorCaptured((fault, _part, info) => {
    report(fault)
    broken.value ||= isRenderFault(info)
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
