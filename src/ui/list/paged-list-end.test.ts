// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { createApp, h } from 'vue'
import { LivePage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { usePagedList } from './paged-list'
import PagedList from './PagedList.vue'

it('loads the next page when the observer reports two entries at once', async () => {
  let tell!: (moments: { isIntersecting: boolean }[]) => void
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(told: typeof tell) {
        tell = told
      }
      observe() {}
      disconnect() {}
    },
  )
  const load = vi.fn((page: number) => Promise.resolve({ rows: [page], more: true }))
  const list = usePagedList<number>({ load })
  createApp(() => h(PagedList as never, { list }))
    .provide(livePageKey, new LivePage(1, { address: 'courses' }, {}))
    .mount(document.createElement('div'))
  await vi.waitFor(() => expect(tell).toBeDefined())
  tell([{ isIntersecting: false }, { isIntersecting: true }])
  expect(load).toHaveBeenLastCalledWith(2)
})
