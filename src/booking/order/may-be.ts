import { readDay } from '@/service/days'
import type { Flag } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'

/** For orders that are looked for: what a record leaves out speaks against nothing, and then the person will know. */

export const maySay = (told: Flag | undefined | null, wished: Flag) => !told || String(told) === String(wished)

/** Days come in more than one form. */
export const mayBeOn = (told: string | undefined | null, wished: string) => {
  const [day, other] = [readDay(told), readDay(wished)]
  return !day || !other || +day === +other
}

/** What is sold has a longer name in one place than in another, or quite another one: then its price tells it. */
export const maySell = (
  told: { name?: string | null; price?: Amount },
  wished: { name: string; price: number | undefined },
) =>
  !told.name ||
  told.name.includes(wished.name) ||
  wished.name.includes(told.name) ||
  (hundredths(wished.price) > 0 && hundredths(told.price) === hundredths(wished.price))
