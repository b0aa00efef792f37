// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, h, nextTick, reactive, type App } from 'vue'
import Typer from './Typer.vue'

const told: unknown[] = []
const given = reactive({ content: 'abc', startIndex: 0, index: 3 })
let typer: InstanceType<typeof Typer>
let app: App
let place: Element

const begin = (more: Partial<typeof given> = {}) => {
  Object.assign(given, { content: 'abc', startIndex: 0 }, more)
  app = createApp(() =>
    h(Typer, {
      ...given,
      ref: (it: unknown) => void (typer = it as typeof typer),
      onFinish: (index: number) => told.push(index),
      onPause: () => told.push('pause'),
    }),
  )
  app.mount((place = document.createElement('p')))
}
const typedAfter = async (time: number) => {
  vi.advanceTimersByTime(time)
  await nextTick()
  return place.querySelector('span > span')!.textContent
}

beforeEach(() => {
  told.length = 0
  vi.useFakeTimers()
})
afterEach(() => {
  app.unmount()
  vi.useRealTimers()
})

it('types one character after the other, and says when all are there', async () => {
  begin()
  expect([await typedAfter(99), await typedAfter(1), await typedAfter(200)]).toEqual(['', 'a', 'abc'])
  expect(told).toEqual([])
  await typedAfter(100)
  expect(told).toEqual([3])
  given.content = 'a😀'
  await nextTick()
  expect([await typedAfter(200), await typedAfter(100)]).toEqual(['a', 'a😀'])
})

it('waits, goes on and begins anew', async () => {
  begin({ startIndex: 1 })
  expect(await typedAfter(0)).toBe('a')
  typer.pause()
  expect(await typedAfter(1000)).toBe('a')
  typer.continue()
  expect([await typedAfter(0), await typedAfter(100)]).toEqual(['ab', 'abc'])
  typer.reset()
  expect(await typedAfter(0)).toBe('a')
  expect(told).toEqual(['pause'])
})
