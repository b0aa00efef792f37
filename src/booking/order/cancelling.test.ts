import { beforeEach, expect, it } from 'vitest'
import { orderRound, reachSandbox } from '../../../sandbox/for-tests'
import { cancel, orderNamed, takePart } from '../../../sandbox/booking/life'
import { members } from '../../../sandbox/members'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { cancelRound } from '@/golf/order/cancel'
import { useCancelling } from './cancelling'
import { appliedRefunds, needsRefundRequest, showsRefund } from './refund'

const { finance } = members[0]!
beforeEach(() => {
  reachSandbox()
  clearSwitches()
  finance.user_money = 1000
})

/** An order that still waits for money, with the sheets that cancel it. */
const waiting = async (paid = 0) => {
  const id = (await orderRound()).ordersId!
  const order = orderNamed(id)!
  if (paid) takePart(order, [{ from: 'balance', yuan: paid * 100 }])
  const sheets = useCancelling(
    () => {},
    () => ['refundable', 'cancelled'].includes(order.stage),
  )
  const cancelIt = async () => {
    await sheets.start({ ...cancelRound(id), unpaid: true })
    sheets.asked.value!.reason = 'Rain'
    await sheets.submit(sheets.asked.value!)
  }
  return { id, order, sheets, cancelIt }
}
const sent = (key: string) => requests.filter(request => request.key === key).length

it.each([
  ['money', { back: 300 }, true, [true, true]],
  ['points', { back: 0, points: 1500 }, true, [true, true]],
  ['nothing of an unpaid order', { back: 0 }, true, [false, false]],
  ['nothing of a paid one', { back: 0 }, false, [true, false]],
  ['no word about an unpaid order', { back: 0, amountUnknown: true }, true, [false, false]],
  ['no word about a paid one', { back: 0, amountUnknown: true }, false, [true, true]],
] as const)('goes by what the service reports: %s', (_, refund, unpaid, [shown, owed]) => {
  expect([showsRefund(refund, unpaid), needsRefundRequest(refund, unpaid)]).toEqual([shown, owed])
})

it('gives back what was paid of an order that waits for the rest, and asks for that once', async () => {
  const { id, sheets, cancelIt } = await waiting(300)
  expect(finance.user_money).toBe(700)
  await cancelIt()
  expect(sheets.asked.value).toMatchObject({ step: 'refund', refund: { back: 300 } })
  await sheets.submit(sheets.asked.value!)
  expect([sheets.asked.value, finance.user_money, appliedRefunds.has(id)]).toEqual([undefined, 1000, true])
  await sheets.refund(cancelRound(id))
  expect([sheets.asked.value, sent('SUBMIT_REFUND_ORDER')]).toEqual([undefined, 1])
})

it('knows by its number, too, for which order a refund was asked', () => {
  appliedRefunds.note('4711')
  expect([appliedRefunds.has(4711), appliedRefunds.has(471)]).toEqual([true, false])
})

it('speaks of no refund where nothing was paid', async () => {
  const { order, sheets, cancelIt } = await waiting()
  await cancelIt()
  expect([sheets.asked.value, order.stage]).toEqual([undefined, 'cancelled'])
})

it('leads on to the refund when the answer to a cancellation was lost, or somebody else was quicker', async () => {
  const lost = await waiting(300)
  setSwitch('CANCEL_ORDERS', { drop: 'after' })
  await lost.cancelIt()
  expect(lost.sheets.asked.value?.step).toBe('refund')
  setSwitch('SUBMIT_REFUND_ORDER', { drop: 'after' })
  await lost.sheets.submit(lost.sheets.asked.value!)
  expect([lost.sheets.asked.value, finance.user_money]).toEqual([undefined, 1000])

  clearSwitches()
  const elsewhere = await waiting(300)
  await elsewhere.sheets.start({ ...cancelRound(elsewhere.id), unpaid: true })
  cancel(elsewhere.order)
  Object.assign(elsewhere.sheets.asked.value!, { reason: 'Rain' })
  await elsewhere.sheets.submit(elsewhere.sheets.asked.value!)
  expect(elsewhere.sheets.asked.value?.step).toBe('refund')
})
