import { computed, ref, watch } from 'vue'
import type { LoadedRecord } from '@/ui/list/record'

type Loading = Pick<LoadedRecord<unknown>, 'status'>

/** Milliseconds to wait for the member's records after the offer has loaded. */
const timeout = 1000

/**
 * The loading state of a form. Wallets, coupons and points change its fields and its price, so it waits a moment for them
 * to avoid a layout shift.
 */
export const useFormStatus = (offer: Loading, ...held: Loading[]) => {
  const timedOut = ref(false)
  watch(
    () => offer.status,
    status => {
      if (status === 'full') setTimeout(() => (timedOut.value = true), timeout)
    },
    { immediate: true },
  )
  return computed(() =>
    offer.status === 'full' && !timedOut.value && held.some(({ status }) => status === 'loading')
      ? 'loading'
      : offer.status,
  )
}
