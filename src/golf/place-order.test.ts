/*
 * Runs createPlacing against the sandbox to check when a further try sends a new order request and
 * when it settles for an order that exists already.
 */
import { beforeEach, expect, it } from 'vitest'
import { filledForm, orderRound, reachSandbox } from '../../sandbox/for-tests'
import { clearSwitches, requests, setSwitch, type Switch } from '../../sandbox/switches'
import { cancelOrder } from '@/orders/cancel'
import { createPlacing } from './place-order'

beforeEach(() => {
  reachSandbox()
  clearSwitches()
})

const asked = () => requests.filter(({ key }) => key === 'GOLF_BEFORE_ORDER').length

it('makes an order once, and anew where the first was cancelled', async () => {
  const { plan, entries, money } = await filledForm()
  const place = createPlacing()
  const first = (await place(plan, entries, money))!.ordersId!
  // The array is evaluated from left to right, so requests are counted after the second try, which
  // returns the remembered identifier without asking.
  expect([(await place(plan, entries, money))!.ordersId, asked()]).toEqual([first, 1])
  await cancelOrder('golf', first, 'Rain')
  expect((await place(plan, entries, money))!.ordersId).not.toBe(first)
  expect((await place(plan, { ...entries, comments: 'Two carts' }, money))!.ordersId).not.toBe(first)
})

it('takes no other order for the one whose answer did not come', async () => {
  const { plan, entries, money } = await filledForm()
  // Each call uses a fresh createPlacing that remembers no order, and only one request goes
  // unanswered, so an identifier can come only from looking up the latest order.
  const lose = async (silence: Switch = { drop: true }) => {
    setSwitch('GOLF_BEFORE_ORDER', { ...silence, times: 1 })
    return (await createPlacing()(plan, entries, money))?.ordersId
  }
  const { ordersId } = await orderRound()
  // A dropped request and an unreadable 502 answer must both end in that lookup.
  expect([await lose(), await lose({ answer: '<h1>Bad gateway</h1>', status: 502 })]).toEqual([ordersId, ordersId])
  await orderRound({ names: ['Ann'] })
  expect(await lose()).toBeUndefined()
  await orderRound({ entries: { playInfo: { ...entries.playInfo, playTeeTime: '08:00' } as typeof entries.playInfo } })
  expect(await lose()).toBeUndefined()
  await cancelOrder('golf', (await orderRound()).ordersId!, 'Rain')
  expect(await lose()).toBeUndefined()
})
