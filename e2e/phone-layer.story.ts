import { expect } from 'vitest'
import { homePages } from '../src/home/pages'
import { showcasePages } from '../src/showcase/pages'
import { app, at, back, button, closed, open, page, shown, story } from './phone'

const phone = { at: showcasePages.phone, stored: { token: 'member-1' } }

const attempt = (name: string) => page.getByRole('button', { name, exact: true }).click()
const outcome = () =>
  expect.poll(
    async () => JSON.parse(((await page.locator('output').textContent()) ?? '').replace(/^…?$/, 'null')) as unknown,
  )
const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name }).click()

story('a payment counts only when it was made', phone, async () => {
  for (const [order, reply, expected] of [
    ['Pay with WeChat', 'Pay now', 'paid'],
    ['Pay with Alipay', 'Pay now', 'paid'],
    ['Pay with WeChat', 'Cancel', 'cancelled'],
    ['Pay with WeChat', 'Payment failed', 'failed'],
    ['Pay an order that nobody knows', 'Pay now', 'failed'],
  ] as const) {
    await attempt(order)
    await answer(reply)
    await outcome().toBe(expected)
  }
})

story('chat apps sign people in and take cards', phone, async () => {
  await attempt('Sign in with WeChat')
  await answer('Noa')
  await outcome().toBe('openid-new')
  await attempt('Share a card')
  expect(await page.getByRole('dialog', { name: 'QQ' }).textContent()).toContain('Lava Fields')
})

story('the place is asked for with a reason, and refusing it is an answer', phone, async () => {
  const browser = await page.context().newCDPSession(page)
  await browser.send('Browser.setPermission', {
    permission: { name: 'geolocation' },
    setting: 'prompt',
    origin: new URL(app).origin,
  })
  await attempt('Position')
  await answer('Cancel')
  await outcome().toEqual({ reason: 'refused' })
  await page.context().setGeolocation({ latitude: 22.5, longitude: 114 })
  await page.context().grantPermissions(['geolocation'])
  await attempt('Position')
  await outcome().toEqual({ latitude: 22.5, longitude: 114 })
})

story('pictures come from the album or the camera, are shown and uploaded', phone, async () => {
  const pictures = ['1', '2', '3'].map(name => ({
    name: `${name}.jpg`,
    mimeType: 'image/jpeg',
    buffer: Buffer.from(name),
  }))
  await attempt('Upload pictures')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), answer('Choose from gallery')])
  await chooser.setFiles(pictures)
  await outcome().toHaveLength(2)
  const [first] = JSON.parse((await page.locator('output').textContent())!) as [string]
  expect(await (await fetch(first)).text()).toBe('1')
  await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
  await attempt('Pick a video')
  await outcome().toBe('image/svg+xml')
})

story('files are kept until they are removed, and other apps get what is theirs', phone, async () => {
  await attempt('Keep a file and remove it')
  await outcome().toEqual([true, true, null, false])
  await page.evaluate(() => window.phone.offline())
  await attempt('Network')
  await outcome().toBe('none')
  await attempt('Dial')
  await attempt('Text message')
  expect(await page.evaluate(() => window.phone.handedOver)).toEqual([
    'tel:+86755123%23',
    'sms:?&body=Lava%20%26%20sea',
  ])
})

story(
  'a policy stands in a frame without reach into the app, in the language that was chosen',
  {
    at: 'pages/common/agreement/web?type=2',
    stored: { systemInfo: { language: '2', currency: 'CNY', currency_val: '1' } },
  },
  async () => {
    const frame = page.locator('iframe')
    expect(await frame.getAttribute('src')).toMatch(/booking-policy-ja-jp\.html$/)
    expect(await frame.getAttribute('sandbox')).not.toContain('allow-same-origin')
    await page.frameLocator('iframe').getByRole('heading', { name: 'Booking Policy' }).waitFor()
    await back()
    await page.locator('.tabbar').waitFor()
  },
)

story('back from an outside page leads home, whatever lies between', phone, async () => {
  await open('/pages/common/agreement/weburl?url=%2Fpolicy%2Fnotice.html')
  await page.frameLocator('iframe').getByText('Notice').waitFor()
  await page.locator('[data-page$="weburl"]').locator('.bar button').click()
  await closed(showcasePages.phone)
  await at(homePages.home)
})

story(
  'what does not come from the web can be asked for again, or left, also on a page without a bar',
  phone,
  async () => {
    const lost = (gone: boolean) => page.evaluate(offline => window.phone.offline(offline), gone)
    for (const way of ['Back', 'Try again']) {
      await lost(true)
      await open('/pagesD/common/web?url=%2Fpolicy%2Fnotice.html')
      await button('Try again').waitFor()
      await lost(false)
      await button(way).click()
      if (way === 'Back') await at(showcasePages.phone)
      else await page.frameLocator('iframe').getByText('Notice').waitFor()
    }
  },
)

story(
  'a link for the browser is copied with a tap',
  { at: 'pages/mall/web/index?url=https%3A%2F%2Fexample.com%2F%3Fa%3D1%26b%3D2' },
  async () => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
    await page.getByText('https://example.com/?a=1&b=2').click()
    await page.getByText('Copied').waitFor()
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://example.com/?a=1&b=2')
    await shown(homePages.bannerLink).getByRole('button', { name: 'Close' }).click()
    await closed(homePages.bannerLink)
  },
)
