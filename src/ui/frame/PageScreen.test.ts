// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createApp, defineComponent, h, type App } from 'vue'
import { openPage, page, startAt, usePage } from '@/phone/pages'
import ErrorBoundary from '../ErrorBoundary'
import PageHost from './PageHost.vue'

const faults: unknown[] = []
vi.mock('@/phone/faults', async original => ({
  ...(await original<object>()),
  report: (fault: unknown) => faults.push(fault),
}))

let app: App
const shown = () => document.querySelector('.screen:last-child .scroller')!
const text = () => shown().textContent
const tap = () => {
  shown().querySelector('button')!.click()
  return rendered()
}
/** Vue ignores events from the moment in which their listener was added. */
const rendered = () =>
  new Promise(done => {
    setTimeout(done, 25)
  })
const open = (view: object) => {
  openPage(page('tried', { view: async () => ({ default: view }) }))
  return rendered()
}

beforeEach(async () => {
  faults.length = 0
  app = createApp(PageHost)
  app.config.errorHandler = fault => faults.push(fault)
  app.mount(document.body.appendChild(document.createElement('div')))
  startAt(page('home'))
  await rendered()
})
afterEach(() => {
  app.unmount()
  document.body.replaceChildren()
})

it('replaces a page that throws with the failure screen, and reloads it on retry', async () => {
  let ready = false
  const shows = vi.fn()
  const Part = () => {
    if (!ready) throw new Error('not ready')
    return 'All is well'
  }
  await open(
    defineComponent(() => {
      usePage().onShow(shows)
      return () => ['Title', h(Part)]
    }),
  )
  expect(faults).toHaveLength(1)
  expect(text()).not.toContain('Title')
  ready = true
  shows.mockClear()
  await tap()
  expect(text()).toContain('All is well')
  expect(shows).toHaveBeenCalledExactlyOnceWith(false)
})

it('keeps the page when an event handler throws', async () => {
  await open(() =>
    h(
      'button',
      {
        onClick: () => {
          throw new Error('tap')
        },
      },
      'Tap',
    ),
  )
  await tap()
  expect([text(), faults.length]).toEqual(['Tap', 1])
})

it('leaves out only the row that fails to render', async () => {
  const Card = (props: { name: string | null }) => props.name!.toUpperCase()
  Card.props = ['name']
  await open(() =>
    ['ann', null, 'bo'].map(name =>
      h(ErrorBoundary, null, { default: () => [h('b', name?.length ?? 0), h(Card, { name })] }),
    ),
  )
  expect([text(), faults.length]).toEqual(['3ANN2BO', 1])
})
