/*
 * Checks the order lists through the same service calls that the app makes, against the sandbox
 * and its sample orders. One test compares the lists of two members, the other follows a guest's
 * code from sending to expiry by moving the clock.
 */
import { expect, it, vi } from 'vitest'
import { askGolfOrder } from '@/golf/order/service'
import { askOrders } from '@/booking/order/service'
import { reachSandbox } from '../for-tests'
import { sendCode } from '../sign-in/codes'

const list = async (page: number, order_types = 'ALL', guest = {}) =>
  (await askOrders('GET_ORDER_LISTS', { page, rows: 20, order_types, ...guest })).data.list

it('has sample orders of every kind, and shows members only their own', async () => {
  reachSandbox()
  const mine = [...(await list(1)), ...(await list(2))]
  expect(new Set(mine.map(({ order_types }) => order_types)).size).toBe(6)
  expect(
    new Set(
      mine
        .filter(({ order_types }) => order_types === 'BALL_ORDER')
        .map(row => 'order_status' in row && row.order_status),
    ),
  ).toEqual(new Set(['1', '2', '3', '4', '5', '6', '7']))
  // A page past the end is an empty list, not a refusal. It also proves that the two pages of 20
  // gathered above hold all of this member's orders.
  expect(await list(3)).toEqual([])
  reachSandbox('member-2')
  const theirs = await list(1)
  expect(theirs.filter(({ order_id }) => mine.some(row => row.order_id === order_id))).toEqual([])
  expect(
    await askGolfOrder('COURSE_ORDER_DETAIL', {
      order_id: mine.find(({ order_types }) => order_types === 'BALL_ORDER')!.order_id,
    }),
  ).toMatchObject({ succeed: 0 })
})

it('shows guests the orders of their phone number until their code expires', async () => {
  // Only Date is faked, so real timers and promises still run while the requests are awaited.
  vi.useFakeTimers({ toFake: ['Date'] })
  reachSandbox('')
  const { digits } = sendCode('signIn', '8613800000002')
  const look = (tel: string, verify_code = digits) => list(1, 'BALL_ORDER', { tel, verify_code })
  expect((await look('13800000002')).length).toBe(2)
  // A refusal carries no list, so undefined means refused, whereas an empty array would mean that
  // nothing was found.
  expect(await look('13800000002', 'none')).toBeUndefined()
  expect(await look('2')).toBeUndefined()
  vi.setSystemTime(Date.now() + 29 * 60_000)
  expect((await look('13800000002')).length).toBe(2)
  // 29 and 2 minutes make 31 since sending, so the code has to lapse between these two looks.
  vi.setSystemTime(Date.now() + 2 * 60_000)
  expect(await look('13800000002')).toBeUndefined()
  vi.useRealTimers()
})
