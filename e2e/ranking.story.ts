/*
 * Narrows the ranking of courses from Asia down to Sanya and checks the request this leads to. A
 * course is then opened and left again, because the chosen city has to survive the way back.
 */
import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { asked, at, back, openTab, page, shown, story } from './phone'

story('the course ranking can be narrowed down to a city', { stored: { tabBarData: { tabIndex: 2 } } }, async () => {
  await openTab('Moments')
  await at(communityPages.community)
  const tab = () => shown(communityPages.community)
  await tab().getByText('01', { exact: true }).waitFor()
  // The page and the dialog both have a button "Asia"; `expanded` tells them apart, false for the
  // one that opens the chooser.
  await tab().getByRole('button', { name: 'Asia', expanded: false }).click()
  const chooser = page.getByRole('dialog')
  await chooser.getByRole('button', { name: 'Asia', expanded: true }).waitFor()
  await chooser.getByRole('button', { name: 'China' }).click()
  await chooser.getByRole('button', { name: 'Hainan' }).click()
  await chooser.getByRole('button', { name: 'Sanya' }).click()
  await tab().getByRole('heading', { name: /Sanya/ }).waitFor()
  // Each step may have asked for a ranking, so only the last request is compared.
  await expect.poll(() => asked('TOP100INDEX').at(-1)).toMatchObject({ page: '1', region_type: '2', sort_by: 'city' })
  await tab().locator('.course').first().click()
  await at(golfPages.courseDetail)
  await back()
  await tab().getByRole('heading', { name: /Sanya/ }).waitFor()
})
