import { readDay } from '@/service/days'
import type { Flag } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'

/** False for orders that were there before the one to be made. `madeAt` helps where the orders themselves have no day. */
export type IsNew = (order_id: Flag, madeAt?: string) => boolean

/** Compare an existing order with the one to be made. Missing fields count as a match; the user decides. */

export const mayEqual = (found: Flag | undefined | null, wished: Flag | undefined) =>
  !found || wished === undefined || String(found) === String(wished)

/** The service sends days in several formats. */
export const mayBeSameDay = (found: string | undefined | null, wished: string | undefined) => {
  const [day, other] = [readDay(found), readDay(wished)]
  return !day || !other || +day === +other
}

/** The order list may have another name than the shop: then the price decides. */
export const mayBeSameProduct = (
  found: { name?: string | null; price?: Amount },
  wished: { name?: string; price?: number },
) =>
  !found.name ||
  !wished.name ||
  found.name.includes(wished.name) ||
  wished.name.includes(found.name) ||
  (hundredths(wished.price) > 0 && hundredths(found.price) === hundredths(wished.price))
