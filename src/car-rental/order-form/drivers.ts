import { computed, proxyRefs, ref, watch } from 'vue'
import { useRecord } from '@/ui/list/record'
import { askDrivers, type Driver } from '../driver/service'

const same = (one: Driver['id'] | undefined, other: Driver['id']) => String(one) === String(other)

/** The member's drivers and the selected one, reloaded whenever the page appears. */
export const useDrivers = (selectFirst: boolean) => {
  const found = useRecord(() => askDrivers('DRIVERLIST', {}), { reloadOnShow: true })
  const chosenId = ref<Driver['id']>()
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
