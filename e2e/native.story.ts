import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import { showcasePages } from '../src/showcase/pages'
import { signInPages } from '../src/sign-in/pages'
import { simulateAndroid } from './android'
import { orderAtService } from './booking'
import { typePin } from './payment'
import { addressOf, at, button, closed, offline, open, page, restart, story } from './phone'
import { result, tryOut } from './showcase'

/** Runs the code for phones, which a browser would skip, against a simulated native side. */
const android = { native: simulateAndroid, stored: { privacyAccepted: '1' }, at: showcasePages.phone }

const nativeCalls = (name: string) =>
  page.evaluate(
    wanted => window.nativeCalls.filter(([method]) => method === wanted).map(([, options]) => options),
    name,
  )

story('the first start asks for consent, and declining twice closes the app', android, async () => {
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await page.getByRole('button', { name: 'Decline' }).click()
  await page.getByRole('button', { name: 'Exit App' }).click()
  await expect.poll(() => nativeCalls('App.exitApp')).toHaveLength(1)
  expect(await page.locator('.screen').count()).toBe(0)
  await page.getByRole('button', { name: 'Agree and Continue' }).click()
  await page.locator('.tabbar').waitFor()
  await page.reload()
  await page.locator('.tabbar').waitFor()
})

story('the app starts and keeps its stored data when a plugin fails', android, async () => {
  const { systemInfo } = await page.evaluate(() => ({ ...localStorage }))
  for (const failing of ['Device.getInfo', 'Device.getLanguageTag', 'App.getState', 'Preferences.keys']) {
    await page.evaluate(name => (localStorage.failing = JSON.stringify(name)), failing)
    await page.reload()
    // Without the stored data, the app asks for consent again.
    if (failing === 'Preferences.keys') await page.getByRole('button', { name: 'Agree and Accept' }).click()
    await page.locator('.launch').waitFor({ state: 'detached' })
    await page.locator('.tabbar').waitFor()
    expect(await nativeCalls('SplashScreen.hide')).toHaveLength(1)
  }
  expect(await page.evaluate(() => ({ ...localStorage }))).toMatchObject({ systemInfo, privacyAccepted: '"1"' })
})

story('text follows the size that is set on the phone', android, async () => {
  const scale = () => page.evaluate(() => getComputedStyle(document.documentElement).getPropertyValue('--text-scale'))
  await expect.poll(scale).toBe('1.3')
})

story("without Google's services, the networks around the phone tell the position", android, async () => {
  await tryOut('Position')
  await result().toEqual({ latitude: 22.5, longitude: 114 })
})

story('without WeChat, only the other ways to sign in are offered', android, async () => {
  await open(signInPages.allInOne)
  await at(signInPages.allInOne)
  await button('Sign up').waitFor()
  expect(await button('Log in with WeChat').count()).toBe(0)
})

story('uploads use the native HTTP client, and the token from secure storage', android, async () => {
  await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
  await tryOut('Upload pictures')
  await result().toEqual([expect.stringMatching(/^http.*\.png$/)])
  const form = (await nativeCalls('CapacitorHttp.request')).find(({ dataType }) => dataType)!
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

story('the results of payment apps and the dialler are passed on', android, async () => {
  await tryOut('Pay with WeChat')
  await result().toBe('cancelled')
  await tryOut('Pay with Alipay')
  await result().toBe('failed')
  await tryOut('Dial')
  await result().toBe(false)
})

story('an external page opens in the in-app browser, and closing it closes its page', android, async () => {
  await open(addressOf(homePages.policy, { type: 1 }))
  await expect.poll(async () => (await nativeCalls('InAppBrowser.openInWebView')).length).toBe(1)
  await page.evaluate(() => window.sendNativeEvent('browserClosed'))
  await closed(homePages.policy)
  expect(await nativeCalls('InAppBrowser.close')).toEqual([])
  await open(addressOf(checkoutPages.bankPage, { url: 'https://bank.test/' }))
  await expect.poll(async () => (await nativeCalls('InAppBrowser.openInWebView')).length).toBe(2)
  await page.evaluate(() => window.sendNativeEvent('browserClosed'))
  await closed(checkoutPages.bankPage)
  await offline()
  await open(addressOf(homePages.policy, { type: 1 }))
  await button('Try again').waitFor()
  await offline(false)
  expect(await nativeCalls('InAppBrowser.openInWebView')).toHaveLength(2)
  await button('Try again').click()
  await expect.poll(async () => (await nativeCalls('InAppBrowser.openInWebView')).length).toBe(3)
})

story('deep links and the back key work, and the status bar stays readable', android, async () => {
  await open(memberPages.levels)
  await expect.poll(async () => (await nativeCalls('SystemBars.setStyle')).at(-1)).toMatchObject({ style: 'DARK' })
  await page.evaluate(() => window.sendNativeEvent('appUrlOpen', { url: 'vantoro://type=golf&short_code=abc' }))
  await at(golfPages.orderByCode)
  await page.evaluate(() => window.sendNativeEvent('backButton'))
  await page.locator('.tabbar').waitFor()
  expect((await nativeCalls('SystemBars.setStyle')).at(-1)).toMatchObject({ style: 'LIGHT' })
})

const olderWebView = 'Mozilla/5.0 (Linux; Android 9) AppleWebKit/537.36 Chrome/120.0.0.0 Mobile Safari/537.36'
story(
  'in older web views, whose status bar is white, its text is always dark',
  { ...android, userAgent: olderWebView },
  async () => {
    await open(memberPages.levels)
    await at(memberPages.levels)
    const styles = (await nativeCalls('SystemBars.setStyle')).map(
      options => (options as unknown as { style: string }).style,
    )
    expect(new Set(styles)).toEqual(new Set(['LIGHT']))
  },
)

story(
  'a booked round is offered to the calendar once, if enabled in the settings',
  { ...android, member: 'Lin' },
  async () => {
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
    const entries = () => nativeCalls('CapacitorCalendar.createEventWithPrompt')
    await expect.poll(entries).toMatchObject([{ title: expect.any(String), startDate: expect.any(Number) }])
    await button('View booking').click()
    await at(golfPages.orderDetail)
    await page.evaluate(() => window.sendNativeEvent('backButton'))
    await at(checkoutPages.golfPaid)
    expect(await entries()).toHaveLength(1)
  },
)
