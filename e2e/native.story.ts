import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import { showcasePages } from '../src/showcase/pages'
import { playAndroid } from './android'
import { orderAtService, typePin } from './booking'
import { addressOf, at, button, closed, offline, open, page, restart, story } from './phone'

/** The app as it runs on a phone, with its native side played: these roads are closed to a browser. */
const android = { native: playAndroid, stored: { privacyAccepted: '1' }, at: showcasePages.phone }

const askedNative = (name: string) =>
  page.evaluate(wanted => window.asked.filter(([method]) => method === wanted).map(([, options]) => options), name)
const attempt = (name: string) => page.getByRole('button', { name, exact: true }).click()
const outcome = () => expect.poll(() => page.locator('output').textContent())

story('a new phone asks for consent before anything else; who declines twice leaves', android, async () => {
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await page.getByRole('button', { name: 'Decline' }).click()
  await page.getByRole('button', { name: 'Close the app' }).click()
  await expect.poll(() => askedNative('App.exitApp')).toHaveLength(1)
  expect(await page.locator('.screen').count()).toBe(0)
  await page.getByRole('button', { name: 'Agree and Continue' }).click()
  await page.locator('.tabbar').waitFor()
  await page.reload()
  await page.locator('.tabbar').waitFor()
})

story('a plugin that fails at the start keeps no app from showing, nor loses what is stored', android, async () => {
  const { systemInfo } = await page.evaluate(() => ({ ...localStorage }))
  for (const failing of ['Device.getInfo', 'Device.getLanguageTag', 'App.getState', 'Preferences.keys']) {
    await page.evaluate(name => (localStorage.failing = JSON.stringify(name)), failing)
    await page.reload()
    // What was agreed to can't be read either.
    if (failing === 'Preferences.keys') await page.getByRole('button', { name: 'Agree and accept' }).click()
    await page.locator('.launch').waitFor({ state: 'detached' })
    await page.locator('.tabbar').waitFor()
    expect(await askedNative('SplashScreen.hide')).toHaveLength(1)
  }
  expect(await page.evaluate(() => ({ ...localStorage }))).toMatchObject({ systemInfo, privacyAccepted: '"1"' })
})

story('uploads go past the web view, with the token from the locked store', android, async () => {
  await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
  await attempt('Upload pictures')
  await outcome().toMatch(/^\["http.*\.png"\]$/)
  const form = (await askedNative('CapacitorHttp.request')).find(({ dataType }) => dataType)!
  expect((form.data as Exclude<typeof form.data, string>).map(({ key }) => key)).toEqual([
    'key',
    'name',
    'policy',
    'OSSAccessKeyId',
    'signature',
    'success_action_status',
    'callback',
    'callbackUrl',
    'file',
  ])
})

story('other apps answer for themselves', android, async () => {
  await attempt('Pay with WeChat')
  await outcome().toBe('"cancelled"')
  await attempt('Pay with Alipay')
  await outcome().toBe('"failed"')
  await attempt('Dial')
  await outcome().toBe('false')
})

story('an outside page lies over the app, and is left together with its page', android, async () => {
  await open(addressOf(homePages.policy, { type: 1 }))
  await expect.poll(async () => (await askedNative('InAppBrowser.openInWebView')).length).toBe(1)
  await page.evaluate(() => window.tell('browserClosed'))
  await closed(homePages.policy)
  expect(await askedNative('InAppBrowser.close')).toEqual([])
  await offline()
  await open(addressOf(homePages.policy, { type: 1 }))
  await button('Try again').waitFor()
  await offline(false)
  expect(await askedNative('InAppBrowser.openInWebView')).toHaveLength(1)
  await button('Try again').click()
  await expect.poll(async () => (await askedNative('InAppBrowser.openInWebView')).length).toBe(2)
})

story('links and the back key reach the app, and the status strip stays readable', android, async () => {
  await open(memberPages.levels)
  await expect.poll(async () => (await askedNative('SystemBars.setStyle')).at(-1)).toMatchObject({ style: 'DARK' })
  await page.evaluate(() => window.tell('appUrlOpen', { url: 'vantoro://type=golf&short_code=abc' }))
  await at(golfPages.orderByCode)
  await page.evaluate(() => window.tell('backButton'))
  await page.locator('.tabbar').waitFor()
  expect((await askedNative('SystemBars.setStyle')).at(-1)).toMatchObject({ style: 'LIGHT' })
})

const olderWebView = 'Mozilla/5.0 (Linux; Android 9) AppleWebKit/537.36 Chrome/120.0.0.0 Mobile Safari/537.36'
story(
  "an older web view's status strip is white, so its texts are never",
  { ...android, userAgent: olderWebView },
  async () => {
    await open(memberPages.levels)
    await at(memberPages.levels)
    const styles = (await askedNative('SystemBars.setStyle')).map(
      asked => (asked as unknown as { style: string }).style,
    )
    expect(new Set(styles)).toEqual(new Set(['LIGHT']))
  },
)

story('a booked tee time opens the calendar once, where that is wished', { ...android, member: 'Lin' }, async () => {
  await open(memberPages.settings)
  await page.getByRole('switch').click()
  await restart()
  await open(memberPages.settings)
  expect(await page.getByRole('switch').isChecked()).toBe(true)
  await open(addressOf(checkoutPages.golfPay, { order_id: await orderAtService({ names: ['Ann'] }) }))
  await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
  await button('Pay now').click()
  await typePin('202700')
  await at(checkoutPages.golfPaid)
  const entries = () => askedNative('CapacitorCalendar.createEventWithPrompt')
  await expect.poll(entries).toMatchObject([{ title: expect.any(String), startDate: expect.any(Number) }])
  await button('View booking').click()
  await at(golfPages.orderDetail)
  await page.evaluate(() => window.tell('backButton'))
  await at(checkoutPages.golfPaid)
  expect(await entries()).toHaveLength(1)
})
