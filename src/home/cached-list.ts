import { computed, shallowRef } from 'vue'
import { languageCode } from '@/locales/languages'
import { usePage } from '@/phone/pages'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { useRetryAfterOutage } from '@/ui/list/retry-after-outage'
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
  /** Why the last refresh failed. Kept until one succeeds. */
  const refreshFault = shallowRef<string>()
  const fault = computed(() => refreshFault.value ?? list.fault)
  /** The language of the list. Empty until its first page has loaded. */
  let language = ''
  let renewal: Promise<void> | undefined
  let isAsking = false

  const ask = async () => {
    language = languageCode()
    isAsking = true
    refreshFault.value = await list.refresh()
    isAsking = false
    noteAnswer(refreshFault.value !== '')
    if (refreshFault.value === undefined) void cacheWithPictures(name, withSavedFiles(list.rows) as HomeCache[List])
    else language = ''
  }
  const renew = () => (renewal = ask())
  const noteAnswer = useRetryAfterOutage(() => isAsking || renew())

  /** Loads the next page, or the first if it hasn't loaded yet. */
  const more = async () => {
    if (!language) return renew()
    await renewal
    if (!language || list.pending) return
    await list.next()
  }

  usePage().onShow(() => {
    if (language !== languageCode() || isStale()) void renew()
  })
  return { list, more, fault }
}
