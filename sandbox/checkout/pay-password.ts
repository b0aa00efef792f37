import type { Member } from '../members'

const most = 5
const rest = 10 * 60_000

/** Wrong tries in a row, and when the latest was. */
const tries = new Map<Member, { count: number; latest: number }>()

/** After five wrong tries no password is right for ten minutes. */
export const checkPayPassword = (member: Member, digits: string): 'right' | 'wrong' | 'locked' => {
  const { count, latest } = tries.get(member) ?? { count: 0, latest: 0 }
  const before = Date.now() - latest < rest ? count : 0
  if (before >= most) return 'locked'
  if (digits && digits === member.account.payPassword) {
    tries.delete(member)
    return 'right'
  }
  tries.set(member, { count: before + 1, latest: Date.now() })
  return 'wrong'
}
