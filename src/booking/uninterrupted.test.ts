import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { beginUninterrupted, uninterrupted, whenInterruptible } from './uninterrupted'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it('delays a message until a payment has ended and the user had time to read the result', async () => {
  const arrive = vi.fn()
  const leaveBank = beginUninterrupted()
  whenInterruptible(arrive)
  leaveBank()
  leaveBank()
  await vi.advanceTimersByTimeAsync(2000)
  // The pay page checks the result.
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
