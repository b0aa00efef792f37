/*
 * Drives the sheets of `useCancelling` against the sandbox with a round of golf, from giving a
 * reason to requesting the refund. An order is made and, if wanted, partly paid from the balance;
 * the tests then look at the sheet, the balance and the log of requests. Switches replace or drop
 * the answers of single commands. Balance and switches are shared by the tests, so they are set
 * back before each one.
 */
import { beforeEach, expect, it } from 'vitest'
import { orderRound, reachSandbox } from '../../../sandbox/for-tests'
import { cancel, orderByNumber, acceptPart } from '../../../sandbox/booking/lifecycle'
import { members } from '../../../sandbox/members'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { cancelRound } from '@/golf/order/cancel'
import { roundPay } from '@/golf/order/pay'
import { usualCancellation } from './cancel-commands'
import { useCancelling } from './cancelling'
import { appliedRefunds, needsRefundRequest, showsRefund } from './refund'

const { finance } = members[0]!
beforeEach(() => {
  reachSandbox()
  clearSwitches()
  finance.user_money = 1000
})

/** An order that isn't fully paid, with the sheets that cancel it. */
const waiting = async (paid = 0) => {
  const id = (await orderRound()).ordersId!
  const order = orderByNumber(id)!
  // `paid` is in the unit of the balance, the accepted part in hundredths: 300 goes in as 30000
  // and leaves 700 of the 1000.
  if (paid) acceptPart(order, [{ from: 'balance', yuan: paid * 100 }])
  const sheets = useCancelling(() => {})
  const cancelIt = async () => {
    await sheets.start({ ...cancelRound(id), unpaid: true })
    // `start` loads the refund before it opens the sheet, so it must be awaited. Without a reason,
    // `submit` would send nothing.
    sheets.asked.value!.reason = 'Rain'
    await sheets.submit(sheets.asked.value!)
  }
  return { id, order, sheets, cancelIt }
}
const sent = (key: string) => requests.filter(request => request.key === key).length

// Each row has the report, the order's `unpaid`, and the results of `showsRefund` and
// `needsRefundRequest`. An unknown amount is treated like money only if the order isn't marked as
// unpaid.
it.each([
  ['money', { back: 300 }, true, [true, true]],
  ['points', { back: 0, points: 1500 }, true, [true, true]],
  ['nothing for an unpaid order', { back: 0 }, true, [false, false]],
  ['nothing for an order that is paid at the course', { back: 0, unpaid: true }, false, [false, false]],
  ['nothing for a paid order', { back: 0 }, false, [true, false]],
  ['an unknown amount for an unpaid order', { back: 0, amountUnknown: true }, true, [false, false]],
  ['an unknown amount for a paid order', { back: 0, amountUnknown: true }, false, [true, true]],
] as const)('follows the service’s report: %s', (_, refund, unpaid, [shown, owed]) => {
  expect([showsRefund(refund, unpaid), needsRefundRequest(refund, unpaid)]).toEqual([shown, owed])
})

it('refunds a partly paid order, and requests that only once', async () => {
  const { id, sheets, cancelIt } = await waiting(300)
  expect(finance.user_money).toBe(700)
  await cancelIt()
  expect(sheets.asked.value).toMatchObject({ step: 'refund', refund: { back: 300 } })
  await sheets.submit(sheets.asked.value!)
  expect([sheets.asked.value, finance.user_money, appliedRefunds.has(id)]).toEqual([undefined, 1000, true])
  // Ends at the check of `appliedRefunds`, before anything is loaded or sent, so the count stays
  // at 1.
  await sheets.refund(cancelRound(id))
  expect([sheets.asked.value, sent('SUBMIT_REFUND_ORDER')]).toEqual([undefined, 1])
})

it('finds an applied refund by a numeric order number, too', () => {
  // 471 is the beginning of 4711: only the whole number may match.
  appliedRefunds.note('4711')
  expect([appliedRefunds.has(4711), appliedRefunds.has(471)]).toEqual([true, false])
})

it('does not take a missing amount for no refund', async () => {
  setSwitch('REFUND_INFO_OTHER', { answer: { succeed: 1, data: null } })
  // A plain `back: 0` would mean that a paid order is owed nothing, and no refund would be
  // requested.
  expect(await usualCancellation('1', roundPay).loadRefund()).toMatchObject({ amountUnknown: true })
})

it('offers no refund if nothing was paid', async () => {
  const { order, sheets, cancelIt } = await waiting()
  await cancelIt()
  expect([sheets.asked.value, order.stage]).toEqual([undefined, 'cancelled'])
})

it('offers the refund also if the answer was lost or the order was cancelled elsewhere', async () => {
  const lost = await waiting(300)
  setSwitch('CANCEL_ORDERS', { drop: 'after' })
  await lost.cancelIt()
  expect(lost.sheets.asked.value?.step).toBe('refund')
  // The request is carried out and only its answer is lost. That it arrived can be told from a
  // second report, which no longer has a refund.
  setSwitch('SUBMIT_REFUND_ORDER', { drop: 'after' })
  await lost.sheets.submit(lost.sheets.asked.value!)
  expect([lost.sheets.asked.value, finance.user_money]).toEqual([undefined, 1000])

  clearSwitches()
  const elsewhere = await waiting(300)
  await elsewhere.sheets.start({ ...cancelRound(elsewhere.id), unpaid: true })
  // The sheet is open by now, with the refund that was loaded before the order was cancelled.
  cancel(elsewhere.order)
  Object.assign(elsewhere.sheets.asked.value!, { reason: 'Rain' })
  await elsewhere.sheets.submit(elsewhere.sheets.asked.value!)
  expect(elsewhere.sheets.asked.value?.step).toBe('refund')
})
