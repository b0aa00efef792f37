import { computed, proxyRefs, ref, shallowRef, type Ref } from 'vue'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { token } from '@/service/session-record'

/** One page of a list, or the reason why the service refuses it. */
export type ListPage<Row> = { rows: Row[]; more: boolean } | { refused: string }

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
  waits?: boolean
}

/**
 * The one loader for lists that come page by page. A page counts only once it has arrived, and a page that did not
 * arrive takes nothing away. Asking anew drops what is still on its way, and so does another session.
 */
export const usePagedList = <Row>({ load, first = 1, waits = false }: Options<Row>) => {
  const rows = ref([]) as Ref<Row[]>
  const more = ref(false)
  const arrived = ref(0)
  const asking = ref<'first' | 'next' | 'again'>()
  /** Why the list ends here for now; the empty text where nothing answered. */
  const fault = shallowRef<string>()
  let latest = 0

  const ask = async (what: 'first' | 'next' | 'again', place = 0): Promise<string | undefined> => {
    const mine = ++latest
    const session = token.get()
    asking.value = what
    fault.value = undefined
    const answer: ListPage<Row> = (await load(first + place).catch(noAnswer)) ?? { refused: '' }
    if (mine !== latest) return
    if (token.get() !== session) return refresh()
    asking.value = undefined
    if ('refused' in answer) {
      if (what !== 'again') fault.value = answer.refused
      return answer.refused
    }
    rows.value = place ? [...rows.value, ...answer.rows] : answer.rows
    more.value = answer.more && answer.rows.length > 0
    arrived.value = place + 1
  }

  /** Back to how a list begins that waits. */
  const clear = () => {
    latest++
    rows.value = []
    more.value = false
    arrived.value = 0
    asking.value = undefined
    fault.value = undefined
  }
  /** Starts over with nothing: for a new query. */
  const reload = () => {
    clear()
    return ask('first')
  }
  const next = async () => {
    if (more.value && !asking.value) await ask('next', arrived.value)
  }
  /** The same list anew; what is there stays until the answer comes. Resolves to the reason when none does. */
  const refresh = (): Promise<string | undefined> => (rows.value.length ? ask('again') : reload())

  const face = computed(() => {
    if (rows.value.length) return 'full'
    if (asking.value) return 'loading'
    if (fault.value !== undefined) return 'failed'
    return arrived.value ? 'empty' : 'waiting'
  })

  if (!waits) void reload()
  return proxyRefs({ rows, more, asking, fault, face, reload, next, refresh, clear })
}

export type PagedRows<Row> = Omit<ReturnType<typeof usePagedList<Row>>, 'clear'>
