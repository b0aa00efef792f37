import { expect, it } from 'vitest'
import type { Coupon } from '@/service/finance'
import type { Amount } from '@/service/money'
import { couponFits, couponWorth, rateText } from '@/booking/form/coupon-worth'
import { applyLanguage } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { cardCovers, couponBase, couponOff, orderMethods, playersOnCard } from './order-methods'
import { orderMoney, type Wish } from './order-money'
import type { Extra, OfferedPlan, OrderPlan } from '../order-plan'
import { priceLines } from './price-lines'

const extra = (name_id: number, surcharge_type: number, surcharge_price: number, is_force = 1): Extra => ({
  name_id,
  name: `extra ${name_id}`,
  img_url: '',
  surcharge_type,
  surcharge_price,
  is_force,
})
const odd = extra(1, 1, 40)
const each = extra(2, 3, 10)
const even = extra(3, 2, 60)
const once = extra(4, 4, 25, 2)

const full = {
  is_prepay: '1',
  is_cash: '0',
  is_fee: 0,
  show_price: 500,
  prepay_price_advpay: 500,
  deposit: 0,
  fee_cash_adv: 0,
  fee_advpay: 0,
  qlm_discount_money: 100,
  is_member_level_discount: 0,
  currency_code: 'CNY',
  local_currency: 'CNY',
  point_amount: { use_points: 3000, point_money: 30 },
  surcharge_info: [],
} as unknown as OrderPlan
const local = (prices: object) => ({
  local_currency: 'JPY',
  local_currency_price: {
    show_price: 10000,
    prepay_price_advpay: 10000,
    deposit: 0,
    fee_cash_adv: 0,
    qlm_discount_money: 1500,
    level_price: 9500,
    ...prices,
  },
})
const groups = { is_prepay: 0, is_fee: 1, fee_advpay: 50, show_price: 600, currency_code: 'JPY' }
const withDeposit = {
  is_prepay: 0,
  is_cash: 1,
  deposit: 100,
  fee_cash_adv: 12.5,
  prepay_price_advpay: 0,
  show_price: 800,
}
const partly = { prepay_price_advpay: 200, show_price: 800 }
const atCourse = { is_prepay: 0, is_cash: 1, prepay_price_advpay: 0 }

const wish = (changes: Partial<Wish>): Wish => ({
  method: 'normal',
  players: 2,
  onCard: 0,
  usePoints: false,
  ticked: [],
  ...changes,
})

interface Example {
  plan?: object
  wish?: Partial<Wish>
  is: string
  atCourse?: number
  price?: number
  total?: number
  forOne?: number
  discounts?: object
}

it.each<[string, Example]>([
  [
    'a card, a coupon, points and extras',
    {
      plan: { surcharge_info: [odd, each, even, once] },
      wish: { method: 'qlm', players: 3, onCard: 2, coupon: 50, usePoints: true, ticked: [4] },
      is: 'CNY 1315',
      price: 1220,
      total: 1595,
      discounts: { coupon: 50, points: 30, card: 200, level: 0 },
    },
  ],
  [
    'a card for some of the players',
    {
      wish: { method: 'qlm', players: 4, onCard: 2 },
      is: 'CNY 1800',
      forOne: 500,
      discounts: { card: 200, coupon: 0, points: 0, level: 0 },
    },
  ],
  ['a card for all players', { wish: { method: 'qlmEntitle', players: 3, onCard: 5 }, is: 'CNY 1200', forOne: 400 }],
  ['no card', { is: 'CNY 1000', total: 1000, atCourse: 0 }],
  [
    'no players yet',
    {
      plan: { surcharge_info: [each, once] },
      wish: { players: 0, coupon: 50, usePoints: true, ticked: [4] },
      is: 'CNY 0',
      total: 0,
    },
  ],
  [
    'cents',
    {
      plan: { show_price: '599.90', prepay_price_advpay: 599.9 },
      wish: { players: 3, coupon: '0.35' },
      is: 'CNY 1799.35',
    },
  ],
  [
    'a coupon worth more than the order, beside an extra',
    { plan: { surcharge_info: [each] }, wish: { players: 1, coupon: 1000 }, is: 'CNY 10', price: 0 },
  ],
  [
    'no points if a coupon and a card cover the price',
    {
      wish: { method: 'qlm', players: 1, onCard: 1, coupon: 400, usePoints: true },
      is: 'CNY 0',
      discounts: { coupon: 400, card: 100, points: 0 },
    },
  ],
  [
    'extras for an even group, the chosen one left out',
    { plan: { surcharge_info: [odd, each, even, once] }, wish: { players: 4 }, is: 'CNY 2100', total: 2100 },
  ],
  ['local prices', { plan: local({}), wish: { players: 3 }, is: 'JPY 30000' }],
  [
    'a local price for the level',
    {
      plan: { ...local({}), is_member_level_discount: '1' },
      wish: { players: 3 },
      is: 'JPY 28500',
      forOne: 9500,
      total: 30000,
      discounts: { level: 1500, card: 0, coupon: 0, points: 0 },
    },
  ],
  [
    'the regular price if the price for the level is missing',
    { plan: { ...local({ level_price: '' }), is_member_level_discount: 1 }, is: 'JPY 20000' },
  ],
  [
    'a card’s price instead of the level’s',
    {
      plan: { ...local({}), is_member_level_discount: 1 },
      wish: { method: 'qlm', players: 3, onCard: 4 },
      is: 'JPY 25500',
    },
  ],
  ['no local prices of 0', { plan: local({ show_price: 0 }), is: 'CNY 1000' }],
  [
    'a part in advance, whatever the card',
    { plan: partly, wish: { method: 'qlm', onCard: 2 }, is: 'CNY 400', forOne: 800, atCourse: 1200, total: 1600 },
  ],
  [
    'a local part in advance',
    { plan: { ...partly, ...local({ prepay_price_advpay: 2500 }) }, is: 'JPY 5000', atCourse: 15000 },
  ],
  [
    'a deposit and a fee in whole units, without coupon and points',
    {
      plan: withDeposit,
      wish: { players: 3, coupon: 50, usePoints: true },
      is: 'CNY 337',
      atCourse: 2400,
      discounts: { coupon: 0, points: 0, card: 0, level: 0 },
    },
  ],
  [
    'a local deposit',
    {
      plan: { ...withDeposit, ...local({ prepay_price_advpay: 0, deposit: 2000, fee_cash_adv: 500 }) },
      is: 'JPY 5000',
      atCourse: 20000,
    },
  ],
  [
    'all at the course, without spending points',
    {
      plan: atCourse,
      wish: { usePoints: true },
      is: 'CNY 0',
      atCourse: 1000,
      discounts: { coupon: 0, points: 0, card: 0, level: 0 },
    },
  ],
  [
    'all at the course but an extra',
    { plan: { ...atCourse, surcharge_info: [once] }, wish: { ticked: [4] }, is: 'CNY 25', price: 0, atCourse: 1000 },
  ],
  [
    'groups, with points for the whole order and no extras',
    {
      plan: { ...groups, ...local({}), surcharge_info: [each] },
      wish: { players: 5, usePoints: true },
      is: 'CNY 220',
      atCourse: 3000,
      discounts: { points: 30, coupon: 0, card: 0, level: 0 },
    },
  ],
])('charges %s', (_, { plan, wish: wished = {}, is: online, ...expected }) => {
  const money = orderMoney({ ...full, ...plan }, wish(wished))
  expect(`${money.onlineCode} ${money.online}`).toBe(online)
  expect(money).toMatchObject(expected)
})

it('has a price if the plan has one in either currency', () => {
  const priced = (changes: object) => orderMoney({ ...full, show_price: '', ...changes }, wish({})).isPriced
  expect([priced({}), priced({ show_price: 500 }), priced(local({}))]).toEqual([false, true, true])
})

it.each([
  ['an amount, whatever the price', { type: 1, amount_show: 50 }, 30, 50],
  ['20 percent, without the fraction', { type: 2, amount_show: 8, precent_amount: 10 }, 999, 199],
  ['15 percent', { type: 2, amount_show: 85, precent_amount: 100 }, 1000, 150],
  ['half of an odd price', { type: 2, amount_show: 5, precent_amount: 10 }, 99.99, 49],
  ['20 percent, up to its limit', { type: 2, amount_show: 8, precent_amount: 10, max_deduction_amount: 50 }, 1000, 50],
] as const)('a coupon takes off %s', (_, coupon, price, worth) => {
  expect(couponWorth({ max_deduction_amount: 0, precent_amount: 10, ...coupon }, price)).toBe(worth)
})

it('applies percentage coupons in the currency of the order', () => {
  const plan = { ...full, ...local({}) } as OrderPlan
  expect([couponBase(plan, 'normal'), couponBase(plan, 'qlm'), couponBase(full, 'qlm')]).toEqual([10000, 8500, 400])
  const percentageCoupon = {
    type: 2,
    amount_show: 8,
    precent_amount: 10,
    max_deduction_amount: 50,
    currency_code: 'CNY',
  } as Coupon
  const inDollars = { ...plan, currency_code: 'USD' }
  expect([full, plan, inDollars].map(order => couponOff(percentageCoupon, order, 'normal'))).toEqual([50, 1000, 2000])
})

it('rejects coupons in another currency or without a rate', () => {
  const cash = { type: 1, precent_amount: 0 } as const
  expect(couponWorth({ type: 2, amount_show: 8, max_deduction_amount: 0 } as Coupon, 500)).toBe(0)
  expect([
    couponFits(cash, 'CNY'),
    couponFits(cash, 'JPY'),
    couponFits({ ...cash, currency_code: 'JPY' }, 'JPY'),
    couponFits({ type: 2, precent_amount: 10 }, 'JPY'),
    couponFits({ type: 2 } as Coupon),
  ]).toEqual([true, false, true, true, false])
})

it.each<[string, object, object, string[]]>([
  ['both cards', {}, {}, ['qlmEntitle', 'qlm', 'normal']],
  ['a balance below 1', { balance: 0.8 }, { card_status: 0 }, ['normal']],
  ['no card price', { qlm_discount_money: 0 }, {}, ['normal']],
])('offers the right methods with %s', (_, qlm_info, qlm_entitlement_card, methods) => {
  const offered = {
    data: full,
    qlm_info: { is_qlm_user: 1, balance: 100, is_qlm_discount: '1', qlm_discount_money: 100, ...qlm_info },
    qlm_entitlement_card: { card_status: '1', ...qlm_entitlement_card },
  } as OfferedPlan
  expect(orderMethods(offered)).toEqual(methods)
  expect(orderMethods({ ...offered, data: { ...full, ...groups } })).toEqual(['normal'])
})

it('gives the card’s price to as many players as it allows, and to none until that has loaded', () => {
  const finance = { qlm: { qlm_max_num: 4 }, qlm_entitlement_card: { max_player: 2 } } as Parameters<
    typeof playersOnCard
  >[1]
  expect([
    playersOnCard('qlm', finance),
    playersOnCard('qlmEntitle', finance),
    playersOnCard('normal', finance),
    playersOnCard('qlm'),
  ]).toEqual([4, 2, 0, 0])
})

it('checks the balance in whole units, and leaves other currencies to the service', () => {
  const covers = (balance: Amount, online: number, onlineCode = 'CNY') => cardCovers(balance, { online, onlineCode })
  expect([covers(1315.9, 1315), covers('1315.90', 1315.5), covers(99.9, 100)]).toEqual([true, false, false])
  expect(covers(1000, 19_800, 'JPY')).toBe(true)
})

it('explains an order in lines that add up', () => {
  const plan = { ...full, surcharge_info: [odd, each, even, once] }
  const shown = (changes: object, wished: Partial<Wish>) => {
    const order = { ...plan, ...changes }
    const lines = priceLines(order, orderMoney(order, wish(wished)), wished.players ?? 2)
    return [...lines.worth, ...lines.payment].map(({ label, money, times, taken }) =>
      [label, money && `${taken ? '-' : ''}${money.code} ${money.amount}`, times && `x${times}`]
        .filter(Boolean)
        .join(' '),
    )
  }
  expect(shown({}, { method: 'qlm', players: 3, onCard: 2, coupon: 50, usePoints: true, ticked: [4] })).toEqual([
    'COURSE_SUBMIT_ORDER_TEXT18 CNY 500 x3',
    'COURSE_SUBMIT_ORDER_TEXT4',
    'extra 1 CNY 40 x1',
    'extra 2 CNY 10 x3',
    'extra 4 CNY 25 x1',
    'totalOrder CNY 1595',
    'coupons -CNY 50',
    'integral -CNY 30',
    'qlmPreferential -CNY 200',
    'onlinePay CNY 1315',
  ])
  expect(shown({ ...withDeposit, surcharge_info: [] }, {})).toEqual([
    'presentToPay CNY 1600',
    'onlinePay CNY 225',
    'CREATE_ORDER_TEXT1 CNY 200',
    'COURSE_DETAIL_TEXT9 CNY 25',
  ])
  expect(shown(groups, { usePoints: true })).toEqual([
    'StadiumNowPay JPY 1200',
    'COURSE_DETAIL_TEXT9 CNY 100',
    'integral -CNY 30',
    'onlinePay CNY 70',
  ])
})

it('writes a rate as each language does', async () => {
  const written = async (language: string) => {
    changeSystemInfo({ language })
    await applyLanguage()
    return [rateText(9), rateText('85', '100.00'), rateText(85), rateText(8, '')]
  }
  expect(await written('1')).toEqual(['9折', '85折', '85折', '8折'])
  expect(await written('2')).toEqual(['−10%', '−15%', '−15%', '−20%'])
  expect(await written('7')).toEqual(['−10\u00a0%', '−15\u00a0%', '−15\u00a0%', '−20\u00a0%'])
})
