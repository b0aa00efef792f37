/*
 * Places orders through the same form and service code as the app and checks what the sandbox
 * makes of them. The first tests compare the amount due with what the form showed, the next ones
 * expect refusals with their reasons, and the last ones follow an order through lapse and
 * cancellation. The tests share the sandbox's members, so those that change a balance or the clock
 * put it back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { askGolfOrder } from '@/golf/order/service'
import { askMemberFinance } from '@/service/finance'
import type { TeeTimeGroup } from '@/golf/tee-times/play-info'
import { cancelRound } from '@/golf/order/cancel'
import { dueOf } from '@/golf/order/ordered-prices'
import { orderRound, reachSandbox, type TestOrder } from '../../for-tests'
import { members } from '../../members'
import { reasons } from '../../booking/words'
import { sayIn } from '../../words'

/**
 * Refusals are compared with the English text of their reason, so the requests have to be made in
 * English, too.
 */
const english = sayIn('4')

beforeEach(() => reachSandbox())
// Some tests move the clock. Without this, the later ones would run at the wrong time.
afterEach(() => {
  vi.useRealTimers()
})

/**
 * Has to be the pay password of the member who orders, or the card payments below fail.
 */
const payPassword = '202700'
const coupon = { amount: 100, coupon_no: '880120260101' }
/**
 * Only the pinyin names are filled in; the other names stay empty, one for each player.
 */
const group = (playTeeTime: string, pinyins: string[]): TeeTimeGroup => ({
  playTeeTime,
  current: 0,
  playPeopleCount: pinyins.length,
  players: '',
  names: pinyins.map(() => ''),
  pinyins,
})
/**
 * The ~#~ separates the two parts of a name. The times match the starts that a plan with a fee
 * offers, which begins at 16:00.
 */
const playInfo = [group('West-16:00', ['Li~#~Si', 'Wu~#~Mei']), group('East-16:10', ['Ruiz~#~Ana'])]
/**
 * Three empty names for the three players in the two groups; the real names come from playInfo.
 */
const groups: TestOrder = { pay: 'fee', course: 6, names: ['', '', ''], entries: { playInfo } }
const orderOf = async (id?: string) => (await askGolfOrder('COURSE_ORDER_DETAIL', { order_id: id! })).orderInfo!
const finance = async () => (await askMemberFinance('0')).data

// Each row is another way to pay. The ticked numbers are the ids of the optional extras.
it.each<[string, TestOrder]>([
  ['the whole price', { wish: { ticked: [14] } }],
  ['the whole price, with the card', { method: 'qlm', names: ['Ann'], entries: { cardPassword: payPassword } }],
  ['a part', { pay: 'partly', course: 7 }],
  ['a deposit', { pay: 'deposit', course: 12 }],
  ['a fee for groups', groups],
  [
    'optional extras, with the card',
    { method: 'qlm', names: ['Ann'], wish: { ticked: [14, 15] }, entries: { cardPassword: payPassword } },
  ],
])('charges %s online, as the form shows', async (_, wanted) => {
  // The money is what the form shows, so the comparisons below catch a form and a sandbox that
  // calculate differently.
  const { succeed, reason, ordersId, money } = await orderRound(wanted)
  expect([succeed, reason]).toEqual([1, undefined])
  const order = await orderOf(ordersId)
  expect(order).toMatchObject({ order_status: '1', currency_code: money.onlineCode, cash_amount: money.atCourse })
  expect(dueOf(order)).toBe(money.online)
})

it('stores the players of each group', async () => {
  const { ordersId } = await orderRound(groups)
  const { player_list_addition } = await orderOf(ordersId)
  expect(
    player_list_addition.map(({ tee_time, player_list }) => [
      tee_time,
      ...player_list.map(({ name }) => name.join(' ')),
    ]),
  ).toEqual([
    ['West-16:00', 'Li Si', 'Wu Mei'],
    ['East-16:10', 'Ruiz Ana'],
  ])
})

// The changes alter single fields of the request, as if it no longer matched the plan. Without the
// compulsory extras, for example, the price is wrong, and 05:00 is earlier than any plan starts.
it.each<[keyof typeof reasons, TestOrder]>([
  [
    'price',
    { method: 'qlm', names: ['Ann'], entries: { cardPassword: payPassword }, changes: { qlm_discount_money: 1 } },
  ],
  ['price', { changes: { surcharge: [] } }],
  ['coupon', { changes: { coupon_no: '1' } }],
  ['points', { changes: { points: 13000 } }],
  ['players', { changes: { player_list: { play_time: '07:00', player_num: 0, player_names: ['Ann'] } } }],
  ['players', { names: ['', ''] }],
  ['noTeeTime', { changes: { player_list: { play_time: '05:00', player_num: 1, player_names: ['Ann'] } } }],
  ['noPlan', { changes: { combo_id: 5 } }],
])('refuses an order: %s', async (why, wanted) => {
  expect(await orderRound(wanted)).toMatchObject({ succeed: 0, reason: english(reasons[why]) })
})

it('refuses a card without enough balance', async () => {
  const {
    finance: { qlm },
  } = members[0]!
  // The member object is shared with the other tests, so its balance is kept here and restored at
  // the end.
  const held = qlm.qmx_balance
  qlm.qmx_balance = 10
  expect(await orderRound({ method: 'qlm', entries: { cardPassword: payPassword } })).toMatchObject({
    succeed: 0,
    reason: english(reasons.cardBalance),
  })
  qlm.qmx_balance = held
})

it('locks the card for ten minutes after five wrong passwords', async () => {
  const withPassword = (cardPassword: string) =>
    orderRound({ method: 'qlm', names: ['Ann'], entries: { cardPassword } })
  // An empty password counts as a wrong one, too, which makes five.
  for (const wrong of ['', '111111', '222222', '333333', '444444'])
    expect(await withPassword(wrong)).toMatchObject({ succeed: 0, status: 'gift_card_pwd_error' })
  // Even the right password is refused now, and the empty status tells the lock from a wrong
  // password.
  expect(await withPassword(payPassword)).toMatchObject({ succeed: 0, status: '', reason: english(reasons.locked) })
  // Eleven minutes are just past the lock. Only Date is faked, so real timers still run and the
  // requests can finish.
  vi.useFakeTimers({ now: Date.now() + 11 * 60_000, toFake: ['Date'] })
  expect(await withPassword(payPassword)).toMatchObject({ succeed: 1 })
})

it('uses up the coupon and the points, and returns them if the order is not paid', async () => {
  const before = await finance()
  // Uses a coupon and points in one order, so that both have to come back together.
  const { ordersId } = await orderRound({ wish: { coupon: coupon.amount, usePoints: true }, entries: coupon })
  const meanwhile = await finance()
  expect([meanwhile.coupon_list.length, meanwhile.total_points]).toEqual([
    before.coupon_list.length - 1,
    Number(before.total_points) - 5000,
  ])
  // After 25 hours the day that bookGolf allows for the payment is over.
  vi.useFakeTimers({ now: Date.now() + 25 * 3600_000, toFake: ['Date'] })
  const after = await finance()
  expect([after.coupon_list.length, after.total_points]).toEqual([before.coupon_list.length, before.total_points])
  expect(await orderOf(ordersId)).toMatchObject({ order_status: '5', due_amount: 0 })
})

it('accepts a round that is paid at the course without an online payment, and cancels it', async () => {
  const { ordersId, money } = await orderRound({ pay: 'atCourse' })
  // With nothing due online, the order skips status 1, which the paid plans above start with.
  expect([money.online, (await orderOf(ordersId)).order_status]).toEqual([0, '2'])
  const { loadRefund, cancel, askForRefund } = cancelRound(ordersId!)
  expect(await loadRefund()).toMatchObject({ back: 0, unpaid: true })
  // Without a reason nothing is sent, and the order stays open for the next call.
  expect(await cancel('')).toBeUndefined()
  expect(await cancel('Rain')).toMatchObject({ succeed: 1 })
  // Nothing was paid, so there is no refund to ask for, even after the cancellation.
  expect(await askForRefund()).toBeUndefined()
  expect((await orderOf(ordersId)).order_status).toBe('5')
})
