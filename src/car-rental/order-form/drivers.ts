import { computed, proxyRefs, ref, watch } from 'vue'
import { useRecord } from '@/ui/list/record'
import { askDrivers, type Driver } from '../driver/service'

const same = (one: Driver['id'] | undefined, other: Driver['id']) => String(one) === String(other)

/** Whom the member lets drive, and who drives this time. Both are as the service has them, at each appearance of the page. */
export const useDrivers = (firstAtOnce: boolean) => {
  const found = useRecord(() => askDrivers('DRIVERLIST', {}), { eachShow: true, lasting: true })
  const chosenId = ref<Driver['id']>()
  const book = computed(() => found.record ?? [])
  // The list may come back in another order.
  watch(book, ([first]) => {
    if (firstAtOnce) chosenId.value ??= first?.id
  })
  return proxyRefs({
    book,
    found,
    chosen: computed(() => book.value.find(({ id }) => same(chosenId.value, id))),
    choose: ({ id }: Driver) => {
      chosenId.value = id
    },
  })
}
export type Drivers = ReturnType<typeof useDrivers>
