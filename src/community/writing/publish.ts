import { stored } from '@/phone/storage'
import { noAnswer, ownAnswer, type Outcome } from '@/service/requests'
import type { WritingKind, Written } from './kinds'

/** What has been sent without an answer so far, by kind and words. */
const unanswered = stored<string[]>('_unanswered_posts', 'personal', [''])

const sendOnce = async (kind: WritingKind, written: Written, group?: string): Promise<Outcome> => {
  const post = JSON.stringify([kind.name, written.title, written.text])
  const all = unanswered.get() || []
  const others = all.filter(other => other !== post)
  if (all.includes(post)) {
    const found = await kind.find(written)
    if ('refused' in found) return { succeed: 0, reason: found.refused }
    unanswered.set(others)
    if (found.rows.length) return { succeed: 1 }
  }
  unanswered.set([...others, post])
  const answer = ownAnswer(await kind.send(written, group))
  unanswered.set(others)
  return answer
}

/**
 * Sends a post once: where the answer to an earlier try got lost, the member's own posts tell whether it arrived. Gives
 * nothing where nothing answers.
 */
export const publish = (...post: Parameters<typeof sendOnce>) => sendOnce(...post).catch(noAnswer)
