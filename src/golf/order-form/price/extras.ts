import { is } from '@/service/flags'
import { hasId } from '@/service/id'
import type { Extra, OrderPlan } from '../order-plan'

const counts: Partial<Record<Extra['surcharge_type'], (players: number) => number>> = {
  1: players => players % 2,
  2: players => 1 - (players % 2),
  3: players => players,
  4: () => 1,
}

/** How many times an extra is charged for a group. */
export const timesCharged = ({ surcharge_type }: Extra, players: number) =>
  players ? (counts[surcharge_type]?.(players) ?? 0) : 0

export const isMandatory = ({ is_force }: Extra) => !is(is_force, 2)

/** The extras offered for a number of players. Plans that are booked in groups have none. */
export const extrasFor = ({ surcharge_info, is_fee }: OrderPlan, players: number) =>
  is(is_fee, 1) ? [] : surcharge_info.filter(extra => timesCharged(extra, players))

/** The mandatory extras and the ticked ones. */
export const chargedExtras = (plan: OrderPlan, players: number, ticked: Extra['name_id'][] = []) =>
  extrasFor(plan, players).filter(extra => isMandatory(extra) || hasId(ticked, extra.name_id))
