import { computed, proxyRefs, ref, shallowRef, type Ref } from 'vue'
import { $t } from '@/locales'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { token } from '@/service/session-record'
import { useRetryAfterOutage } from './retry-after-outage'

/**
 * A page of a list, or why the service refuses it. `sent` is the number of rows before invalid ones were removed, and
 * `count` the total on all pages.
 */
export type ListPage<Row> = { rows: Row[]; more: boolean; sent?: number; count?: number } | { refused: string }

/**
 * Creates a page from a response: `pageOf(answer, ({ data }) => data.list)`. `more` tells whether another page follows.
 */
export const pageOf = <Body extends Outcome, Row>(
  answer: Body,
  rows: (answer: Body) => Row[],
  more: (answer: Body) => boolean = () => false,
): ListPage<Row> => (succeeded(answer) ? { rows: rows(answer), more: more(answer) } : { refused: reasonOf(answer) })

interface Options<Row> {
  /** Loads one page. Rejects without a response. */
  load: (page: number) => Promise<ListPage<Row>>
  /** The number of the first page. */
  first?: number
  /** Loads nothing until `reload()`, as in a search. */
  manual?: boolean
  /** Identifies rows, so that none is repeated when the list changes between two pages. */
  idOf?: (row: Row) => string | number | undefined
}

/**
 * Loads a list page by page. A failed page can be requested again without losing the others. Responses to an earlier
 * query or session are ignored.
 */
export const usePagedList = <Row>({ load, first = 1, manual = false, idOf }: Options<Row>) => {
  const rows = ref([]) as Ref<Row[]>
  const more = ref(false)
  const loadedPages = ref(0)
  const pending = ref<'first' | 'next' | 'again'>()
  /** Why the next page is missing; empty without a response. */
  const fault = shallowRef<string>()
  let latest = 0
  /** Rows removed since the last page. The following rows have moved up by as many. */
  let removed = 0

  /** The total of rows, if known. */
  let count: number | undefined

  const isNew = (row: Row) => {
    const id = idOf?.(row)
    return !id || !rows.value.some(other => idOf!(other) === id)
  }

  /** Loads several pages as one. */
  const loadPages = async (index: number, last: number): Promise<ListPage<Row>> => {
    const page = await load(first + index)
    if (index === last || 'refused' in page || !page.more) return page
    const rest = await loadPages(index + 1, last)
    return 'refused' in rest ? rest : { ...rest, rows: [...page.rows, ...rest.rows] }
  }
  /** Without ids, a changed total is the only sign that rows have moved: then all pages are loaded again. */
  const loadNext = async (index: number) => {
    const page = await loadPages(index, index)
    if (idOf || 'refused' in page || page.count === count) return page
    const all = await loadPages(0, index)
    return 'refused' in all ? all : { ...all, whole: true }
  }

  const ask = async (what: 'first' | 'next' | 'again', index = 0, last = index): Promise<string | undefined> => {
    const mine = ++latest
    const session = token.get()
    pending.value = what
    fault.value = undefined
    const asked: Promise<ListPage<Row> & { whole?: boolean }> =
      what === 'next' ? loadNext(index) : loadPages(index, last)
    const found = await asked.catch(noAnswer)
    if (mine !== latest) return
    if (token.get() !== session) return refresh()
    pending.value = undefined
    noteAnswer(!!found)
    if (!found || 'refused' in found) {
      // An empty text means no response, so a refusal always needs a reason.
      const reason = found && (found.refused || $t('systemError'))
      if (what !== 'again') fault.value = reason ?? ''
      return reason ?? ''
    }
    rows.value = what === 'next' && !found.whole ? [...rows.value, ...found.rows.filter(isNew)] : found.rows
    more.value = found.more && (found.sent ?? found.rows.length) > 0
    loadedPages.value = last + 1
    removed = 0
    count = found.count
    if (!rows.value.length) await next()
  }

  /** Resets the list to its initial state. */
  const clear = () => {
    latest++
    rows.value = []
    more.value = false
    loadedPages.value = 0
    pending.value = undefined
    fault.value = undefined
    removed = 0
  }
  /** Loads a new query, starting with an empty list. */
  const reload = () => {
    clear()
    return ask('first')
  }
  const next = async () => {
    if (more.value && !pending.value) await ask('next', Math.max(0, loadedPages.value - removed))
  }
  const add = (row: Row) => {
    rows.value = [row, ...rows.value]
  }
  /** Removes a row that the service has deleted. With `idOf`, the next page includes the rows that have moved up. */
  const remove = (row: Row) => {
    const index = rows.value.indexOf(row)
    if (index < 0) return
    rows.value = rows.value.filter((_, other) => other !== index)
    if (idOf) removed++
    if (!rows.value.length) void next()
  }
  /**
   * Reloads the first page, or all loaded pages, and keeps the rows until then. Resolves to the reason if that fails.
   */
  const refresh = (whole = false): Promise<string | undefined> =>
    rows.value.length ? ask('again', 0, whole ? loadedPages.value - 1 : 0) : reload()

  const noteAnswer = useRetryAfterOutage(() => {
    if (fault.value !== undefined) return rows.value.length ? next() : reload()
  })

  const status = computed(() => {
    if (rows.value.length) return 'full'
    if (pending.value) return 'loading'
    if (fault.value !== undefined) return 'failed'
    return loadedPages.value ? 'empty' : 'waiting'
  })

  if (!manual) void reload()
  return proxyRefs({ rows, more, pending, fault, status, reload, next, refresh, clear, add, remove })
}

export type PagedRows<Row> = Omit<ReturnType<typeof usePagedList<Row>>, 'clear' | 'add' | 'remove'>
