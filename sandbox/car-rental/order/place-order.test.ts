import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { chinaBooking } from '@/car-rental/order-form/china-booking'
import { internationalBooking } from '@/car-rental/order-form/international-booking'
import { rentalPaidChina, rentalPay, rentalPayChina } from '@/car-rental/order/pay'

import { sendCommand, type Outcome } from '@/service/requests'
import { orderByNumber } from '../../booking/lifecycle'
import { reachSandbox } from '../../for-tests'
import { members } from '../../members'
import { convert } from '../../money'
import { resetSandbox } from '../../reset'
import { clearSwitches, setSwitch } from '../../switches'
import { driversOf } from '../drivers'
import { packageWish, quoteWish } from './for-tests'

beforeEach(() => {
  resetSandbox()
  reachSandbox()
  clearSwitches()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

const snOf = (made: object) => (made as { id: string }).id
const [card, outside] = [
  rentalPay.methods.find(({ string }) => string === 'ALLINPAY')!,
  rentalPay.methods.find(({ string }) => string === 'ALIPAY-17')!,
]

it('charges a quote in CNY, and foreign cards in its own currency', async () => {
  const wish = await quoteWish({ currency: 'USD' })
  const order_sn = snOf(await internationalBooking.form.make(wish))
  const { data } = await rentalPay.load({ order_sn })
  const total = Number(wish.offer.total!.amount)
  const inYuan = convert(total, 'USD', 'CNY')
  const bills = [outside, card].map(method => rentalPay.bill(data, method))
  expect(bills.map(({ due, currency }) => [Number(due), currency])).toEqual([
    [inYuan, 'CNY'],
    [total, 'USD'],
  ])
  expect(await rentalPay.send({ ...bills[0]!, due: total }, { method: outside, wallets: {} })).toHaveProperty('refused')
  expect(await rentalPay.send(bills[0]!, { method: outside, wallets: {} })).toHaveProperty('consume')
})

it('keeps the price of an ordered package, and refunds a cancellation that has a reason', async () => {
  const wish = await packageWish()
  const order_sn = snOf(await chinaBooking.form.make(wish))
  const order = orderByNumber(order_sn)!
  Object.assign(order, { stage: 'ready', paid: [{ from: 'balance', yuan: order.price * 100 }] })
  vi.useFakeTimers({ now: Date.now() + 3 * 3600_000, toFake: ['Date'] })
  expect((await chinaBooking.load(wish.key)).data.total).toEqual(wish.offer.total)

  const money = members[0]!.finance.user_money
  const cancel = (reason_id: string) => sendCommand<Outcome>('BOOKINGCANCEL', { order_sn, reason_id, other_reason: '' })
  expect((await cancel('10')).succeed).toBe(0)
  order.cancelTerms = 'FREE_CANCEL'
  expect((await cancel('1')).succeed).toBe(1)
  expect(rentalPayChina.paymentStatus((await rentalPayChina.load({ order_sn })).data)).toBe('cancelled')
  expect(members[0]!.finance.user_money).toBe(Number(money) + order.price)
})

it('refuses unsuitable orders, and says whether the user can fix the form', async () => {
  const [driver] = driversOf(members[0]!) as [ReturnType<typeof driversOf>[0]]
  const refusal = async (wish: Awaited<ReturnType<typeof quoteWish>>) => {
    const made = await internationalBooking.form.make(wish)
    return 'refused' in made ? [made.refused.reason, made.refused.code] : made
  }
  const wish = await quoteWish()
  driver.date_of_birth = '1930-01-01'
  expect(await refusal(wish)).toEqual([expect.stringMatching(/of this age/), 4000])
  const { sent } = wish.offer
  const cheaper = { ...sent, price_info: { ...sent.price_info, total_price: 1 } }
  expect(await refusal({ ...wish, offer: { ...wish.offer, sent: cheaper } })).toEqual([
    expect.stringMatching(/has changed/),
    0,
  ])
  expect(await refusal({ ...wish, renter: { ...wish.renter, name: '' } })).toEqual([expect.anything(), 4000])
  vi.useFakeTimers({ now: Date.now() + 3 * 3600_000, toFake: ['Date'] })
  expect(await refusal(wish)).toEqual([expect.stringMatching(/no longer valid/), 0])
})

it('finds an order among later ones, even if the package had no period', async () => {
  const wish = await packageWish()
  const { make, find, whatOf } = chinaBooking.form
  const first = snOf(await make(wish))
  for (let day = 1; day <= 6; day++) {
    const [begin, end] = [day, day + 1].map(date => ({ date: `2040-03-0${date}`, time: '12:00' }))
    await make(await packageWish({ begin, end }))
  }
  const what = whatOf(wish)
  const any = () => true
  const nowhen = { date: '', time: '', place: '' }
  expect(await find({ ...what, from: { ...what.from, date: '2027-1-1' } }, any)).toBeUndefined()
  expect([await find(what, any), typeof (await find({ ...what, from: nowhen, to: nowhen }, any))]).toEqual([
    first,
    'string',
  ])
})

it('can be paid without the order record, which the result page needs for the state', async () => {
  const order_sn = snOf(await chinaBooking.form.make(await packageWish({ from: 'OKA', to: 'DAD' })))
  const { total, price } = orderByNumber(order_sn)!
  setSwitch('ZUCHEORDERDETAIL', { refuse: 'Closed' })
  const { data } = await rentalPayChina.load({ order_sn })
  // The one-way fee is paid at the desk.
  expect([rentalPayChina.paymentStatus(data), Number(rentalPayChina.bill(data, outside).due)]).toEqual(['due', price])
  expect(price).toBeLessThan(total)
  const asked = { order_id: order_sn, order_sn }
  expect(await rentalPaidChina.order!.load(asked)).toMatchObject({ succeed: 0, reason: 'Closed' })
})
