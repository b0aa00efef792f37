import { proxyRefs, ref, watch } from 'vue'
import { usePagedList, type ListPage } from './paged-list'

/** How long typing has to rest, in milliseconds. */
const pause = 500
const never = new Promise<never>(() => {})

/**
 * Searches as somebody types. `searched` is the text whose results show; while it is empty there is nothing to find.
 * What comes once another text stands in the field is dropped: the next search is about to begin.
 */
export const useKeywordSearch = <Row>(find: (text: string) => Promise<ListPage<Row>>) => {
  const text = ref('')
  const searched = ref('')
  const list = usePagedList<Row>({
    load: async () => {
      const asked = searched.value
      try {
        return await find(asked)
      } finally {
        if (text.value !== asked) await never
      }
    },
    waits: true,
  })

  watch(text, (typed, _, onCleanup) => {
    const rest = setTimeout(() => {
      searched.value = typed
      if (typed) void list.reload()
    }, pause)
    onCleanup(() => clearTimeout(rest))
  })
  return proxyRefs({ text, searched, list })
}
