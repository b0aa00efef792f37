// @vitest-environment happy-dom
import { afterEach, expect, it } from 'vitest'
import { createApp, h, type App } from 'vue'
import { openPage, page, startAt, switchTab, topPage } from '@/phone/pages'
import { tabBar } from '@/phone/tab-bar'
import PageHost from './PageHost.vue'
import TabBar from './TabBar.vue'

const tab = (name: string) => page(name, { tab: true, view: async () => ({ default: () => name }) })
const [home, orders, member] = [tab('home'), tab('orders'), tab('member')]

/** Vue takes no event from the moment in which the listener was made. */
const drawn = () =>
  new Promise(done => {
    setTimeout(done, 25)
  })
/** `nth` counts taps in quick succession at nearly the same place, as browsers do. */
const tap = (element: Element, nth = 1) => {
  element.dispatchEvent(new MouseEvent('click', { detail: nth, bubbles: true, cancelable: true }))
  return drawn()
}
const tabNamed = (name: string) => [...document.querySelectorAll('.tabbar a')].find(a => a.textContent === name)!

let app: App
afterEach(() => {
  app.unmount()
  document.body.replaceChildren()
})

it('opens one tab quickly after the other, but none with the second half of a double tap on a page', async () => {
  tabBar.tabs = [home, orders, member].map(row => ({ row, icon: 'home', text: () => row.address }))
  app = createApp(() => h(PageHost, null, { default: () => h(TabBar) }))
  app.mount(document.body.appendChild(document.createElement('div')))
  startAt(home)
  await drawn()

  await tap(tabNamed('orders'))
  await tap(tabNamed('member'), 2)
  expect(topPage.value?.row).toBe(member)

  const leave = () => h('button', { id: 'leave', onClick: () => switchTab(home) }, 'Leave')
  openPage(page('above', { view: async () => ({ default: leave }) }))
  await drawn()
  await tap(document.querySelector('#leave')!)
  await tap(tabNamed('orders'), 2)
  expect(topPage.value?.row).toBe(home)
})
