/*
 * Checks that the sums of the balance, card and points logs equal the balances in the finance
 * answer. Both sides go through the service calls a client would use, while payments,
 * cancellations and refunds are made directly on the orders. The sandbox is reset before each test
 * because members and orders are shared state.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { askCard } from '@/card/service'
import { askPoints, type PointsMovement } from '@/member/points/service'
import { askWallet, changeWallet } from '@/member/wallet/service'
import { askMemberFinance } from '@/service/finance'
import { accept, cancel, orderByNumber, refund } from '../booking/lifecycle'
import { orderRound, reachSandbox } from '../for-tests'
import { members } from '../members'
import { resetSandbox } from '../reset'

beforeEach(resetSandbox)
afterEach(() => {
  vi.useRealTimers()
})

/** All rows of a log, loaded page by page. */
const everyPage = async <Row>(ask: (page: number, last?: Row) => Promise<Row[]>) => {
  // The last row loaded is passed on as the cursor, which the points log needs, while the card log
  // uses the page number. The first empty page ends the loop.
  const all: Row[] = []
  for (let page = 1, rows: Row[]; (rows = await ask(page, all.at(-1))).length; page++) all.push(...rows)
  return all
}
/**
 * Adds whole hundredths and divides once at the end, so decimal fractions cause no rounding drift.
 */
const added = (sums: unknown[]) => sums.reduce<number>((total, sum) => total + Math.round(Number(sum) * 100), 0) / 100

const logged = async () => {
  const balance = await askWallet('BALCNE_LOG', { type: '2', last_id: '0' })
  const card = await everyPage(async page => (await askCard('USER_QLM_LOG', { page, page_size: 10 })).data.log_list)
  const points = await everyPage<PointsMovement>(async (_, last) => {
    const last_id = String(last?.points_serial_id ?? '')
    return (await askPoints('POINT_LOG', { type: '2', last_id })).data
  })
  // Same order as in held: balance, card, points.
  return [
    added(balance.data.map(({ symbol, money }) => `${symbol}${money}`)),
    added(card.map(({ money_number }) => money_number)),
    added(points.map(({ io_points }) => io_points)),
  ]
}
const held = async () => {
  const { user_money, qlm, total_points } = (await askMemberFinance('0')).data
  return [user_money, qlm.qmx_balance, total_points]
}

it('logs money and points that add up to the balances, also after payments, refunds and rewards', async () => {
  for (const { id } of members) {
    reachSandbox(`member-${id}`)
    expect(await logged()).toEqual(await held())
  }
  const [lin] = members
  reachSandbox()
  const before = await held()
  const round = async () => orderByNumber((await orderRound({ names: ['Ann'], wish: { usePoints: true } })).ordersId!)!
  const [played, givenBack] = [await round(), await round()]
  accept(played, [{ from: 'card', yuan: 100_000 }])
  accept(givenBack, [
    { from: 'balance', yuan: 50_050 },
    { from: 'card', yuan: 10 },
  ])
  cancel(givenBack)
  // Compared between cancelling and refunding too, as the money is logged as returned only once
  // refundedAt is set.
  expect(await logged()).toEqual(await held())
  refund(givenBack)
  await changeWallet('CONVERION_BALANCE_RECHARGE_CARD')({ card_secret: 'GIFT-300-AB12' })
  const playerProfile = { golf_age_tem: '4-8', pole_num_tem: '80-89' }
  Object.assign(lin!.user, playerProfile)
  // Only the played round keeps its points spent, and the profile task adds 30. The gift card adds
  // CNY 300, and the played round takes 1,000 from the card.
  const points = Number(before[2]) - played.spent.points + 30
  expect(await held()).toEqual([Number(before[0]) + 300, Number(before[1]) - 1000, points])
  expect(await logged()).toEqual(await held())
  // Undoing a task and doing it again earns nothing.
  lin!.user.pole_num_tem = ''
  // Asking for the finances makes the sandbox count the tasks while this one is undone.
  await held()
  Object.assign(lin!.user, playerProfile)
  expect((await held())[2]).toBe(points)
  // Only Date is faked, so promises and timers still run. One millisecond after its end the round
  // counts as done, and other bookings may have finished as well.
  vi.useFakeTimers({ now: played.ends + 1, toFake: ['Date'] })
  expect((await held())[2]).toBeGreaterThanOrEqual(points + played.earns)
  expect(await logged()).toEqual(await held())
})
