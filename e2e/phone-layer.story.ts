/*
 * Exercises what the app asks of the phone: payment and sharing apps, location, gallery, files,
 * network state, calls and text messages, and web pages in frames. On the showcase page, `tryOut`
 * starts a request, `answer` taps a button in the dialog that follows, and `result` polls for the
 * outcome. The stories on web pages check how a page is framed, closed and retried, and how a link
 * is copied instead of opened.
 */
import { expect } from 'vitest'
import { homePages } from '../src/home/pages'
import { showcasePages } from '../src/showcase/pages'
import { app, at, back, button, closed, open, page, shown, story } from './phone'
import { result, tryOut } from './showcase'

const phone = { at: showcasePages.phone, stored: { token: 'member-1' } }

const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name }).click()

story('a payment counts as paid only if the payment app confirms it', phone, async () => {
  // Each row holds the order, the button tapped in the payment app and the expected outcome. In
  // the last row `Pay now` is tapped for an unknown order: the tap alone must not count as paid.
  for (const [order, reply, expected] of [
    ['Pay with WeChat', 'Pay now', 'paid'],
    ['Pay with Alipay', 'Pay now', 'paid'],
    ['Pay with WeChat', 'Cancel', 'cancelled'],
    ['Pay with WeChat', 'Payment failed', 'failed'],
    ['Pay an unknown order', 'Pay now', 'failed'],
  ] as const) {
    await tryOut(order)
    await answer(reply)
    await result().toBe(expected)
  }
})

story('WeChat can be used to sign in, and QQ to share a card', phone, async () => {
  await tryOut('Sign in with WeChat')
  await answer('Noa')
  await result().toBe('openid-new')
  await tryOut('Share a card')
  expect(await page.getByRole('dialog', { name: 'QQ' }).textContent()).toContain('Lava Fields')
})

story('the app explains why it needs the location, and handles a refusal', phone, async () => {
  // Playwright's own calls grant or clear permissions. Setting one to `prompt`, so that the
  // browser would still ask, goes through the DevTools protocol, which needs a Chromium browser.
  const browser = await page.context().newCDPSession(page)
  await browser.send('Browser.setPermission', {
    permission: { name: 'geolocation' },
    setting: 'prompt',
    origin: new URL(app).origin,
  })
  await tryOut('Position')
  await answer('Cancel')
  await result().toEqual({ reason: 'refused' })
  // The position is set before the permission is granted, so the second try has one to return. It
  // needs no answer to a dialog any more.
  await page.context().setGeolocation({ latitude: 22.5, longitude: 114 })
  await page.context().grantPermissions(['geolocation'])
  await tryOut('Position')
  await result().toEqual({ latitude: 22.5, longitude: 114 })
})

story('pictures from the gallery are uploaded, up to the limit, and a video can be picked', phone, async () => {
  // Three files for a limit of two. Each contains its own name, so the content read back below
  // shows which picture came first.
  const pictures = ['1', '2', '3'].map(name => ({
    name: `${name}.jpg`,
    mimeType: 'image/jpeg',
    buffer: Buffer.from(name),
  }))
  await tryOut('Upload pictures')
  // The wait has to begin before the tap that opens the chooser, or the event could pass unseen.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), answer('Choose from gallery')])
  await chooser.setFiles(pictures)
  await result().toHaveLength(2)
  // The poll above has waited for the uploads, so the output can be read directly. It holds the
  // addresses of the pictures as JSON.
  const [first] = JSON.parse((await page.locator('output').textContent())!) as [string]
  expect(await (await fetch(first)).text()).toBe('1')
  await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
  await tryOut('Pick a video')
  await result().toBe('image/svg+xml')
})

story('files are kept until removed, and calls and text messages are passed to their apps', phone, async () => {
  await tryOut('Save a file and remove it')
  await result().toEqual([true, true, null, false])
  await page.evaluate(() => window.phone.offline())
  await tryOut('Network')
  await result().toBe('none')
  await tryOut('Dial')
  await tryOut('Text message')
  // Special characters have to survive: a bare `#` would start a URL fragment, so it becomes
  // `%23`, and the `&` in the text becomes `%26`, so that it does not end the body.
  expect(await page.evaluate(() => window.phone.handedOver)).toEqual([
    'tel:+86755123%23',
    'sms:?&body=Lava%20%26%20sea',
  ])
})

story(
  'a policy opens in a sandboxed frame, in the chosen language',
  {
    at: 'pages/common/agreement/web?type=2',
    stored: { systemInfo: { language: '2', currency: 'CNY', currency_val: '1' } },
  },
  async () => {
    const frame = page.locator('iframe')
    // The stored language `2` selects the Japanese document.
    expect(await frame.getAttribute('src')).toMatch(/booking-policy-ja-jp\.html$/)
    // Without `allow-same-origin`, the document gets an origin of its own and cannot reach the
    // storage of the app.
    expect(await frame.getAttribute('sandbox')).not.toContain('allow-same-origin')
    await page.frameLocator('iframe').getByRole('heading', { name: 'Booking Policy' }).waitFor()
    await back()
    await page.locator('.tabbar').waitFor()
  },
)

story('back from an external page returns to the home tab', phone, async () => {
  await open('/pages/common/agreement/weburl?url=%2Fpolicy%2Fnotice.html')
  await page.frameLocator('iframe').getByText('Notice').waitFor()
  await page.locator('[data-page$="weburl"]').locator('.bar button').click()
  // The showcase page lies below the external one, so this checks that both are gone and not just
  // the top one.
  await closed(showcasePages.phone)
  await at(homePages.home)
})

story('an external page that fails to load can be closed or retried', phone, async () => {
  const setOffline = (offline: boolean) => page.evaluate(value => window.phone.offline(value), offline)
  // `Back` comes first because it returns to the showcase page, from which the second round opens
  // the page afresh. The network is restored before either choice, so that `Try again` can
  // succeed.
  for (const choice of ['Back', 'Try again']) {
    await setOffline(true)
    await open('/pagesD/common/web?url=%2Fpolicy%2Fnotice.html')
    await button('Try again').waitFor()
    await setOffline(false)
    await button(choice).click()
    if (choice === 'Back') await at(showcasePages.phone)
    else await page.frameLocator('iframe').getByText('Notice').waitFor()
  }
})

story(
  'tapping a link that is meant for the browser copies it',
  { at: 'pages/mall/web/index?url=https%3A%2F%2Fexample.com%2F%3Fa%3D1%26b%3D2' },
  async () => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
    await page.getByText('https://example.com/?a=1&b=2').click()
    await page.getByText('Copied').waitFor()
    // The link is encoded in the page's address; otherwise `&b=2` would be read as a second
    // parameter of the page itself. Both parameters have to arrive in the copied text.
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://example.com/?a=1&b=2')
    await shown(homePages.bannerLink).getByRole('button', { name: 'Close' }).click()
    await closed(homePages.bannerLink)
  },
)
