import type { Locator } from 'playwright-core'
import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { resorts } from '../sandbox/ski/resorts'
import { golfPages } from '../src/golf/pages'
import { mapsPages } from '../src/maps/pages'
import { addressOf, asked, at, back, button, offline, open, openTab, page, shown, story, switches } from './phone'

const map = () => shown(mapsPages.courseMap)
const bubbles = () => map().locator('.bubble')
/** Zooms out with the mouse wheel until something shows. */
const zoomOutUntil = async (target: Locator, by = 500) => {
  await page.mouse.move(195, 300)
  await expect
    .poll(
      async () => {
        await page.mouse.wheel(0, by)
        return target.first().isVisible()
      },
      { interval: 1500, timeout: 15_000 },
    )
    .toBe(true)
}

story(
  'the course map shows courses and clusters, opens a course, and keeps its markers when a request fails',
  { member: 'Lin', at: addressOf(golfPages.courseList, { keyword: 'Sanya', region: '310' }) },
  async () => {
    await shown(golfPages.courseList).locator('article').first().waitFor()
    await shown(golfPages.courseList).getByRole('button', { name: 'Map' }).click()
    await at(mapsPages.courseMap)
    await bubbles().first().waitFor()
    const cards = map().locator('.cards article')
    await bubbles().nth(2).dispatchEvent('click')
    await expect.poll(() => bubbles().nth(2).getAttribute('class')).toContain('chosen')
    const name = await cards.nth(2).locator('.name').textContent()

    await cards.nth(2).locator('button.grow').click()
    await shown(golfPages.courseDetail).getByRole('heading', { name: name! }).waitFor({ timeout: 30_000 })
    await back()
    await bubbles().nth(2).waitFor()
    expect(await bubbles().nth(2).getAttribute('class')).toContain('chosen')

    switches({ GET_COURSE_COUNT_BY_LATLNG_RANGE: { refuse: 'Not now', times: 1 } })
    await zoomOutUntil(page.getByText('Not now'))
    expect(await bubbles().count()).toBeGreaterThan(0)
    await zoomOutUntil(map().locator('.many'))
    await map().locator('.many').first().dispatchEvent('click')
    await bubbles().first().waitFor()
    await offline()
    await zoomOutUntil(page.getByText('Poor network connection'), 200)
    expect(await bubbles().count()).toBeGreaterThan(0)
  },
)

story(
  'the location of a hotel can be opened in a navigation app',
  { at: addressOf(mapsPages.hotelPlace, { hotel_id: '3' }) },
  async () => {
    const place = shown(mapsPages.hotelPlace)
    await place.getByRole('button', { name: /^Coral Terrace Resort Sanya/ }).click()
    await page.getByRole('button', { name: 'Baidu Maps' }).click()
    expect(asked('HOTEL_DETAIL')).toHaveLength(1)
    await page.getByText(/^baidumap:\/\/map\/marker\?location=18\.\d+,109\.\d+&title=\d+%20[^&]*%2C%20Sanya/).waitFor()
  },
)

story('maps without a list below them show the results of their own search', { member: 'Lin' }, async () => {
  await open(addressOf(mapsPages.courseMapByDay, { keyword: 'Sanya' }))
  await shown(mapsPages.courseMapByDay).locator('.bubble').first().waitFor()
  await open(addressOf(mapsPages.skiMapOlder, { id: resorts[0]!.town.id, type: 'region' }))
  await shown(mapsPages.skiMapOlder).locator('.bubble').first().waitFor()
})

story('a map guide can be found by name or region, and its landmarks open their pages', { member: 'Lin' }, async () => {
  await openTab('Moments')
  await shown(communityPages.community).getByRole('tab', { name: 'Map guide' }).click()
  await shown(communityPages.community).getByRole('button', { name: 'Search maps' }).click()
  await page.locator('input:focus').fill('kunm')
  await shown(communityPages.guideSearch).getByRole('button', { name: 'Kunming' }).click()
  const guide = shown(communityPages.guideMap)
  const landmarks = guide.locator('.landmark')
  await landmarks.first().waitFor()
  const all = await landmarks.count()
  await guide.getByRole('button', { name: 'All', exact: true }).click()
  // The app doesn't say its language when it asks for a guide, so this one is in Chinese.
  await guide.getByRole('button', { name: '球场' }).click()
  await expect.poll(() => landmarks.count()).toBeLessThan(all)
  await landmarks.first().dispatchEvent('click')
  await at(golfPages.courseDetail)
  await back()
  await guide.getByRole('button', { name: 'All maps' }).click()
  await at(communityPages.community)

  await shown(communityPages.community).getByRole('button', { name: 'All', exact: true }).click()
  await button('Japan').click()
  const region = shown(communityPages.guideSearch)
  await region.getByRole('heading', { name: 'Japan Guide', level: 2 }).waitFor()
  await region.locator('section', { hasText: 'Popular guides' }).locator('.grid').getByRole('button').first().click()
  await at(communityPages.guideMap)
})

story('map data that failed to load is loaded once the network is back', async () => {
  const mapData = /vector\.pbf/
  const missed = new Set<string>()
  await page.route(mapData, route => {
    missed.add(route.request().url())
    return route.abort()
  })
  const failed = page.waitForEvent('requestfailed', { predicate: request => mapData.test(request.url()) })
  await open(addressOf(mapsPages.hotelPlace, { hotel_id: '3' }))
  await failed
  await page.unroute(mapData)
  const loaded = page.waitForResponse(answer => missed.has(answer.url()))
  await offline()
  await offline(false)
  expect((await loaded).ok()).toBe(true)
})
