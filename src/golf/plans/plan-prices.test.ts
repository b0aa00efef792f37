import { expect, it } from 'vitest'
import type { Plan } from '../course'
import { planPrices, priceDetails } from './plan-prices'

const plain = {
  currency_code: 'USD',
  show_price: 100,
  is_member_level_discount: 0,
  member_level_price: { level_price: 90, level_icon: 'gold.png', concessions: 10 },
  special_original_price: 0,
  is_qlm_discount: 0,
  qlm_discount_money: 0,
  deposit: 0,
  fee_cash_adv: 0,
  prepay_price: 100,
  point_money: 0,
  give_coupon_info: [],
} as unknown as Plan
const local_currency_price = {
  show_price: 15000,
  level_price: 13500,
  qlm_price: 12800,
  fee_cash_adv: 900,
  prepay_price: 15000,
}

const shown = (changes: object) =>
  Object.fromEntries(
    Object.entries(planPrices({ ...plain, ...changes }, 'JPY')).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, typeof value === 'string' ? value : `${value.code} ${value.amount}`]],
    ),
  )

it.each<[string, object, Record<string, string>]>([
  ['the regular price', {}, { main: 'USD 100' }],
  ['a member price, in its own currency', { is_member_level_discount: '1' }, { main: 'USD 90', levelIcon: 'gold.png' }],
  [
    'the regular price if the member price is 0',
    { is_member_level_discount: 1, member_level_price: { level_price: 0 } },
    { main: 'USD 100' },
  ],
  ['no local price for an empty record', { local_currency_price: [] }, { main: 'USD 100' }],
  ['no local price of 0', { local_currency_price: { show_price: '0.00', level_price: '0.00' } }, { main: 'USD 100' }],
  [
    'guests the regular price in their currency, too',
    { local_currency_price, member_level_price: {} },
    { main: 'JPY 15000', about: 'USD 100' },
  ],
  [
    'the local price, and the member price in their currency',
    { local_currency_price },
    { main: 'JPY 15000', about: 'USD 90' },
  ],
  [
    'the local member price',
    { local_currency_price, is_member_level_discount: 1 },
    { main: 'JPY 13500', about: 'USD 90', levelIcon: 'gold.png' },
  ],
  [
    'the original price of an offer, always in yuan',
    { special_original_price: 880.5 },
    { main: 'USD 100', before: 'CNY 880.5' },
  ],
  ['the card price', { is_qlm_discount: 1, qlm_discount_money: 15.3 }, { main: 'USD 100', card: 'USD 84.7' }],
  [
    'the local card price',
    { is_qlm_discount: 1, local_currency_price },
    { main: 'JPY 15000', about: 'USD 90', card: 'JPY 12800' },
  ],
  ['a fee', { fee_cash_adv: 6.5 }, { main: 'USD 100', fee: 'USD 6.5' }],
  [
    'a local fee if there is a deposit',
    { deposit: 25, local_currency_price },
    { main: 'JPY 15000', about: 'USD 90', fee: 'JPY 900' },
  ],
  ['no fee below 1', { fee_cash_adv: 0.6 }, { main: 'USD 100' }],
  [
    'a rebate',
    { currency_code: 'CNY', show_price: 599.9, give_coupon_info: [{ type_id: '1', total_value: '50' }] },
    { main: 'CNY 599.9', rebate: 'CNY 549.9' },
  ],
  [
    'no rebate in another currency than the coupon’s',
    { give_coupon_info: [{ type_id: 1, total_value: '50' }] },
    { main: 'USD 100' },
  ],
  ['no rebate for a percentage coupon', { give_coupon_info: [{ type_id: 2, total_value: '9' }] }, { main: 'USD 100' }],
])('shows %s', (_, changes, prices) => {
  expect(shown(changes)).toEqual(prices)
})

it('lists the details of a price', () => {
  const member = { ...plain, is_member_level_discount: 1, point_money: 3 }
  const usd = (amount: number) => ({ code: 'USD', amount })
  const jpy = (amount: number) => ({ code: 'JPY', amount })
  expect(priceDetails(plain, 'JPY')).toEqual({ playFee: usd(100), total: usd(90) })
  expect(priceDetails(member, 'JPY')).toEqual({
    playFee: usd(100),
    points: usd(3),
    levelDiscount: usd(10),
    total: usd(90),
  })
  expect(priceDetails({ ...member, local_currency_price }, 'JPY')).toEqual({
    playFee: jpy(15000),
    points: usd(3),
    levelDiscount: jpy(1500),
    total: jpy(13500),
  })
})
