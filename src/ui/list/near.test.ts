// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { createApp, defineComponent, h, onMounted } from 'vue'
import { useNear, useNearRows } from './near'

/** A viewport of 100 pixels, with a margin of 200 at each end. */
const rootBounds = { top: -200, bottom: 300, height: 500 }

it('updates visible rows at once, others one per frame, and none without a change', () => {
  let see!: (moments: object[]) => void
  const frames: (() => void)[] = []
  vi.stubGlobal('requestAnimationFrame', (work: () => void) => frames.push(work))
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(told: typeof see) {
        see = told
      }
      observe() {}
    },
  )
  const rows = Array.from({ length: 9 }, () => document.createElement('li'))
  const told: [row: number, isNear: boolean][] = []
  const Row = defineComponent(() => {
    const watch = useNear()
    onMounted(() => rows.forEach((row, index) => watch(row, isNear => told.push([index, isNear]))))
    return () => null
  })
  const List = defineComponent(() => {
    useNearRows()
    return () => h(Row)
  })
  createApp(List).mount(document.createElement('div'))

  const moment = (index: number, isIntersecting = true) => {
    const boundingClientRect = { top: index * 60, bottom: index * 60 + 60, height: 60 }
    return { target: rows[index], isIntersecting, boundingClientRect, rootBounds }
  }
  see([moment(0), moment(1), moment(2), moment(3), moment(7, false)])
  expect(told).toEqual([
    [0, true],
    [1, true],
  ])
  frames.shift()!()
  expect(told.slice(2)).toEqual([[2, true]])
  see([moment(3, false)])
  frames.shift()!()
  expect(told.slice(3)).toEqual([[3, false]])
  frames.shift()!()
  expect(frames).toEqual([])
})
