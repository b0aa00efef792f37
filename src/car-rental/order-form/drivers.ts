import { computed, proxyRefs, toRefs, watch } from 'vue'
import { useFormEntries } from '@/booking/form/form-entries'
import { sameId } from '@/service/id'
import { useRecord } from '@/ui/list/record'
import { askDrivers, type Driver } from '../driver/service'

/** The member's drivers and the selected one, reloaded whenever the page appears. */
export const useDrivers = (selectFirst: boolean) => {
  const found = useRecord(() => askDrivers('DRIVERLIST', {}), { reloadOnShow: true })
  const { last } = toRefs(useFormEntries(() => ({ last: undefined as Driver | undefined }), 'driver'))
  const list = computed(() => found.record ?? [])
  // Only once: the list may be reloaded in another order.
  watch(list, ([first]) => {
    if (selectFirst) last.value ??= first
  })
  return proxyRefs({
    list,
    found,
    /** As last saved. Until the list has loaded, as chosen before. */
    chosen: computed(() => (found.record ? found.record.find(({ id }) => sameId(id, last.value?.id)) : last.value)),
    choose: (driver: Driver) => {
      last.value = driver
    },
  })
}
export type Drivers = ReturnType<typeof useDrivers>
