/*
 * Walks from the home page to the order form in several languages, and once more in English with
 * sparse answers. Each row of the table brings its catalogue of texts and its own way of choosing
 * a place, by name or by region. Buttons and fields are found through the catalogue, so a text
 * that is missing or not used on screen stops the story. Two dates are followed along the way to
 * see that a change reaches the next page.
 */
import { expect } from 'vitest'
import type { Switch } from '../sandbox/switches'
import { golfPages } from '../src/golf/pages'
import type { CatalogueName } from '../src/locales/languages'
import { addDays, dayText, today } from '../src/service/days'
import { at, button, dayButton, page, shown, story } from './phone'
import { chinese, en, german, type Texts } from './texts'

/**
 * Returns the step instead of running it, so that a table row can hold it until its story begins.
 */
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
  // Labels match by substring unless exact, and other labels may contain the word for password.
  await page.getByLabel(texts.password, { exact: true }).fill('golf-2027')
  await page.keyboard.press('Enter')
  await at(golfPages.golfHome)
}

const runs: [language: CatalogueName, texts: Texts, choosePlace: (texts: Texts) => Promise<void>, service?: Switch][] =
  [
    ['en', en, byName('Sanya')],
    ['zh-Hans', chinese, byArea('海南', '三亚')],
    ['german', german, byName('Sanya')],
    ['en', en, byName('Sanya'), { poor: true }],
  ]

for (const [language, texts, choosePlace, service = {}] of runs) {
  // Both dates differ from the one the search starts with, two days ahead, so finding them later
  // proves that they were chosen.
  const [first, other] = [9, 16].map(ahead => addDays(today(), ahead)) as [Date, Date]

  story(
    `a user can sign in, search for a course and open the order form, in ${language}${service.poor ? ' with sparse answers' : ''}`,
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
      const recommended = await names.first().textContent()
      await button(texts.SortFilter).click()
      await page.getByRole('radio', { name: texts.priceForLowToHiht }).click()
      await page.getByRole('radio', { name: texts.morning }).click()
      await button(texts.confirm).click()
      // Sorting by price must bring another course to the top; the same name would mean the filter
      // had no effect.
      await expect.poll(() => names.first().textContent()).not.toBe(recommended)

      await names.first().click()
      await shown(golfPages.courseDetail).getByText(dayText(first)).waitFor()
      // The button for the photos is recognised by its counter, which starts with '1/' in every
      // language.
      await page.getByRole('button', { name: /^1\// }).click()
      await shown(golfPages.album).getByRole('button', { name: texts.bookingBall }).click()
      await button(texts.ChangeTheDate).click()
      await dayButton(other).click()
      await shown(golfPages.courseDetail).getByText(dayText(other)).waitFor()
      await shown(golfPages.courseDetail)
        .getByRole('button', { name: new RegExp(`^${texts.booking},`) })
        .first()
        .click()
      // The second date, changed from within the album, must be the one that reaches the form.
      await shown(golfPages.orderForm).getByText(dayText(other)).waitFor()
    },
  )
}
