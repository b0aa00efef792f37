import { computed, ref, watch } from 'vue'
import type { LoadedRecord } from '@/ui/list/record'

type Faced = Pick<LoadedRecord<unknown>, 'face'>

/** Milliseconds to wait for the member's records after the offer has loaded. */
const timeout = 1000

/**
 * The loading state of a form. Wallets, coupons and points change its fields and its price, so it waits a moment for them
 * to avoid a layout shift.
 */
export const useFormFace = (offer: Faced, ...held: Faced[]) => {
  const timedOut = ref(false)
  watch(
    () => offer.face,
    face => {
      if (face === 'full') setTimeout(() => (timedOut.value = true), timeout)
    },
    { immediate: true },
  )
  return computed(() =>
    offer.face === 'full' && !timedOut.value && held.some(({ face }) => face === 'loading') ? 'loading' : offer.face,
  )
}
