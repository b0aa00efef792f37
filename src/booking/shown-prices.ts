import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { labelled } from '@/locales/phrase'
import { hundredths, type Money } from '@/service/money'

/** What people have read as the price on one page, so that the next one can point out another. */
const shown = new Map<string, Money>()

/** What has a price: an order by its number, an offer by the query of its page. */
type Priced = string | object
const nameOf = (priced: Priced) =>
  typeof priced === 'string' ? priced : Object.values(priced).map(String).sort().join(' ')

export const shownPrices = {
  note: (priced: Priced, sum?: Money) => {
    if (sum) shown.set(nameOf(priced), { ...sum })
    else shown.delete(nameOf(priced))
  },
  /** For orders that are paid in part: what is due then is another sum anyway. */
  forget: (priced: Priced) => shown.delete(nameOf(priced)),
}

/** Says what the price was, where it is another one now. Sums in different currencies cannot be compared. */
export const priceChange = (priced: Priced, now?: Money) => {
  const before = shown.get(nameOf(priced))
  if (!now || before?.code !== now.code || hundredths(before.amount) === hundredths(now.amount)) return
  return labelled($t('priceBefore'), `${before.code}\u00a0${amountText(before.amount)}`)
}
