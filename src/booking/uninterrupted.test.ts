import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { beginUninterrupted, uninterrupted, whenInterruptible } from './uninterrupted'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it('lets a message wait until a payment has come to its end and could be read', async () => {
  const arrive = vi.fn()
  const leaveBank = beginUninterrupted()
  whenInterruptible(arrive)
  leaveBank()
  leaveBank()
  await vi.advanceTimersByTimeAsync(2000)
  // The pay page looks how it went.
  void uninterrupted(
    new Promise(resolve => {
      setTimeout(resolve, 5000)
    }),
  )
  await vi.advanceTimersByTimeAsync(7000)
  expect(arrive).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1500)
  expect(arrive).toHaveBeenCalledOnce()
  whenInterruptible(arrive)
  expect(arrive).toHaveBeenCalledTimes(2)
})
