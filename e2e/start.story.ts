import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { addressOf, app, at, back, open, page, stored, story } from './phone'

const push = (payload: string, kind: 'click' | 'receive' = 'click') =>
  page.evaluate(([text, how]) => window.phone.push(text, how), [payload, kind] as const)
const comeToFront = (front: boolean) =>
  page.evaluate(shown => {
    Object.defineProperty(document, 'hidden', { value: !shown, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, front)

story("the first start takes the phone's language", { locale: 'fr-FR' }, async () => {
  expect(await stored('systemInfo')).toEqual({ language: '8', currency: 'CNY', currency_val: '1' })
  expect(await page.locator('html').getAttribute('lang')).toBe('fr')
})

const signedOut = { language: '3', currency: '', currency_val: '' }
story('a later start leaves the settings as they are', { stored: { systemInfo: signedOut } }, async () => {
  expect(await stored('systemInfo')).toEqual(signedOut)
  expect(await page.locator('html').getAttribute('lang')).toBe('zh-Hant')
})

story(
  'what is damaged in the store keeps nothing from opening',
  { stored: { PUSH_PAYLOAD: {}, searchHistory: {}, indexData: { imgList: null }, _personal: 1 } },
  async () => {
    await page.locator('.columns img').first().waitFor()
    expect(await stored('searchHistory')).toEqual({})
    await open(addressOf(golfPages.courseList, { region: '310', navtitle: 'Sanya' }))
    await at(golfPages.courseList)
  },
)

story(
  'a push message takes the place of the page, and back leads home',
  { at: addressOf(golfPages.courseDetail, { golf_course_id: 1 }) },
  async () => {
    await push('url_type=12&url_id=7', 'receive')
    await at(hotelsPages.hotelDetail)
    expect(await stored('PUSH_PAYLOAD')).toBe(addressOf(hotelsPages.hotelDetail, { hotel_id: 7 }))
    await page.getByRole('button', { name: 'Back' }).first().click()
    await at(homePages.home)
    expect(await stored('PUSH_PAYLOAD')).toBeNull()
    await push('url_type=12&url_id=7')
    await push('url_type=0')
    expect(await stored('PUSH_PAYLOAD')).toBe('')
  },
)

story('a link opens its order once, and the launch advert does not wait for the next show', async () => {
  await page.evaluate(() => window.phone.openLink('vantoro://type=golf&short_code=abc'))
  await at(golfPages.orderByCode)
  await open(addressOf(memberPages.languageOrCurrency, { type: 'language' }))
  await page.getByRole('radiogroup').waitFor()
  await comeToFront(false)
  expect(await stored('loadExecution')).toBeNull()
  await comeToFront(true)
  await page.getByRole('radiogroup').waitFor()
  expect(await stored('PUSH_PAYLOAD')).toBe(addressOf(golfPages.orderByCode, { short_code: 'abc' }))
})

story('who goes back before the page of a link has come is not left under the launch picture', async () => {
  await page.goto(app + 'update-web-view.html')
  await page.route(/CourseDetail-.*js/, () => {})
  await page.goto(`${app}#${addressOf(golfPages.courseDetail, { golf_course_id: 1 })}`)
  await page.locator('.screen.pushed').waitFor({ state: 'attached' })
  await back()
  await page.locator('.launch').waitFor({ state: 'detached' })
  await at(homePages.home)
})

story(
  'what a page says of its looks comes after what it refines',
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
