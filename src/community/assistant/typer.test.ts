// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, h, nextTick, reactive, type App } from 'vue'
import Typer from './Typer.vue'

const events: unknown[] = []
const props = reactive({ content: 'abc', startIndex: 0, index: 3 })
let typer: InstanceType<typeof Typer>
let app: App
let box: Element

const mount = (more: Partial<typeof props> = {}) => {
  Object.assign(props, { content: 'abc', startIndex: 0 }, more)
  app = createApp(() =>
    h(Typer, {
      ...props,
      ref: (it: unknown) => void (typer = it as typeof typer),
      onFinish: (index: number) => events.push(index),
      onPause: () => events.push('pause'),
    }),
  )
  app.mount((box = document.createElement('p')))
}
const typedAfter = async (time: number) => {
  vi.advanceTimersByTime(time)
  await nextTick()
  return box.querySelector('span > span')!.textContent
}

beforeEach(() => {
  events.length = 0
  vi.useFakeTimers()
})
afterEach(() => {
  app.unmount()
  vi.useRealTimers()
})

it('types one character after the other, and emits when finished', async () => {
  mount()
  expect([await typedAfter(99), await typedAfter(1), await typedAfter(200)]).toEqual(['', 'a', 'abc'])
  expect(events).toEqual([])
  await typedAfter(100)
  expect(events).toEqual([3])
  props.content = 'a😀'
  await nextTick()
  expect([await typedAfter(200), await typedAfter(100)]).toEqual(['a', 'a😀'])
})

it('pauses, continues and restarts', async () => {
  mount({ startIndex: 1 })
  expect(await typedAfter(0)).toBe('a')
  typer.pause()
  expect(await typedAfter(1000)).toBe('a')
  typer.continue()
  expect([await typedAfter(0), await typedAfter(100)]).toEqual(['ab', 'abc'])
  typer.reset()
  expect(await typedAfter(0)).toBe('a')
  expect(events).toEqual(['pause'])
})
