import { computed, ref, watch } from 'vue'
import type { LoadedRecord } from '@/ui/list/record'

type Faced = Pick<LoadedRecord<unknown>, 'face'>

/** Milliseconds that a form waits, once it is known what can be ordered. */
const patience = 1000

/**
 * The face of a form. Wallets, coupons and points change its fields and its price: it waits a moment for what the member
 * holds, so that nothing moves below a finger.
 */
export const useFormFace = (offer: Faced, ...held: Faced[]) => {
  const waited = ref(false)
  watch(
    () => offer.face,
    face => {
      if (face === 'full') setTimeout(() => (waited.value = true), patience)
    },
    { immediate: true },
  )
  return computed(() =>
    offer.face === 'full' && !waited.value && held.some(({ face }) => face === 'loading') ? 'loading' : offer.face,
  )
}
