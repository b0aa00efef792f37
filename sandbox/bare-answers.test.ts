// @vitest-environment happy-dom
import { beforeAll, expect, it } from 'vitest'
import { createApp, h } from 'vue'
import { golfPages } from '@/golf/pages'
import { forgetViewed, keepAtHome } from '@/home/home-cache'
import { homePages } from '@/home/pages'
import { setUpTexts } from '@/locales'
import { memberPages } from '@/member/pages'
import { LivePage, type AnyPage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { loginStatus } from '@/service/session'
import { preventReClick } from '@/ui/prevent-re-click'
import { reachSandbox } from './for-tests'
import { throughout, type Change } from './loosely'

/** The service promises less than the sandbox sends. What is missing costs a page no more than itself. */

const isLeaf = (value: unknown) => typeof value !== 'object'
/**
 * Looks at the first item only. An empty array is not one of records, but an array that starts
 * with `null` is, as `typeof null` is `'object'`.
 */
const ofRecords = (value: unknown): value is object[] => Array.isArray(value) && typeof value[0] === 'object'

/**
 * Read anew for each answer that arrives, so `show` sets it before it mounts a page.
 */
let change: Change
beforeAll(async () => {
  reachSandbox()
  loginStatus.set(1)
  await setUpTexts()
  // Kept before the replacement, which would otherwise call itself without end.
  const reach = fetch
  globalThis.fetch = async (...request) => {
    const answer = (await (await reach(...request)).json()) as Record<string, unknown>
    const { succeed, status } = answer
    // `succeed` and `status` return to their original values, so a changed answer still counts as
    // a successful call and only its contents differ.
    return Response.json({ ...(throughout(answer, change) as object), succeed, status })
  }
})

/**
 * A fixed pause, since these pages have no common sign that they are complete.
 */
const settled = () =>
  new Promise(done => {
    setTimeout(done, 100)
  })

const show = async ([row, query]: [AnyPage, Record<string, string>], by: Change) => {
  change = by
  forgetViewed()
  keepAtHome({ MapGuideList: [], imgList: [] })
  const live = new LivePage(1, row, query)
  const { default: view } = (await row.view!()) as { default: object }
  const box = document.body.appendChild(document.createElement('div'))
  const app = createApp(() => h('div', { class: 'scroller' }, [h(view)])).directive('preventReClick', preventReClick)
  const faults: unknown[] = []
  // Set before mounting, so that errors during setup are collected too instead of ending the test.
  app.config.errorHandler = fault => faults.push(fault)
  app.config.warnHandler = () => {}
  app.provide(livePageKey, live).mount(box)
  // The hooks run after mounting, because the view registers them while it is being set up.
  live.hooks.show.forEach(hook => hook())
  await settled()
  // Labels are read aloud but aren't part of `textContent`, so they are added to the text searched
  // for stray values.
  const labels = [...box.querySelectorAll('[aria-label]')].map(element => element.getAttribute('aria-label'))
  const text = [box.textContent, ...labels].join('\n')
  const seen = {
    faults,
    raw: /.*(undefined|null|NaN|\[object).*/.exec(text)?.[0],
    buttons: box.querySelectorAll('button').length,
  }
  // Comes after the buttons are counted, as unmounting empties the box.
  app.unmount()
  return seen
}

it.each<[string, AnyPage, Record<string, string>]>([
  ['home', homePages.home, {}],
  ['member centre', memberPages.memberCentre, {}],
  ['golf home', golfPages.golfHome, {}],
  ['popular destinations', golfPages.hotDestinations, {}],
  ['flash sales', golfPages.flashSales, {}],
  ['course list', golfPages.courseList, { region: '310', navtitle: 'Sanya' }],
  ['course', golfPages.courseDetail, { golf_course_id: '1' }],
  ['album', golfPages.album, { id: '1', course_index_id: '1' }],
])('%s', async (_, ...page) => {
  // The unchanged answers set the standard that the next two changes must match exactly.
  const whole = await show(page, value => value)
  expect(whole).toMatchObject({ faults: [], raw: undefined })
  // Numbers sent as texts, such as `'310'` for `310`, must make no difference to what is seen.
  expect(await show(page, value => (typeof value === 'number' ? String(value) : value))).toEqual(whole)
  // A `null` before the records and an empty array after them must be passed over without a trace.
  expect(await show(page, value => (ofRecords(value) ? [null, ...value, []] : value))).toEqual(whole)
  // Here contents really are missing, so fewer buttons are fine. The page must still raise no
  // error and show no `undefined` or `NaN`.
  for (const without of [
    value => (isLeaf(value) ? undefined : value),
    value => (Array.isArray(value) ? null : value),
  ] satisfies Change[])
    expect(await show(page, without)).toMatchObject({ faults: [], raw: undefined })
})
