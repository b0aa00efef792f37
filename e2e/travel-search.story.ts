import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { travelPages } from '../src/travel/pages'
import { addressOf, asked, at, back, button, open, page, shown, stored, story, switches } from './phone'

const { travelHome, search, holidayList, holidayFilter, themeBanner, golfPackage, plainPackage, combo } = travelPages
const cards = () => shown(holidayList).locator('.holiday')
const priceOf = (text: string) => Number(text.replace(/\D/g, ''))

story(
  'holidays can be searched by region, and the search is offered again on the home tab',
  { member: 'Lin' },
  async () => {
    await button('Travel', { exact: true }).click()
    await at(travelHome)
    await button(/^Search 300/).click()
    await at(search)
    await button('Phuket').click()
    await button(/^Phuket Southern/).click()
    await at(holidayList)
    await cards().first().waitFor()
    expect(asked('TRAVEL_UNION_LIST')[0]).toMatchObject({ keyword: 'Phuket', region: '1204', regionLevel: '3' })

    await back()
    await page.getByRole('textbox').fill('')
    await page.getByText('Recent searches').last().waitFor()
    expect(await stored('historyTravel')).toEqual([{ id: '1204', name: 'Phuket', type: 'region' }])
    await back()
    await back()
    await at(homePages.home)
    await button('Phuket, Travel').click()
    await at(holidayList)
    expect(asked('TRAVEL_UNION_LIST').at(-1)).toMatchObject({ region: '1204' })
  },
)

/** Also checks the result. */
const sortAndFilter = async () => {
  await cards().first().waitFor()
  await button('Filter').click()
  await at(holidayFilter)
  await page.getByRole('radio', { name: 'Price: low to high' }).click()
  await page.getByRole('radio', { name: 'By the sea' }).click()
  await button('Confirm').click()
  await at(holidayList)
  await button('Price: low to high').waitFor()
  await cards().first().waitFor()
  const texts = await cards().allInnerTexts()
  const prices = texts.map(text => priceOf(/CNY\s*([\d,]+)/.exec(text)![1]!))
  expect(prices.length).toBeGreaterThan(5)
  expect(prices).toEqual([...prices].sort((one, other) => one - other))
  expect(texts.filter(text => !text.includes('By the sea'))).toEqual([])
  expect(await stored('_travel_filter')).toBe('')
}

story(
  'holidays can be sorted by price and filtered by topic, and a failed page can be retried',
  {
    at: addressOf(holidayList, { region_id: 66, keyword: 'Thailand' }),
    switches: { TRAVEL_UNION_LIST: { refuse: 'Busy' } },
  },
  async () => {
    await page.getByText('Busy').waitFor()
    switches({ TRAVEL_UNION_LIST: {} })
    await button('Try again').click()
    await sortAndFilter()
    // The service sorts and filters the holidays of a theme itself.
    await open(addressOf(holidayList, { trip_banner_id: 101, routeFrom: 'travelIndex' }))
    await shown(holidayList).getByText('Leave winter behind').waitFor()
    await sortAndFilter()
  },
)

story('a theme lists its offers by kind, and each opens its own page', { member: 'Lin', at: travelHome }, async () => {
  await button('Seaside').click()
  await at(themeBanner)
  const theme = () => shown(themeBanner)
  const section = (name: string) => theme().locator('section', { has: page.getByRole('heading', { name }) })
  const pages = [
    ['Flash sales', combo],
    ['Popular courses', golfPages.courseDetail],
    ['Popular hotels', hotelsPages.hotelDetail],
  ] as const
  for (const [name, row] of pages) {
    await theme().getByRole('tab', { name }).click()
    await section(name).getByRole('button').first().click()
    await at(row)
    await back()
  }
  switches({ GETBANNERRELATIONLISTV2: { refuse: 'Busy' } })
  const hotels = section('Popular hotels')
  await hotels.getByRole('button', { name: 'More' }).click()
  await hotels.getByRole('button', { name: 'Try again' }).waitFor()
  switches({ GETBANNERRELATIONLISTV2: {} })
  await hotels.getByRole('button', { name: 'Try again' }).click()
  await expect.poll(() => hotels.locator('.offered').count()).toBe(20)
  expect(
    asked('GETBANNERRELATIONLISTV2')
      .filter(({ relation_type }) => relation_type === '5')
      .map(({ page: number }) => number),
  ).toEqual(['1', '2', '2'])
})

story(
  'every recommendation on the travel home opens the page for its kind',
  { member: 'Lin', at: travelHome },
  async () => {
    for (const [name, row] of [
      ['Winter sun in Sanya', golfPackage],
      ['Moon Bay Cliffs Golf Club', golfPages.courseDetail],
      ['Kyoto without the crowds', plainPackage],
      ['Tuesday rounds in Kunming', combo],
    ] as const) {
      await shown(travelHome).getByText(name).click()
      await at(row)
      await back()
      await at(travelHome)
    }
  },
)
