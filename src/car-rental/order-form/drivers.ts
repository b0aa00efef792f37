import { computed, proxyRefs, toRefs, watch } from 'vue'
import { useFormEntries } from '@/booking/form/form-entries'
import { useRecord } from '@/ui/list/record'
import { askDrivers, type Driver } from '../driver/service'

const same = (one: Driver['id'] | undefined, other: Driver['id']) => String(one) === String(other)

/** The member's drivers and the selected one, reloaded whenever the page appears. */
export const useDrivers = (selectFirst: boolean) => {
  const found = useRecord(() => askDrivers('DRIVERLIST', {}), { reloadOnShow: true })
  const { chosenId } = toRefs(useFormEntries(() => ({ chosenId: undefined as Driver['id'] | undefined }), 'driver'))
  const list = computed(() => found.record ?? [])
  // Only once: the list may be reloaded in another order.
  watch(list, ([first]) => {
    if (selectFirst) chosenId.value ??= first?.id
  })
  return proxyRefs({
    list,
    found,
    chosen: computed(() => list.value.find(({ id }) => same(chosenId.value, id))),
    choose: ({ id }: Driver) => {
      chosenId.value = id
    },
  })
}
export type Drivers = ReturnType<typeof useDrivers>
