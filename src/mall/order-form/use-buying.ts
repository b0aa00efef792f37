import { useOrdering } from '@/booking/order/use-ordering'
import { $t } from '@/locales'
import { goodsForm, type GoodsWish } from './goods-form'
import { rememberRecipient, type RecipientEntries } from './recipient'

const asked = {
  name: 'pleaseEnterRecipien',
  phone: 'pleaseEnterPhone',
  region: 'pleaseSelectLocation',
  address: 'pleaseEnterAddressDetails',
} as const
type Asked = keyof typeof asked

const faultsIn = (recipient: RecipientEntries) => {
  const missing = (Object.keys(asked) as Asked[]).filter(field => !recipient[field].trim())
  return Object.fromEntries(missing.map(field => [field, $t(asked[field])])) as { [Field in Asked]?: string }
}

/** What the goods cost is known once it is something, in points or in money. */
export const useBuying = (
  goods: () => Omit<GoodsWish, 'recipient'>,
  cost: () => { points: number; money: number; due: number },
  recipient: RecipientEntries,
  refused: () => void,
) =>
  useOrdering(goodsForm, {
    faults: () => faultsIn(recipient),
    isPriced: () => cost().points > 0 || cost().money > 0,
    wish: () => ({ ...goods(), recipient: { ...recipient } }),
    refused,
    price: () => ({ code: 'CNY', amount: cost().due }),
    made: () => rememberRecipient(recipient),
  })
