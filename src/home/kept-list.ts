import { computed, shallowRef } from 'vue'
import { languageCode } from '@/locales/languages'
import { usePage } from '@/phone/pages'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { homeCache, type HomeCache } from './home-cache'
import { keepWithPictures, withSavedFiles, type KeptList } from './saved-pictures'

/**
 * One of the home tab's lists. It shows what it held last time until the service has answered, and asks anew when the
 * tab appears in another language or after a failure. `missing` may name a further reason.
 */
export const useKeptList = <List extends KeptList>(
  name: List,
  load: (page: number) => Promise<ListPage<HomeCache[List][number]>>,
  missing = () => false,
) => {
  const list = usePagedList({ load, waits: true })
  list.rows = homeCache()[name]
  const unanswered = shallowRef<string>()
  let language = ''
  let renewal: Promise<void> | undefined

  const ask = async () => {
    language = languageCode()
    unanswered.value = await list.refresh()
    if (unanswered.value !== undefined) {
      language = ''
      return
    }
    void keepWithPictures(name, withSavedFiles(list.rows) as HomeCache[List])
  }
  const renew = () => renewal = ask()

  /** The next page. After a failure it is the one that is still missing. */
  const more = async () => {
    if (unanswered.value !== undefined) return renew()
    await renewal
    await list.next()
  }

  usePage().onShow(() => { if (language !== languageCode() || missing()) void renew() })
  return { list, more, fault: computed(() => unanswered.value ?? list.fault) }
}
