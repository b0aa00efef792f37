import { ordersOf } from '../booking/lifecycle'
import { keepPurchase } from '../booking/purchase'
import { heldBy } from '../booking/wallets'
import type { Member } from '../members'
import type { Words } from '../words'
import { moneyMoved, pointsMoved } from './movements'

const carried: Words = ['Carried over', '上期结转', 'Übertrag', '前期繰越', '이월']
const day = 24 * 3600_000

const sumOf = (moved: { sum: number }[]) => moved.reduce((total, { sum }) => total + sum, 0)

/** Adds an opening entry for what the sample orders don't account for, so that each log adds up to the balance. */
export const carryOver = (member: Member) => {
  const held = heldBy(member)
  const money = (['balance', 'card'] as const)
    .map(from => ({ from, yuan: held[from] - sumOf(moneyMoved(member, from)) }))
    .filter(({ yuan }) => yuan)
  const earns = member.finance.total_points - sumOf(pointsMoved(member))
  const made = Math.min(Date.now(), ...ordersOf(member).map(order => order.made)) - day
  if (money.length || earns)
    keepPurchase(member, 0, { money }, { name: (_, say) => say(carried) }, { made, stage: 'done', earns })
}
