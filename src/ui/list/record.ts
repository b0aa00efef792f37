import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { usePage } from '@/phone/pages'
import { noAnswer, reasonOf, hasRecord, succeeded, type Outcome } from '@/service/requests'
import { currentMember, token } from '@/service/session'
import { useRetryAfterOutage } from './retry-after-outage'

interface Options {
  /** Reloads each time the page is shown. */
  reloadOnShow?: boolean
  /** The record has nothing but lists, so the service may send none. */
  mayBeEmpty?: boolean
  /** Loads nothing until `load()`. */
  manual?: boolean
}

/**
 * Loads a record: `const course = useRecord(() => askGolf('COURSE_DETAIL', { … }))`, then `course.record`. It stays
 * available while it reloads, and if that fails: before a request for something else, set `record` to undefined. After a
 * sign-in, the new member's record is loaded; if the same member signs in again, only a record that failed is.
 */
export const useRecord = <T>(
  ask: () => Promise<Outcome & { data?: T; empty?: true }>,
  { reloadOnShow = false, mayBeEmpty = false, manual = false }: Options = {},
) => {
  const record = shallowRef<T>()
  const pending = ref(false)
  /** Why the last request failed; empty without a response. */
  const fault = shallowRef<string>()
  let latest = 0
  let asker: ReturnType<typeof currentMember> | undefined
  let session = token.get()
  const noteAnswer = useRetryAfterOutage(() => pending.value || load())

  /** Resolves to the reason if it fails. */
  const load = async (): Promise<string | undefined> => {
    const mine = ++latest
    const asked = (session = token.get())
    if (asker && asker !== currentMember()) record.value = undefined
    asker = currentMember()
    pending.value = true
    fault.value = undefined
    const answer = await ask().catch(noAnswer)
    if (mine !== latest) return
    if (token.get() !== asked) return load()
    pending.value = false
    noteAnswer(!!answer)
    const data = answer && (mayBeEmpty ? succeeded : hasRecord)(answer) ? answer.data : undefined
    if (data !== undefined && data !== null) record.value = data
    else fault.value = answer ? reasonOf(answer) || $t('systemError') : ''
    return fault.value
  }
  if (!manual) {
    void load()
    let first = true
    usePage().onShow(() => {
      const mayLoadNow = fault.value !== undefined && session !== token.get()
      if ((reloadOnShow && !first) || asker !== currentMember() || mayLoadNow) void load()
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
