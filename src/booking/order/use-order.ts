import { computed, watch } from 'vue'
import { usePage } from '@/phone/pages'
import { showFaultOrSignIn } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'

/** The order of a page, loaded each time the page appears. If that fails, the old state stays and the reason is shown. */
export const useOrder = <Order>(ask: Parameters<typeof useRecord<Order>>[0]) => {
  const found = useRecord(ask, { reloadOnShow: true })
  const { isOnTop } = usePage()
  watch(
    () => found.fault,
    fault => {
      if (fault !== undefined && found.record && isOnTop()) void showFaultOrSignIn(fault)
    },
  )
  return {
    order: computed(() => found.record),
    fault: computed(() => (found.status === 'failed' ? found.fault : undefined)),
    load: found.load,
  }
}
