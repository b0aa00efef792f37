import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { topPage } from '@/phone/pages'
import { $IndexRoute } from './banner-route'
import type { Banner, BannerInfo } from './service'

// No texts are loaded here, so weekdays appear as their keys. Those of the short ones are in lower case.
beforeAll(() => {
  vi.useFakeTimers({ now: new Date(2026, 11, 30, 12), toFake: ['Date'] })
})
afterAll(() => {
  vi.useRealTimers()
})

const follow = async (direction: string, other_info: BannerInfo = {}, more: Partial<Banner> = {}) => {
  const before = topPage.value
  $IndexRoute(direction, { img: '', img_height: 1, activity_direction: direction, other_info, ...more })
  await Promise.resolve()
  const page = topPage.value
  return page && page !== before ? [page.row.address, page.query] : undefined
}

const country = { city: '0', province: 0, country: 86 }

it.each<[string, BannerInfo, Partial<Banner>, string, object]>([
  [
    'golf_detail',
    { course_id: 5 },
    { search_date: '2027-1-9' },
    'pagesB/golf/ball-item/index',
    { golf_course_id: '5', playDate: '2027-01-09', week: 'Saturday' },
  ],
  [
    'golf_list',
    country,
    {},
    'pagesB/golf/ball-lists/index',
    { region: '86', playDate: '2026-12-30', week: 'Wednesday', navtitle: '', keyword: '' },
  ],
  ['car_list', {}, {}, 'pagesE/car/zuche/index', {}],
  [
    'travel_list',
    { ...country, region_name: 'China' },
    {},
    'pagesB/travel/search-result/new',
    { region_id: '86', keyword: 'China' },
  ],
  ['travel_detail', { combo_type: 'LIMIT_COMBO', travel_id: 9 }, {}, 'pagesB/travel/proitem/index', { wxa_id: '9' }],
  [
    'skiing_list',
    { ...country, activity_content_name: 'Snow & sun' },
    { search_date: '2027-01-04' },
    'pagesD/skiing/skiing-lists/index',
    { id: '86', type: 'region', name: 'Snow & sun', booking_date: '2027-01-04', week: 'Monday' },
  ],
  [
    'skiing_list',
    { city: 5, region_name: 'Niseko' },
    {},
    'pagesD/skiing/skiing-lists/index',
    { id: '5', type: 'region', name: 'Niseko' },
  ],
  [
    'link_in',
    {},
    { wap_content: 'https://a.example/?b=1&c=2' },
    'pages/mall/web/index',
    { web_content: 'https://a.example/?b=1&c=2' },
  ],
])('%s opens its page', async (direction, info, more, address, query) => {
  expect(await follow(direction, info, more)).toEqual([address, query])
})

it('searches hotels for tonight', async () => {
  const [, query] = (await follow('hotel_list', country)) as [string, Record<string, string>]
  expect(query).toMatchObject({ region_id: '86', date_from: '2026-12-30', date_to: '2026-12-31', room_count: '1' })
  expect(JSON.parse(query.date!)).toMatchObject([{ year: '2026', day: '30', week: 'Wednesday' }, { day: '31' }])
})

it('ignores unknown targets', async () => {
  expect(await follow('moon_detail')).toBeUndefined()
  expect(await follow('travel_detail', { combo_type: 'CRUISE', travel_id: 1 })).toBeUndefined()
  expect(await follow('link_out', {}, { wap_content: null })).toBeUndefined()
})
