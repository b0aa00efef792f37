import { shallowRef } from 'vue'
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
  /** Why the last try brought nothing. It stands until one does. */
  const fault = shallowRef<string>()
  /** The language that the list is in; none while its first page is missing. */
  let language = ''
  let renewal: Promise<void> | undefined

  const ask = async () => {
    language = languageCode()
    fault.value = await list.refresh()
    if (fault.value === undefined) void keepWithPictures(name, withSavedFiles(list.rows) as HomeCache[List])
    else language = ''
  }
  const renew = () => (renewal = ask())

  /** The page that comes next, or the first if that is still missing. */
  const more = async () => {
    if (!language) return renew()
    await renewal
    if (!language || list.asking) return
    await list.next()
    fault.value = list.fault
  }

  usePage().onShow(() => {
    if (language !== languageCode() || missing()) void renew()
  })
  return { list, more, fault }
}
