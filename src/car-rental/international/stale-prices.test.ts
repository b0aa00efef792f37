// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp } from 'vue'
import { uninterrupted, useUninterrupted } from '@/booking/uninterrupted'
import { askModal, questions } from '@/phone/notices'
import { LivePage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { useStalePrices } from './stale-prices'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it('asks for a new search after half an hour on the page, restarting at each appearance', () => {
  const live = new LivePage(1, { address: 'cars' }, {})
  const setup = () => {
    useStalePrices()
    // As on the order form.
    useUninterrupted()
    return () => null
  }
  createApp({ setup }).provide(livePageKey, live).mount(document.createElement('div'))
  const pass = (minutes: number) => {
    vi.advanceTimersByTime(minutes * 60_000)
    return questions.value.length
  }
  const tell = (what: 'show' | 'hide') => live.hooks[what].forEach(hook => hook())
  tell('show')
  expect(pass(29)).toBe(0)
  tell('hide')
  expect(pass(60)).toBe(0)
  tell('show')
  expect([pass(29), pass(1)]).toEqual([0, 1])

  // It waits until another question is answered, and is dropped if the answer opens another page.
  const answerAll = () => questions.value.forEach(({ answer }) => answer(true))
  answerAll()
  tell('show')
  void askModal({ content: 'The car is taken.' })
  expect(pass(31)).toBe(1)
  answerAll()
  expect(pass(1)).toBe(1)
  answerAll()
  tell('show')
  void askModal({ content: 'The car is taken.' })
  expect(pass(31)).toBe(1)
  answerAll()
  tell('hide')
  expect(pass(1)).toBe(0)

  // The question waits while an order is placed, and is dropped if that opens another page.
  tell('show')
  void uninterrupted(new Promise(() => {}))
  expect(pass(31)).toBe(0)
  tell('hide')
  expect(pass(1)).toBe(0)
})
