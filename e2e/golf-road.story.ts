/*
 * Runs one booking journey for each row of a table, which pairs a language and its texts with a
 * way to choose the place and an optional switch for poor answers. Controls are mostly found
 * through the texts of that language, so the same steps serve English, Chinese and German. The
 * journey has no member at the start: the first search leads to the sign-in, and place and day are
 * chosen once the golf home is back. The days are counted from today, so the story does not
 * expire.
 */
import { expect } from 'vitest'
import type { Switch } from '../sandbox/switches'
import { golfPages } from '../src/golf/pages'
import en from '../src/locales/en.json'
import german from '../src/locales/german.json'
import type { CatalogueName } from '../src/locales/languages'
import chinese from '../src/locales/zh-Hans.json'
import { addDays, dayText, today } from '../src/service/days'
import { at, button, dayButton, page, shown, story } from './phone'

/** The whole way of a traveller: from the home tab to the plan that they book, with a sign-in as soon as one is needed. */

type Texts = Record<keyof typeof en, string>

const byName = (name: string) => async () => {
  await page.getByRole('textbox').fill(name)
  await page.locator('.found').getByRole('button').first().click()
}
const byArea = (province: string, city: string) => async (texts: Texts) => {
  await button(texts.searchByregion).click()
  await button(province).click()
  await button(city).click()
}

const signIn = async (texts: Texts) => {
  await button(texts.LoginImmediately).click()
  await page.getByLabel(texts.pleaseEnterPhone).fill('13800000001')
  // Labels match by substring unless exact is set, so a longer label that contains this text would
  // match too.
  await page.getByLabel(texts.password, { exact: true }).fill('golf-2027')
  await page.keyboard.press('Enter')
  await at(golfPages.golfHome)
}

const travellers: [
  language: CatalogueName,
  texts: Texts,
  place: string,
  choosePlace: (texts: Texts) => Promise<void>,
  service?: Switch,
][] = [
  ['en', en, 'Sanya', byName('Sanya')],
  ['zh-Hans', chinese, '三亚', byArea('海南', '三亚')],
  ['german', german, 'Sanya', byName('Sanya')],
  ['en', en, 'Sanya', byName('Sanya'), { poor: true }],
]

for (const [language, texts, place, choosePlace, service = {}] of travellers) {
  // Both days differ from the day that the golf home offers first, which is two days ahead, so a
  // changed date can be told from an untouched one.
  const [first, other] = [9, 16].map(ahead => addDays(today(), ahead)) as [Date, Date]

  story(
    `a traveller signs in, finds a course in ${place} and sees what it costs on the day, in ${language}${service.poor ? ' and with poor answers' : ''}`,
    { language, switches: { '*': service } },
    async () => {
      await page.getByRole('button', { name: texts['index.category.golf'], exact: true }).click()
      await button(texts.search).click()
      await signIn(texts)
      await button(texts.WhereWouldYouLikeToPlay).click()
      await choosePlace(texts)
      await button(dayText(addDays(today(), 2))).click()
      await dayButton(first).click()
      await button(texts.search).click()
      await at(golfPages.courseList)

      const names = shown(golfPages.courseList).locator('article .profile > .name')
      // Remembers which course leads the recommended order. The poll below ends only when price
      // order and the morning filter have put another name first.
      const recommended = await names.first().innerText()
      await button(texts.SortFilter).click()
      await page.getByRole('radio', { name: texts.priceForLowToHiht }).click()
      await page.getByRole('radio', { name: texts.morning }).click()
      await button(texts.confirm).click()
      await expect.poll(() => names.first().innerText()).not.toBe(recommended)

      await names.first().click()
      await shown(golfPages.courseDetail).getByText(dayText(first)).waitFor()
      await page.getByRole('button', { name: /^1\// }).click()
      await shown(golfPages.album).getByRole('button', { name: texts.bookingBall }).click()
      await button(texts.ChangeTheDate).click()
      await dayButton(other).click()
      await shown(golfPages.courseDetail).getByText(dayText(other)).waitFor()
      // The comma in the pattern leaves out buttons that are named with the booking text alone.
      await shown(golfPages.courseDetail)
        .getByRole('button', { name: new RegExp(`^${texts.booking},`) })
        .first()
        .click()
      await shown(golfPages.orderForm).getByText(dayText(other)).waitFor()
    },
  )
}
