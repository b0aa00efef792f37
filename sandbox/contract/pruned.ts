/*
 * Cuts an answer down to what the contract says the app reads, so that a field missing from the
 * contract is missing from the result too. The command's `read` shape is joined with the common
 * reason and status fields, and the answer is then walked along that shape, level by level.
 * Nothing is added or checked: a listed field that the answer lacks simply stays absent.
 */
import { isRecord } from '@/service/shapes'
import { withDataOnly, withoutStatus } from '@/service/without-status'
import type { CommandKey } from '../which-command'
import { commandFor } from './index'
import type { Shape } from './read'

/**
 * Walks value and shape together and builds new records, leaving the answer itself unchanged.
 */
const keep = (value: unknown, shape?: Shape): unknown => {
  // No shape means that the contract names the field without going into it, so everything beneath
  // is kept.
  if (!shape) return value
  // Rows share the shape of their list, as the contract doesn't tell lists from records.
  if (Array.isArray(value)) return value.map(row => keep(row, shape))
  // A plain value where the contract expects a record, such as null, is passed on as it is.
  if (!isRecord(value)) return value
  // Tests with `in` because a field without inner fields is present in the shape with the value
  // undefined; testing the value would drop it.
  const kept = Object.entries(value).filter(([name]) => name in shape || '*' in shape)
  // A name's own shape goes before the one for `*`, which serves the names that the contract
  // leaves open.
  return Object.fromEntries(kept.map(([name, inner]) => [name, keep(inner, shape[name] ?? shape['*'])]))
}

const reasons = ['reason', 'msg']
const status = ['succeed', 'success', 'status', 'code']

/** Removes all fields that the contract doesn't list. */
export const pruned = (key: CommandKey, answer: unknown) => {
  const command = commandFor(key)
  // An answer to an unknown command, or one that isn't a record, comes back whole instead of being
  // emptied.
  if (!command || !isRecord(answer)) return answer
  // For commands in either set, status fields survive only if the contract's `read` lists them;
  // the reasons are kept for all commands.
  const common = withoutStatus.has(key) || withDataOnly.has(key) ? reasons : [...reasons, ...status]
  const shape = Object.fromEntries(common.map(name => [name, undefined]))
  // The command's own fields come last, so that a shape it gives for a common name replaces the
  // undefined one. With `read data { paid order_id } code`, an answer `{ data: { paid: 1, extra: 2
  // }, code: 0 }` becomes `{ data: { paid: 1 }, code: 0 }`.
  return keep(answer, { ...shape, ...command.read })
}
