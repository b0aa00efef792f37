import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { invoicesPages } from '../src/invoices/pages'
import { memberPages } from '../src/member/pages'
import { travelPages } from '../src/travel/pages'
import { addressOf, app, at, back, button, closed, open, page, restart, shown, stored, story } from './phone'

const sendPush = (payload: string, kind: 'click' | 'receive' = 'click') =>
  page.evaluate(([text, how]) => window.phone.push(text, how), [payload, kind] as const)
const setForeground = (foreground: boolean) =>
  page.evaluate(visible => {
    Object.defineProperty(document, 'hidden', { value: !visible, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, foreground)

story('the first start uses the language of the phone', { locale: 'fr-FR' }, async () => {
  expect(await stored('systemInfo')).toEqual({ language: '8', currency: 'CNY', currency_val: '1' })
  expect(await page.locator('html').getAttribute('lang')).toBe('fr')
})

const signedOut = { language: '3', currency: '', currency_val: '' }
story('later starts keep the settings', { stored: { systemInfo: signedOut } }, async () => {
  expect(await stored('systemInfo')).toEqual(signedOut)
  expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hant')
})

story(
  'the app opens despite damaged stored data',
  { stored: { PUSH_PAYLOAD: {}, searchHistory: {}, indexData: { imgList: null }, _personal: 1 } },
  async () => {
    await page.locator('.columns img').first().waitFor()
    expect(await stored('searchHistory')).toEqual({})
    await open(addressOf(golfPages.courseList, { region: '310', navtitle: 'Sanya' }))
    await at(golfPages.courseList)
  },
)

story(
  'a push message replaces the current page, and back returns to the home tab',
  { at: addressOf(golfPages.courseDetail, { golf_course_id: 1 }) },
  async () => {
    await sendPush('url_type=12&url_id=7', 'receive')
    await at(hotelsPages.hotelDetail)
    expect(await stored('PUSH_PAYLOAD')).toBe(addressOf(hotelsPages.hotelDetail, { hotel_id: 7 }))
    await page.getByRole('button', { name: 'Back' }).first().click()
    await at(homePages.home)
    expect(await stored('PUSH_PAYLOAD')).toBeNull()
    await sendPush('url_type=12&url_id=7')
    await sendPush('url_type=0')
    expect(await stored('PUSH_PAYLOAD')).toBe('')
  },
)

story(
  'a post is kept as a draft when the phone closes the app in the background',
  { member: 'Lin', at: communityPages.writePost },
  async () => {
    const text = () => shown(communityPages.writePost).getByRole('textbox').last()
    await text().fill('Half a sentence')
    await setForeground(false)
    await restart()
    await open(communityPages.writePost)
    expect(await text().inputValue()).toBe('Half a sentence')
  },
)

story(
  'guests are asked only once to sign in, also if they leave the app meanwhile',
  { at: addressOf(travelPages.plainPackage, { tourism_id: 7 }) },
  async () => {
    await button('Log in now').waitFor()
    await setForeground(false)
    await setForeground(true)
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await back()
    await closed(travelPages.plainPackage)
  },
)

story('a deep link opens its order once, and not again when the app returns to the foreground', async () => {
  await page.evaluate(() => window.phone.openLink('vantoro://type=golf&short_code=abc'))
  await at(golfPages.orderByCode)
  await open(addressOf(memberPages.languageOrCurrency, { type: 'language' }))
  await page.getByRole('radiogroup').waitFor()
  await setForeground(false)
  expect(await stored('loadExecution')).toBeNull()
  await setForeground(true)
  await page.getByRole('radiogroup').waitFor()
  expect(await stored('PUSH_PAYLOAD')).toBe(addressOf(golfPages.orderByCode, { short_code: 'abc' }))
})

story(
  'the app looks as the user left it when they come back from another one',
  { member: 'Lin', at: communityPages.community },
  async () => {
    const comeBack = () => setForeground(false).then(() => setForeground(true))
    const trending = page.getByRole('tab', { name: 'Trending' })
    await trending.click()
    await comeBack()
    expect(await trending.getAttribute('aria-selected')).toBe('true')
    await open(invoicesPages.invoiceOrders)
    const order = page.locator('.order').first()
    await order.click()
    await comeBack()
    expect(await order.getAttribute('aria-checked')).toBe('true')
  },
)

story('questions appear even if their code could not be loaded at the start', async () => {
  const code = '**/assets/PhoneNotices-*.js'
  const refused = page.waitForEvent('requestfailed')
  await page.route(code, route => route.abort())
  await restart()
  await refused
  await page.unroute(code)
  await open(addressOf(golfPages.courseDetail, { golf_course_id: 1 }))
  await button('Favorites').click()
  await button('Log in now').waitFor()
})

story('going back before the first page has loaded closes the launch screen', async () => {
  await page.goto(app + 'update-web-view.html')
  await page.route(/CourseDetail-.*js/, () => {})
  await page.goto(`${app}#${addressOf(golfPages.courseDetail, { golf_course_id: 1 })}`)
  await page.locator('.screen.pushed').waitFor({ state: 'attached' })
  await back()
  await page.locator('.launch').waitFor({ state: 'detached' })
  await at(homePages.home)
})

story(
  'the styles of pages come after those of the start',
  { at: addressOf(golfPages.courseList, { region: '310', navtitle: 'Sanya' }) },
  async () => {
    const sheets = () =>
      page.evaluate(() =>
        [...document.styleSheets].flatMap(({ href }) => /(\w+)-[^/]*css$/.exec(href ?? '')?.[1] ?? []),
      )
    await expect.poll(sheets).toContain('shared')
    expect((await sheets())[0]).toBe('start')
  },
)
