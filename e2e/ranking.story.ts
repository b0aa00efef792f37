import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { asked, at, back, page, shown, story } from './phone'

story(
  'the best courses of the world, of a country and of a town',
  { stored: { tabBarData: { tabIndex: 2 } } },
  async () => {
    await page.getByRole('navigation').getByRole('button', { name: 'Moments' }).click()
    await at(communityPages.community)
    const tab = () => shown(communityPages.community)
    await tab().getByText('01', { exact: true }).waitFor()
    await tab().getByRole('button', { name: 'Asia', expanded: false }).click()
    const chooser = page.getByRole('dialog')
    await chooser.getByRole('button', { name: 'Asia', expanded: true }).waitFor()
    await chooser.getByRole('button', { name: 'China' }).click()
    await chooser.getByRole('button', { name: 'Hainan' }).click()
    await chooser.getByRole('button', { name: 'Sanya' }).click()
    await tab().getByRole('heading', { name: /Sanya/ }).waitFor()
    expect(asked('TOP100INDEX').at(-1)).toMatchObject({ page: '1', region_type: '2', sort_by: 'city' })
    await tab().locator('.course').first().click()
    await at(golfPages.courseDetail)
    await back()
    await tab().getByRole('heading', { name: /Sanya/ }).waitFor()
  },
)
