import { readDay } from '@/service/days'
import type { Flag } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'

/** These compare an existing order with the wanted one. A field that the service leaves out counts as equal: the user is asked. */

export const mayEqual = (told: Flag | undefined | null, wished: Flag) => !told || String(told) === String(wished)

/** The service writes days in several formats. */
export const mayBeSameDay = (told: string | undefined | null, wished: string) => {
  const [day, other] = [readDay(told), readDay(wished)]
  return !day || !other || +day === +other
}

/** The order list may use another name than the shop, or a longer one: then the price decides. */
export const mayBeSameProduct = (
  told: { name?: string | null; price?: Amount },
  wished: { name: string; price: number | undefined },
) =>
  !told.name ||
  told.name.includes(wished.name) ||
  wished.name.includes(told.name) ||
  (hundredths(wished.price) > 0 && hundredths(told.price) === hundredths(wished.price))
