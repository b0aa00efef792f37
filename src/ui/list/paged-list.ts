import { computed, proxyRefs, ref, shallowRef, type Ref } from 'vue'
import { $t } from '@/locales'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { token } from '@/service/session-record'
import { useRetryAfterOutage } from './retry-after-outage'

/**
 * One page of a list, or the reason why the service refuses it. `sent` is how many rows came, where some of them may be
 * left out, and `count` how many there are on all pages.
 */
export type ListPage<Row> = { rows: Row[]; more: boolean; sent?: number; count?: number } | { refused: string }

/**
 * A page out of the service's answer: `pageOf(answer, ({ data }) => data.list)`. Where pages follow, `more` tells whether
 * another one does.
 */
export const pageOf = <Body extends Outcome, Row>(
  answer: Body,
  rows: (answer: Body) => Row[],
  more: (answer: Body) => boolean = () => false,
): ListPage<Row> => (succeeded(answer) ? { rows: rows(answer), more: more(answer) } : { refused: reasonOf(answer) })

interface Options<Row> {
  /** Fetches one page; it fails when no answer comes. */
  load: (page: number) => Promise<ListPage<Row>>
  /** The service's number for the first page. */
  first?: number
  /** Nothing is asked or shown until `reload()` starts it, as in a search. */
  manual?: boolean
  /** For lists that grow or shrink while somebody reads them: tells rows apart, so that none shows twice. */
  idOf?: (row: Row) => string | number | undefined
}

/**
 * The one loader for lists that come page by page. A page counts only once it has arrived, and a page that did not
 * arrive takes nothing away. Asking anew drops what is still on its way, and so does another session.
 */
export const usePagedList = <Row>({ load, first = 1, manual = false, idOf }: Options<Row>) => {
  const rows = ref([]) as Ref<Row[]>
  const more = ref(false)
  const arrived = ref(0)
  const pending = ref<'first' | 'next' | 'again'>()
  /** Why the list ends here for now; the empty text where nothing answered. */
  const fault = shallowRef<string>()
  let latest = 0
  /** How many were taken out since the last page: by so much the next one has moved up. */
  let gone = 0

  /** How many rows there are in all, where the pages tell. */
  let count: number | undefined

  const isNew = (row: Row) => {
    const id = idOf?.(row)
    return !id || !rows.value.some(other => idOf!(other) === id)
  }

  /** The pages from one place to another, as one. */
  const bring = async (place: number, last: number): Promise<ListPage<Row>> => {
    const page = await load(first + place)
    if (place === last || 'refused' in page || !page.more) return page
    const rest = await bring(place + 1, last)
    return 'refused' in rest ? rest : { ...rest, rows: [...page.rows, ...rest.rows] }
  }
  /** Without identifiers, rows that have moved are known by their number alone: then those before come anew, too. */
  const bringNext = async (place: number) => {
    const page = await bring(place, place)
    if (idOf || 'refused' in page || page.count === count) return page
    const all = await bring(0, place)
    return 'refused' in all ? all : { ...all, whole: true }
  }

  const ask = async (what: 'first' | 'next' | 'again', place = 0, last = place): Promise<string | undefined> => {
    const mine = ++latest
    const session = token.get()
    pending.value = what
    fault.value = undefined
    const asked: Promise<ListPage<Row> & { whole?: boolean }> = what === 'next' ? bringNext(place) : bring(place, last)
    const found = await asked.catch(noAnswer)
    if (mine !== latest) return
    if (token.get() !== session) return refresh()
    pending.value = undefined
    noteAnswer(!!found)
    if (!found || 'refused' in found) {
      // The empty text says that nothing answered: a refusal always has a reason.
      const reason = found && (found.refused || $t('systemError'))
      if (what !== 'again') fault.value = reason ?? ''
      return reason ?? ''
    }
    rows.value = what === 'next' && !found.whole ? [...rows.value, ...found.rows.filter(isNew)] : found.rows
    more.value = found.more && (found.sent ?? found.rows.length) > 0
    arrived.value = last + 1
    gone = 0
    count = found.count
    if (!rows.value.length) await next()
  }

  /** Back to how a list begins that waits. */
  const clear = () => {
    latest++
    rows.value = []
    more.value = false
    arrived.value = 0
    pending.value = undefined
    fault.value = undefined
    gone = 0
  }
  /** Starts over with nothing: for a new query. */
  const reload = () => {
    clear()
    return ask('first')
  }
  const next = async () => {
    if (more.value && !pending.value) await ask('next', Math.max(0, arrived.value - gone))
  }
  const add = (row: Row) => {
    rows.value = [row, ...rows.value]
  }
  /** Takes out a row that the service has deleted. With `idOf`, the next page brings what has moved up meanwhile. */
  const remove = (row: Row) => {
    const place = rows.value.indexOf(row)
    if (place < 0) return
    rows.value = rows.value.filter((_, other) => other !== place)
    if (idOf) gone++
    if (!rows.value.length) void next()
  }
  /**
   * The same list anew, from its first page or as far as it is shown; what is there stays until the answer comes.
   * Resolves to the reason when none does.
   */
  const refresh = (whole = false): Promise<string | undefined> =>
    rows.value.length ? ask('again', 0, whole ? arrived.value - 1 : 0) : reload()

  const noteAnswer = useRetryAfterOutage(() => {
    if (fault.value !== undefined) return rows.value.length ? next() : reload()
  })

  const status = computed(() => {
    if (rows.value.length) return 'full'
    if (pending.value) return 'loading'
    if (fault.value !== undefined) return 'failed'
    return arrived.value ? 'empty' : 'waiting'
  })

  if (!manual) void reload()
  return proxyRefs({ rows, more, pending, fault, status, reload, next, refresh, clear, add, remove })
}

export type PagedRows<Row> = Omit<ReturnType<typeof usePagedList<Row>>, 'clear' | 'add' | 'remove'>
