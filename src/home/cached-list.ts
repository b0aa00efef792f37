import { shallowRef } from 'vue'
import { languageCode } from '@/locales/languages'
import { usePage } from '@/phone/pages'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { homeCache, type HomeCache } from './home-cache'
import { cacheWithPictures, withSavedFiles, type CachedList } from './saved-pictures'

/**
 * One of the home tab's lists. It shows its cached rows until the service has answered, and reloads when the tab shows in
 * another language or after a failure. `isStale` adds a condition for reloading.
 */
export const useCachedList = <List extends CachedList>(
  name: List,
  load: (page: number) => Promise<ListPage<HomeCache[List][number]>>,
  isStale = () => false,
) => {
  const list = usePagedList({ load, manual: true })
  list.rows = homeCache()[name]
  /** Why the last request failed. Kept until one succeeds. */
  const fault = shallowRef<string>()
  /** The language of the list. Empty until its first page has loaded. */
  let language = ''
  let renewal: Promise<void> | undefined

  const ask = async () => {
    language = languageCode()
    fault.value = await list.refresh()
    if (fault.value === undefined) void cacheWithPictures(name, withSavedFiles(list.rows) as HomeCache[List])
    else language = ''
  }
  const renew = () => (renewal = ask())

  /** Loads the next page, or the first if it hasn't loaded yet. */
  const more = async () => {
    if (!language) return renew()
    await renewal
    if (!language || list.pending) return
    await list.next()
    fault.value = list.fault
  }

  usePage().onShow(() => {
    if (language !== languageCode() || isStale()) void renew()
  })
  return { list, more, fault }
}
