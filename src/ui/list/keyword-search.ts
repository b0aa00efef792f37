import { proxyRefs, ref, watch } from 'vue'
import { usePagedList, type ListPage, type PagedRows } from './paged-list'

interface Options {
  /** The initial text. It is not searched for until the user types. */
  text?: string
  /** Debounce time in milliseconds. */
  pause?: number
}

const never = new Promise<never>(() => {})

/**
 * Searches while the user types. `searched` is the text of the current results, or empty. Results are ignored if the
 * text has changed meanwhile.
 */
export const useKeywordSearch = <Row>(
  find: (text: string) => Promise<ListPage<Row>>,
  { text: first = '', pause = 500 }: Options = {},
) => {
  const text = ref(first)
  const searched = ref('')
  /** Keyboards add a space after a suggested word. */
  const wanted = () => text.value.trim()
  const list = usePagedList<Row>({
    load: async () => {
      const asked = searched.value
      try {
        return await find(asked)
      } finally {
        if (wanted() !== asked) await never
      }
    },
    manual: true,
  })

  const type = (typed: string) => {
    text.value = typed
  }
  let timer: ReturnType<typeof setTimeout>
  const search = () => {
    clearTimeout(timer)
    searched.value = wanted()
    if (searched.value) void list.reload()
    else list.clear()
  }
  /** Searches without debouncing. */
  const searchFor = (typed: string) => {
    text.value = typed
    search()
  }
  watch(
    wanted,
    (_, __, onCleanup) => {
      timer = setTimeout(search, pause)
      onCleanup(() => clearTimeout(timer))
    },
    { flush: 'sync' },
  )
  return proxyRefs({ text, searched, list: list as PagedRows<Row> & Pick<typeof list, 'clear'>, type, searchFor })
}

export type KeywordSearch<Row> = ReturnType<typeof useKeywordSearch<Row>>
