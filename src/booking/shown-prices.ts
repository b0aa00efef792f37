import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { labelled } from '@/locales/phrase'
import { listen } from '@/phone/events'
import { hundredths, type Money } from '@/service/money'

/** The latest price shown for each order or offer, so that the next page can point out a change. */
const shown = new Map<string, Money>()
listen('sessionEnded', () => shown.clear())

/** An order by its number, or an offer by the query of its page. */
type Priced = string | object
const keyOf = (priced: Priced) =>
  typeof priced === 'string' ? priced : Object.values(priced).map(String).sort().join(' ')

export const shownPrices = {
  note: (priced: Priced, sum?: Money) => {
    if (sum) shown.set(keyOf(priced), { ...sum })
    else shown.delete(keyOf(priced))
  },
  /** Call this before a payment: after a part is paid, the sum due differs anyway. */
  forget: (priced: Priced) => shown.delete(keyOf(priced)),
}

/** A note with the former price, if it has changed. Prices in different currencies aren't compared. */
export const priceChange = (priced: Priced, now?: Money) => {
  const before = shown.get(keyOf(priced))
  const isChanged =
    now && amountText(now.amount) && before?.code === now.code && hundredths(before.amount) !== hundredths(now.amount)
  return isChanged ? labelled($t('priceBefore'), `${before.code}\u00a0${amountText(before.amount)}`) : undefined
}
