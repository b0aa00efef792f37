import { beforeEach, expect, it } from 'vitest'
import { filledForm, orderRound, reachSandbox } from '../../../sandbox/for-tests'
import { clearSwitches, requests, setSwitch, type Switch } from '../../../sandbox/switches'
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
  expect([(await place(plan, entries, money))!.ordersId, asked()]).toEqual([first, 1])
  await cancelOrder('golf', first, 'Rain')
  expect((await place(plan, entries, money))!.ordersId).not.toBe(first)
  expect((await place(plan, { ...entries, comments: 'Two carts' }, money))!.ordersId).not.toBe(first)
})

it('finds the order whose answer did not come, and takes no other one for it', async () => {
  const form = await filledForm()
  const lose = async ({ plan, entries, money } = form, silence: Switch = { drop: true }) => {
    setSwitch('GOLF_BEFORE_ORDER', { ...silence, times: 1 })
    return (await createPlacing()(plan, entries, money))?.ordersId
  }
  const { ordersId } = await orderRound()
  expect([await lose(), await lose(form, { answer: '<h1>Bad gateway</h1>', status: 502 })]).toEqual([
    ordersId,
    ordersId,
  ])
  const free = await orderRound({ pay: 'atCourse' })
  expect([await lose(), await lose(await filledForm({ pay: 'atCourse' }))]).toEqual([undefined, free.ordersId])

  await orderRound({ names: ['Ann'] })
  expect(await lose()).toBeUndefined()
  await orderRound({
    entries: { playInfo: { ...form.entries.playInfo, playTeeTime: '08:00' } as typeof form.entries.playInfo },
  })
  expect(await lose()).toBeUndefined()
  await cancelOrder('golf', (await orderRound()).ordersId!, 'Rain')
  expect(await lose()).toBeUndefined()
})
