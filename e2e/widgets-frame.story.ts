/*
 * Tries out dialogs, menus, the share sheet and outside markup on one showcase page, as a user
 * with a finger or a keyboard would. A story presses the button that brings up a widget, acts on
 * the widget, and waits until an `output` element shows the event it emitted. Steps mostly wait
 * for a state to come about, while a bare `count()` looks once and therefore stands after a step
 * that has already waited.
 */
import { expect } from 'vitest'
import { mallPages } from '../src/mall/pages'
import { showcasePages } from '../src/showcase/pages'
import { app, back, closed, page, shown, story } from './phone'

const widgets = { at: showcasePages.frame }

/**
 * Playwright otherwise accepts a part of a name in either case, so `orders` would also find the
 * "Orders" menu and "Mall orders".
 */
const opener = (name: string) => page.getByRole('button', { name, exact: true })
/**
 * The anchors make the whole text count: waiting for `close` is not satisfied by `closeDialog` or
 * `closeCancelRule`.
 */
const emitted = (event: string) => page.locator('output', { hasText: new RegExp(`^${event}$`) }).waitFor()
/**
 * The function runs inside the page, where variables of this file don't exist, so the selector
 * travels as an argument.
 */
const focusIs = (selector: string) => page.waitForFunction(wanted => document.activeElement?.matches(wanted), selector)

story('a dialog takes the focus, and returns it however the dialog is closed', widgets, async () => {
  const dialog = page.getByRole('dialog')
  // Each entry pairs a way to close the dialog with the event it must emit. They are functions
  // because they may run only once the dialog is open.
  const endings: [string, () => Promise<unknown>][] = [
    ['closeDialog', () => page.keyboard.press('Escape')],
    ['closeDialog', () => back()],
    ['closeDialog', () => page.touchscreen.tap(20, 800)],
    ['confirmDialog', () => dialog.getByRole('button', { name: 'Log in now' }).tap()],
  ]
  for (const [event, end] of endings) {
    // The button needs the focus before the dialog opens, or there would be nothing to give it
    // back to at the end of the round.
    await opener('dialog').focus()
    await page.keyboard.press('Enter')
    await focusIs('.shown [role=dialog]')
    // The focus starts on the dialog element itself. After three Tabs it must be on something
    // inside, which shows that it doesn't leave for the page behind.
    for (let presses = 0; presses < 3; presses++) await page.keyboard.press('Tab')
    await focusIs('[role=dialog] *')
    await end()
    await emitted(event)
    await dialog.waitFor({ state: 'detached' })
    await focusIs('.chip')
  }
})

story('tapping a cancellation rule closes it, and a toast disappears by itself', widgets, async () => {
  await opener('rule').tap()
  await page.getByRole('dialog').getByText('7 days').tap()
  await emitted('closeCancelRule')
  // The second round shows that the notice can come back after it has disappeared.
  for (let times = 0; times < 2; times++) {
    await opener('notice').tap()
    const notice = page.getByText('Remark added')
    // Waiting for it to appear comes first, since a notice that isn't there yet already counts as
    // detached.
    await notice.waitFor()
    await notice.waitFor({ state: 'detached' })
  }
})

story('an amount above the maximum is reduced to the maximum', widgets, async () => {
  // 1280.51 is one cent too much and becomes 1280.50. 1280.2 is within the limit and is emitted as
  // typed, without a second decimal.
  for (const [entry, taken] of [
    ['1280.51', '1280.50'],
    ['1280.2', '1280.2'],
  ] as const) {
    await opener('amount').tap()
    await page.getByLabel('Enter the invoice amount').fill(entry)
    await page.keyboard.press('Enter')
    await emitted(`confirm ${taken}`)
  }
})

story('the loading overlay blocks taps on the page', widgets, async () => {
  // Measured before the overlay appears. The later tap goes to bare coordinates, because `tap()`
  // on the button itself would wait until nothing covers it.
  const { x, y } = (await opener('dialog').boundingBox())!
  await opener('loading').tap()
  const overlay = page.locator('.loading[role=status]')
  await overlay.waitFor()
  await page.touchscreen.tap(x + 5, y + 5)
  await overlay.waitFor({ state: 'detached' })
  expect(await page.getByRole('dialog').count()).toBe(0)
})

story('the menus of the page bar open by keyboard, and the order menu is still open on return', widgets, async () => {
  await opener('orders').tap()
  const orders = page.locator('.page-bar').getByRole('button', { name: 'Orders', exact: true })
  await orders.focus()
  await page.keyboard.press('Enter')
  await page.keyboard.press('Tab')
  await focusIs('.drop-down button')
  // Escape must close the menu and put the focus back on its button, which then says
  // `aria-expanded=false`.
  await page.keyboard.press('Escape')
  await focusIs('[aria-expanded=false]')

  await orders.tap()
  const entry = page.getByRole('button', { name: 'Mall orders' })
  await entry.tap()
  await shown(mallPages.myOrders).getByRole('button', { name: 'Back' }).first().tap()
  // This tap closes the menu only if it was still open on return. Had it been closed, the tap
  // would open it and the entry would stay.
  await orders.tap()
  await entry.waitFor({ state: 'detached' })

  await opener('cards').tap()
  const more = page.getByRole('button', { name: 'More' })
  await more.click()
  // A click elsewhere on the page must close the menu too.
  await page.locator('output').click()
  await page.locator('.drop-down').waitFor({ state: 'detached' })
  await more.click()
  await page.getByRole('button', { name: 'Vantoro pass' }).tap()
  await emitted('getType entitlement')
  expect(await page.locator('.drop-down').count()).toBe(0)
})

story('the page bar emits its events, and a tap in its empty left corner goes back', widgets, async () => {
  await opener('collect').tap()
  const collect = page.getByRole('button', { name: 'Favorites' })
  await collect.tap()
  await emitted('toggleCollect 1')
  await collect.tap()
  await emitted('toggleCollect 0')
  await opener('opens').tap()
  await page.getByRole('heading', { name: 'Booking details' }).getByRole('button').tap()
  await emitted('open')
  await opener('no arrow').tap()
  // The corner has no element to look for, so the tap goes to coordinates. It stands last because
  // it closes the page under test.
  await page.touchscreen.tap(20, 20)
  await closed(showcasePages.frame)
})

story('the share sheet stays open after sharing until the user closes it', widgets, async () => {
  await opener('share').tap()
  const sheet = page.getByRole('dialog', { name: 'Share' })
  await sheet.getByRole('button', { name: 'WeChat Moments' }).tap()
  const card = page.getByRole('dialog').filter({ hasText: 'Moon Bay Cliffs Golf Club' })
  await card.waitFor()
  await page.keyboard.press('Escape')
  await card.waitFor({ state: 'detached' })

  // The sheet is used again without being reopened, so this step fails if sharing or Escape closed
  // more than the card.
  await sheet.getByRole('button', { name: 'Text message' }).tap()
  const [message] = await page.evaluate(() => window.phone.handedOver)
  expect(decodeURIComponent(message!)).toContain('【Vantoro】https://vantoro.example/golf/1 Moon Bay')
  await sheet.getByRole('button', { name: 'Cancel' }).tap()
  await emitted('close')
  await sheet.waitFor({ state: 'detached' })
})

/**
 * Each row holds what goes in and the exact `innerHTML` that must remain. In the fourth row the
 * colour stays, the positioning goes, and the id `app` becomes `user-content-app`, so it can't be
 * mistaken for an element of the page.
 */
const hostile: [markup: string, left: string][] = [
  ['<img src="x" onerror="hit()">Hi<script>hit()</script>', '<img src="x" data-lost="" class="loaded">Hi'],
  ['<a href="javascript:hit()">tap</a>', '<a>tap</a>'],
  ['<svg><animate onbegin="hit()" attributeName="x"/></svg><math><mi xlink:href="data:x,y">m</mi></math>', ''],
  [
    '<div class="veil" id="app" style="position:fixed;inset:0;z-index:999;color:red">over</div>',
    '<div style="color:red" id="user-content-app">over</div>',
  ],
  ['<p style="width:4000px;margin:-900px;background-image:url(//evil.example/seen)">wide</p>', '<p style="">wide</p>'],
  [
    '<style>main{display:none}</style><form action="//evil.example"><input name="password"><button>Log in</button></form>',
    'Log in',
  ],
  [
    '<iframe src="//evil.example"></iframe><base href="//evil.example"><meta http-equiv="refresh" content="0;url=//evil.example">',
    '',
  ],
]

story('external markup keeps its text, and loses everything that could harm or cover the page', widgets, async () => {
  const rich = page.locator('#rich')
  for (const [markup, left] of hostile) {
    await page.getByLabel('Markup').fill(markup)
    // Polled, because the page renders after the input, and the marks on the first row's image
    // come only after it has been tried.
    await expect.poll(() => rich.innerHTML()).toBe(left)
  }
  // The picture and the rule ask for 4000 pixels. A difference of 0 between scroll width and
  // client width means that neither makes the box scroll sideways.
  await page
    .getByLabel('Markup')
    .fill(
      '<img src="/sandbox/pictures/golf-sea-4.svg" width="4000" height="3000"><hr width="4000"><a href="/sandbox/requests">more</a>',
    )
  await rich.getByText('more').waitFor()
  expect(await rich.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
  // The wait for the new window starts before the tap, as its event could otherwise pass unheard.
  const [opened] = await Promise.all([page.waitForEvent('popup'), rich.getByText('more').tap()])
  expect(opened.url()).toBe(app + 'sandbox/requests')
  expect(page.url()).toBe(app)
})
