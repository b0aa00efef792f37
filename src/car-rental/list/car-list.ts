import { computed, shallowRef } from 'vue'
import { scrollPageTo } from '@/phone/layout'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import type { CarFinder } from '../channels'
import type { PlaceEnd } from '../places/rental-place'
import type { CarGroup } from '../rented-car'
import type { RentalSearch } from '../search/rental-search'

/** The service sends all cars at once; so many come into sight at a time. */
const aPage = 10

/** The cars of one search, and the search itself: whatever is chosen elsewhere meanwhile, the list stays true to it. */
export const useCarList = ({ first, find, names }: CarFinder) => {
  const search = shallowRef(first)
  let found: CarGroup[] = []

  const list = usePagedList<CarGroup>({
    load: async (page): Promise<ListPage<CarGroup>> => {
      if (page === 1) {
        const asked = search.value
        const answer = await find(asked)
        if ('refused' in answer || asked !== search.value) return answer
        found = answer.rows
      }
      return { rows: found.slice((page - 1) * aPage, page * aPage), more: found.length > page * aPage }
    },
  })

  const told = shallowRef<Partial<Record<PlaceEnd, string>>>({})
  void names?.().then(known => {
    told.value = known
  })
  const nameOf = (end: PlaceEnd) => (search.value === first && told.value[end]) || search.value[end]?.name
  const places = computed(() => [nameOf('pickUp'), nameOf('dropOff')].filter(Boolean).join(' - '))

  const searchFor = (wanted: RentalSearch) => {
    search.value = wanted
    void list.reload()
    void scrollPageTo(0, 0)
  }
  return { search, places, list, searchFor }
}
