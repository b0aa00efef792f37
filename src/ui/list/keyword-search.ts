import { proxyRefs, ref, watch } from 'vue'
import { usePagedList, type ListPage, type PagedRows } from './paged-list'

interface Options {
  /** What stands in the field at first. Nothing is searched for before somebody types. */
  text?: string
  /** How long typing has to rest, in milliseconds. */
  pause?: number
}

const never = new Promise<never>(() => {})

/**
 * Searches as somebody types. `searched` is the text whose results show; while it is empty there is nothing to find.
 * What comes once another text stands in the field is dropped: the next search is about to begin.
 */
export const useKeywordSearch = <Row>(
  find: (text: string) => Promise<ListPage<Row>>,
  { text: first = '', pause = 500 }: Options = {},
) => {
  const text = ref(first)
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
    manual: true,
  })

  const type = (typed: string) => {
    text.value = typed
  }
  let rest: ReturnType<typeof setTimeout>
  /** Does not wait for typing to rest. */
  const searchFor = (wanted: string) => {
    text.value = wanted
    clearTimeout(rest)
    searched.value = wanted
    if (wanted) void list.reload()
    else list.clear()
  }
  watch(
    text,
    (typed, _, onCleanup) => {
      rest = setTimeout(() => searchFor(typed), pause)
      onCleanup(() => clearTimeout(rest))
    },
    { flush: 'sync' },
  )
  return proxyRefs({ text, searched, list: list as PagedRows<Row> & Pick<typeof list, 'clear'>, type, searchFor })
}

export type KeywordSearch<Row> = ReturnType<typeof useKeywordSearch<Row>>
