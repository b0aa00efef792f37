// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, h, withDirectives } from 'vue'
import { preventReClick } from './prevent-re-click'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it.each([
  [500, [0, 300, 600, 1200], 3],
  [undefined, [0, 1900, 2000, 2100], 2],
])('with a window of %s, taps at %j are heard %i times', (time, taps, times) => {
  const heard = vi.fn()
  const root = document.createElement('div')
  createApp(() => withDirectives(h('button', { onClick: heard }), [[preventReClick, time]])).mount(root)
  let now = 0
  for (const tap of taps) {
    vi.advanceTimersByTime(tap - now)
    now = tap
    root.querySelector('button')!.click()
  }
  expect(heard).toHaveBeenCalledTimes(times)
})
