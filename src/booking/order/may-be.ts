import { readDay } from '@/service/days'
import type { Flag } from '@/service/flags'

/** For orders that are looked for: what a record leaves out speaks against nothing, and then the person will know. */

export const maySay = (told: Flag | undefined | null, wished: Flag) => !told || String(told) === String(wished)

/** Days come in more than one form. */
export const mayBeOn = (told: string | undefined | null, wished: string) => {
  const [day, other] = [readDay(told), readDay(wished)]
  return !day || !other || +day === +other
}
