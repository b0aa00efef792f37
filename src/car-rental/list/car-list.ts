import { computed, shallowRef } from 'vue'
import { scrollPageTo } from '@/phone/layout'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import type { CarFinder } from '../channels'
import type { PlaceEnd } from '../places/rental-place'
import type { CarGroup } from '../found-cars'
import type { RentalSearch } from '../search/rental-search'

/** The service sends all cars at once; the list shows them page by page. */
const pageSize = 10

/** The results of a search. Choices made on other pages meanwhile do not affect it. */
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
      return { rows: found.slice((page - 1) * pageSize, page * pageSize), more: found.length > page * pageSize }
    },
  })

  const loadedNames = shallowRef<Partial<Record<PlaceEnd, string>>>({})
  void names?.().then(loaded => {
    loadedNames.value = loaded
  })
  const nameOf = (end: PlaceEnd) => (search.value === first && loadedNames.value[end]) || search.value[end]?.name
  const places = computed(() => [nameOf('pickUp'), nameOf('dropOff')].filter(Boolean).join(' - '))

  const searchFor = (newSearch: RentalSearch) => {
    search.value = newSearch
    void list.reload()
    void scrollPageTo(0, 0)
  }
  return { search, places, list, searchFor }
}
