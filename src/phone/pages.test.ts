import { expect, it } from 'vitest'
import { nextTick, ref, watchEffect } from 'vue'
import { alivePages, openPage, page, setTitle, customTitle } from './pages'

it('lets two mounted pages set their titles in effects', async () => {
  for (const address of ['pay', 'pay again']) openPage(page(address))
  await Promise.resolve()
  const order = ref('1')
  const stops = alivePages.value.map(live => watchEffect(() => setTitle(`${live.row.address} ${order.value}`, live)))
  order.value = '2'
  await nextTick()
  expect(alivePages.value.map(customTitle)).toEqual(['pay 2', 'pay again 2'])
  stops.forEach(stop => stop())
})
