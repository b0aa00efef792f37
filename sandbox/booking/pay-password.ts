/*
 * Compares the entered digits with the stored payment password and keeps the count of wrong
 * attempts on the member.
 */
import type { Member } from '../members'

const maxAttempts = 5
const lockTime = 10 * 60_000

/** Locks the card for ten minutes after five wrong passwords. */
export const checkPayPassword = (member: Member, digits: string): 'right' | 'wrong' | 'locked' => {
  const { count, latest } = member.wrongPins
  const before = Date.now() - latest < lockTime ? count : 0
  // Returns before `latest` changes, so attempts during the lock don't extend it.
  if (before >= maxAttempts) return 'locked'
  if (digits && digits === member.account.payPassword) {
    member.wrongPins.count = 0
    return 'right'
  }
  member.wrongPins = { count: before + 1, latest: Date.now() }
  return 'wrong'
}
