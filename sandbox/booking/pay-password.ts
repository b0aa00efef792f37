import type { Member } from '../members'

const most = 5
const rest = 10 * 60_000

/** After five wrong tries no password is right for ten minutes. */
export const checkPayPassword = (member: Member, digits: string): 'right' | 'wrong' | 'locked' => {
  const { count, latest } = member.wrongPins
  const before = Date.now() - latest < rest ? count : 0
  if (before >= most) return 'locked'
  if (digits && digits === member.account.payPassword) {
    member.wrongPins.count = 0
    return 'right'
  }
  member.wrongPins = { count: before + 1, latest: Date.now() }
  return 'wrong'
}
