// @vitest-environment happy-dom
import { afterEach, expect, it } from 'vitest'
import { createApp, h, type App } from 'vue'
import { openPage, page, startAt, switchTab, topPage } from '@/phone/pages'
import { tabBar } from '@/phone/tab-bar'
import PageHost from './PageHost.vue'
import TabBar from './TabBar.vue'

const tab = (name: string) => page(name, { tab: true, view: async () => ({ default: () => name }) })
const [home, orders, member] = [tab('home'), tab('orders'), tab('member')]

/** Vue ignores events from the moment in which their listener was added. */
const rendered = () =>
  new Promise(done => {
    setTimeout(done, 25)
  })
/** `nth` counts quick taps at almost the same position, as browsers do. */
const tap = (element: Element, nth = 1) => {
  element.dispatchEvent(new MouseEvent('click', { detail: nth, bubbles: true, cancelable: true }))
  return rendered()
}
const tabNamed = (name: string) => [...document.querySelectorAll('.tabbar a')].find(a => a.textContent === name)!

let app: App
afterEach(() => {
  app.unmount()
  document.body.replaceChildren()
})

it('switches tabs by quick taps, but ignores the second tap of a double tap that has changed the page', async () => {
  tabBar.tabs = [home, orders, member].map(row => ({ row, icon: 'home', text: () => row.address }))
  app = createApp(() => h(PageHost, null, { default: () => h(TabBar) }))
  app.mount(document.body.appendChild(document.createElement('div')))
  startAt(home)
  await rendered()

  await tap(tabNamed('orders'))
  await tap(tabNamed('member'), 2)
  expect(topPage.value?.row).toBe(member)

  const leave = () => h('button', { id: 'leave', onClick: () => switchTab(home) }, 'Leave')
  openPage(page('above', { view: async () => ({ default: leave }) }))
  await rendered()
  await tap(document.querySelector('#leave')!)
  await tap(tabNamed('orders'), 2)
  expect(topPage.value?.row).toBe(home)
})
