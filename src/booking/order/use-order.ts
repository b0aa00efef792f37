import { computed, watch } from 'vue'
import { showFaultOrSignIn } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'

/** The order that a page is about, asked for at each appearance. Who sees an old state of it hears why. */
export const useOrder = <Order>(ask: Parameters<typeof useRecord<Order>>[0]) => {
  const found = useRecord(ask, { eachShow: true })
  watch(
    () => found.fault,
    fault => {
      if (fault !== undefined && found.record) void showFaultOrSignIn(fault)
    },
  )
  return {
    order: computed(() => found.record),
    fault: computed(() => (found.face === 'failed' ? found.fault : undefined)),
    load: found.load,
  }
}
