import { beforeEach, expect, it } from 'vitest'
import { setUpStorage } from '@/phone/storage'
import { chargedFor } from './charged'
import { openPayments } from './open-payments'
import { payMethods } from './pay-methods'

const [weChat, foreignCard] = payMethods(9, 13) as [ReturnType<typeof payMethods>[0], ReturnType<typeof payMethods>[0]]
const yen = { orderId: '7', due: 24_000, currency: 'JPY', inYuan: '1152.40' }

beforeEach(() => setUpStorage({ load: async () => ({}), write: () => {}, remove: () => {} }))

it.each([
  ['what is due now, not the whole price', { orderId: '7', due: '700.25', currency: 'CNY' }, weChat, 'CNY 700.25'],
  ['CNY if the payment app charges it', yen, weChat, 'CNY 1152.40'],
  ['the order’s currency with a foreign card', yen, foreignCard, 'JPY 24000'],
  ['nothing if the amount in CNY is unknown', { ...yen, inYuan: '' }, weChat, undefined],
] as const)('gives the charged sum: %s', (_, bill, method, charged) => {
  const sum = chargedFor(bill, { method, wallets: {} }, 0)
  expect(sum && `${sum.code} ${sum.amount}`).toBe(charged)
})

it.each([
  ['all of it', {}, { amount: 1031.2, percent: '3', surcharge: 31 }, false],
  ['a part', { BALANCE: '300.50' }, { amount: '1,000.20', percent: '3' }, false],
  ['nothing', { BALANCE: 1000.2 }, { amount: '1,000.20' }, true],
])('adds the surcharge of a card that pays %s', (_, wallets, charged, isKnownWithout) => {
  const bill = { orderId: '7', due: '1,000.20', currency: 'CNY' }
  const sum = { code: 'CNY', ...charged }
  expect(chargedFor(bill, { method: foreignCard, wallets }, '3')).toEqual(sum)
  expect(chargedFor(bill, { method: foreignCard, wallets })).toEqual(isKnownWithout ? sum : undefined)
})

it('remembers an earlier payment if the next one fails, until the service has the money', () => {
  const charged = { code: 'CNY', amount: 500 }
  openPayments.begin('7', charged)
  openPayments.report('7', charged)
  openPayments.begin('7', { code: 'CNY', amount: 400 })()
  expect([openPayments.has('7'), openPayments.isReported('7'), openPayments.chargedFor('7')]).toEqual([
    true,
    true,
    charged,
  ])
  openPayments.settle('7')
  expect([openPayments.has('7'), openPayments.isReported('7'), openPayments.chargedFor('7')]).toEqual([
    false,
    false,
    charged,
  ])
  // Two payments with different sums are open: the sum is unknown until the payment app reports one of them.
  openPayments.begin('9', charged)
  openPayments.begin('9', { code: 'CNY', amount: 515, percent: 3 })
  expect(openPayments.chargedFor('9')).toBeUndefined()
  openPayments.report('9', charged)
  expect(openPayments.chargedFor('9')).toEqual(charged)
  openPayments.begin('8', charged)()
  expect([openPayments.has('8'), openPayments.chargedFor('8')]).toEqual([false, undefined])
})
