import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import en from '../src/locales/en.json'
import german from '../src/locales/german.json'
import chinese from '../src/locales/zh-Hans.json'
import { addDays, dayText, today } from '../src/service/days'
import { at, button, dayButton, shown, story } from './phone'

/** The whole way of a traveller: from the home tab to the plan that they book, with a sign-in as soon as one is needed. */

const golfHome = 'pagesB/golf/booklists/index'
const list = 'pagesB/golf/ball-lists/index'
const detail = 'pagesB/golf/ball-item/index'
const album = 'pagesB/golf/album/index'

type Texts = Record<keyof typeof en, string>

const byName = (name: string) => async (page: Page) => {
  await page.getByRole('textbox').fill(name)
  await page.locator('.found').getByRole('button').first().click()
}
const byArea = (province: string, city: string) => async (page: Page, texts: Texts) => {
  await button(page, texts.searchByregion).click()
  await button(page, province).click()
  await button(page, city).click()
}

const signIn = async (page: Page, texts: Texts) => {
  await button(page, texts.LoginImmediately).click()
  await page.getByLabel(texts.pleaseEnterPhone).fill('13800000001')
  await page.getByLabel(texts.password, { exact: true }).fill('golf-2027')
  await page.keyboard.press('Enter')
  await at(page, golfHome)
}

const travellers: [
  language: string,
  texts: Texts,
  place: string,
  choosePlace: (page: Page, texts: Texts) => Promise<void>,
][] = [
  ['4', en, 'Sanya', byName('Sanya')],
  ['1', chinese, '三亚', byArea('海南', '三亚')],
  ['7', german, 'Sanya', byName('Sanya')],
]

for (const [language, texts, place, choosePlace] of travellers) {
  const [first, other] = [9, 16].map(ahead => addDays(today(), ahead)) as [Date, Date]

  story(
    `a traveller signs in, finds a course in ${place} and sees what it costs on the day, in language ${language}`,
    async ({ page }) => {
      await page.getByRole('button', { name: texts['index.category.golf'], exact: true }).click()
      await button(page, texts.search).click()
      await signIn(page, texts)
      await button(page, texts.WhereWouldYouLikeToPlay).click()
      await choosePlace(page, texts)
      await button(page, dayText(addDays(today(), 2))).click()
      await dayButton(page, first).click()
      await button(page, texts.search).click()
      await at(page, list)

      const names = shown(page, list).locator('article .profile > .name')
      const recommended = await names.first().innerText()
      await button(page, texts.SortFilter).click()
      await page.getByRole('radio', { name: texts.priceForLowToHiht }).click()
      await page.getByRole('radio', { name: texts.morning }).click()
      await button(page, texts.confirm).click()
      await expect.poll(() => names.first().innerText()).not.toBe(recommended)

      await names.first().click()
      await shown(page, detail).getByText(dayText(first)).waitFor()
      await page.getByRole('button', { name: /^1\// }).click()
      await shown(page, album).getByRole('button', { name: texts.bookingBall }).click()
      await button(page, texts.ChangeTheDate).click()
      await dayButton(page, other).click()
      await shown(page, detail).getByText(dayText(other)).waitFor()
      await shown(page, detail).getByRole('button', { name: texts.booking, exact: true }).first().click()
      await shown(page, 'pagesB/golf/place-order-pthy/index').getByText(dayText(other)).waitFor()
    },
    { stored: { systemInfo: { language, currency: 'CNY', currency_val: 1 } } },
  )
}
