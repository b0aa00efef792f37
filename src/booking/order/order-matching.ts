import { readDay } from '@/service/days'
import type { Flag } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'

/** False for orders that were there before the one to be made. `madeAt` helps where the orders themselves have no day. */
export type IsNew = (order_id: Flag, madeAt?: string) => boolean

/** Compare an existing order with the one to be made. A missing field counts as a match; the user decides. */

export const mayEqual = (found: Flag | undefined | null, wished: Flag) => !found || String(found) === String(wished)

/** The service sends days in several formats. */
export const mayBeSameDay = (found: string | undefined | null, wished: string) => {
  const [day, other] = [readDay(found), readDay(wished)]
  return !day || !other || +day === +other
}

/** The order list may have another name than the shop: then the price decides. */
export const mayBeSameProduct = (
  found: { name?: string | null; price?: Amount },
  wished: { name: string; price: number | undefined },
) =>
  !found.name ||
  found.name.includes(wished.name) ||
  wished.name.includes(found.name) ||
  (hundredths(wished.price) > 0 && hundredths(found.price) === hundredths(wished.price))
