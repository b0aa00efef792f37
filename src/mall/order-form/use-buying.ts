import { useOrdering } from '@/booking/order/use-ordering'
import { $t } from '@/locales'
import { goodsForm, type GoodsWish } from './goods-form'
import { rememberRecipient, type RecipientEntries } from './recipient'

const required = {
  name: 'pleaseEnterRecipien',
  phone: 'pleaseFillPhone',
  region: 'pleaseSelectLocation',
  address: 'pleaseEnterAddressDetails',
} as const
type Required = keyof typeof required

const faultsIn = (recipient: RecipientEntries) => {
  const missing = (Object.keys(required) as Required[]).filter(field => !recipient[field].trim())
  return Object.fromEntries(missing.map(field => [field, $t(required[field])])) as { [Field in Required]?: string }
}

/** The price is known once it isn't 0 in both points and money. */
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
