import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { usePage } from '@/phone/pages'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { token } from '@/service/session-record'
import { useRetryAfterOutage } from './retry-after-outage'

interface Options {
  /** Asks anew at each appearance of the page. */
  reloadOnShow?: boolean
  /** What is there outlasts a refusal to send it anew. */
  keepOnRefusal?: boolean
  /** Nothing is asked but by `load()`. */
  manual?: boolean
}

/**
 * The one loader for a record: `const course = useRecord(() => askGolf('COURSE_DETAIL', { … }))`, and then
 * `course.record`. What is there stays while it is asked for anew, and also when nothing answers. It belongs to the
 * session that asked: whoever signs in meanwhile gets their own.
 */
export const useRecord = <T>(
  ask: () => Promise<Outcome & { data?: T; empty?: true }>,
  { reloadOnShow = false, keepOnRefusal = false, manual = false }: Options = {},
) => {
  const record = shallowRef<T>()
  const pending = ref(false)
  /** Why the last question brought nothing; the empty text where nothing answered. */
  const fault = shallowRef<string>()
  let latest = 0
  let asker: string | undefined
  const noteAnswer = useRetryAfterOutage(() => pending.value || load())

  /** Resolves to the reason when nothing has come. */
  const load = async (): Promise<string | undefined> => {
    const mine = ++latest
    const session = token.get()
    if (asker && asker !== session) record.value = undefined
    asker = session
    pending.value = true
    fault.value = undefined
    const answer = await ask().catch(noAnswer)
    if (mine !== latest) return
    if (token.get() !== session) return load()
    pending.value = false
    noteAnswer(!!answer)
    const data = answer && succeeded(answer) && !answer.empty ? answer.data : undefined
    if (data !== undefined && data !== null) record.value = data
    else {
      if (answer && !keepOnRefusal) record.value = undefined
      fault.value = answer ? reasonOf(answer) || $t('systemError') : ''
    }
    return fault.value
  }
  if (!manual) {
    void load()
    let first = true
    usePage().onShow(() => {
      if ((reloadOnShow && !first) || asker !== token.get()) void load()
      first = false
    })
  }

  const status = computed(() => {
    if (record.value !== undefined) return 'full'
    return fault.value === undefined ? 'loading' : 'failed'
  })
  return proxyRefs({ record, pending, fault, status, load })
}

export type LoadedRecord<T> = ReturnType<typeof useRecord<T>>
