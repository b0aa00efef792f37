import { beforeAll, expect, it } from 'vitest'
import { setUpTexts } from './locales'
import { systemInfo } from './locales/interface-settings'
import { linkTarget, pushTarget } from './deep-links'

beforeAll(async () => {
  systemInfo.set({ language: '1', currency: '', currency_val: '' })
  await setUpTexts()
})

const week = encodeURIComponent('周三')
const keyword = encodeURIComponent('海口 & more')

it.each<[unknown, string | undefined]>([
  [
    'url_type=1&url_id=123&playdate=2024-05-01',
    `/pagesB/golf/ball-item/index?golf_course_id=123&playDate=2024-05-01&week=${week}`,
  ],
  ['url_type=2&url_id=7&url_id=8', '/pagesB/travel/hotelproitem/index?tourism_id=8'],
  ['url_type=3', '/pagesB/travel/hotelproitem-1/index?tourism_id='],
  [
    `url_type=4&keyword=${keyword}&playdate=2024-5-1`,
    `/pagesB/golf/ball-lists/index?keyword=${keyword}&region=&playDate=2024-5-1&week=${week}&navtitle=${keyword}`,
  ],
  ['url_type=12&url_id=9=9&%', '/pagesC/hotel/hotelproitem/index?hotel_id=9'],
  ['url_type=0', ''],
  ['', ''],
  ['url_type=1&url_id=123', undefined],
  ['url_type=12&url_id=%E4', undefined],
  [{ url_type: 12 }, undefined],
  [undefined, undefined],
])('the push message %j opens %s', (payload, address) => expect(pushTarget(payload)).toBe(address))

it.each([
  ['vantoro://type=golf&short_code=abc', '/pagesB/golf/noorderDetail/index?short_code=abc'],
  ['vantoro://type=golf', '/pagesB/golf/noorderDetail/index?short_code='],
  ['vantoro://type=hotel&short_code=abc', undefined],
  ['type=golf', undefined],
  ['', undefined],
])('the link %j opens %s', (link, address) => expect(linkTarget(link)).toBe(address))
