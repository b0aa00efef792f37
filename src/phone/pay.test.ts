import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { emit } from './events'
import { pay } from './pay'

const answer = vi.hoisted(() => ({ pay: vi.fn() }))
vi.mock('./native', () => ({ isNative: true }))
vi.mock('./apps', () => ({ alipay: answer, weChat: {} }))

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const payAndReturn = async (said: Promise<unknown>) => {
  answer.pay.mockReturnValue(said)
  const ended = vi.fn()
  void pay('alipay', 'signed').then(ended)
  await vi.advanceTimersByTimeAsync(60_000)
  const whileAway = ended.mock.calls.length
  emit('appResumed', undefined)
  await vi.advanceTimersByTimeAsync(5000)
  return [whileAway, ...ended.mock.calls.flat()] as unknown[]
}

it('waits for the payment app until the user returns, and then only for a moment', async () => {
  expect(await payAndReturn(new Promise(() => {}))).toEqual([0, 'unknown'])
  expect(
    await payAndReturn(
      new Promise(resolve => {
        setTimeout(resolve, 61_000, { outcome: 'paid' })
      }),
    ),
  ).toEqual([0, 'paid'])
})
