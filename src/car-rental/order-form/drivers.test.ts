// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { createApp, nextTick } from 'vue'
import { LivePage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { useDrivers } from './drivers'

const book = vi.hoisted(() => ({ ids: [1, 2] }))
vi.mock('../driver/service', () => ({
  askDrivers: async () => ({ succeed: 1, data: book.ids.map(id => ({ id })) }),
}))

it('keeps the selected driver when the list is reloaded in another order', async () => {
  let drivers!: ReturnType<typeof useDrivers>
  const setup = () => {
    drivers = useDrivers(true)
    return () => null
  }
  const page = new LivePage(1, { address: 'form' }, {})
  createApp({ setup }).provide(livePageKey, page).mount(document.createElement('div'))
  const answer = async (...ids: number[]) => {
    book.ids = ids
    await drivers.found.load()
    await nextTick()
    return drivers.chosen?.id
  }
  expect([await answer(1, 2), await answer(3, 2, 1)]).toEqual([1, 1])
  drivers.choose({ id: 2 } as never)
  expect(await answer(1, 3, 2)).toBe(2)
})
