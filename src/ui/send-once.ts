import { stored } from '@/phone/storage'
import { requireServiceAnswer, type Outcome } from '@/service/requests'
import type { ListPage } from './list/paged-list'

/** Texts that were sent without a response. */
const unanswered = stored<string[]>('_unanswered', 'personal', [''])

/**
 * Sends what a member has written, without creating duplicates: if the response to an earlier attempt was lost, `find`
 * checks whether the service has it.
 */
export const sendOnce = async (
  written: unknown[],
  find: () => Promise<ListPage<unknown>>,
  send: () => Promise<Outcome>,
): Promise<Outcome> => {
  const name = JSON.stringify(written)
  const all = unanswered.get() || []
  const others = all.filter(other => other !== name)
  if (all.includes(name)) {
    const found = await find()
    if ('refused' in found) return { succeed: 0, reason: found.refused }
    unanswered.set(others)
    if (found.rows.length) return { succeed: 1 }
  }
  unanswered.set([...others, name])
  const answer = requireServiceAnswer(await send())
  unanswered.set(others)
  return answer
}
