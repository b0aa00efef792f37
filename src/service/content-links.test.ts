/*
 * Opens links as they occur in content and checks which page comes to the top with which query, or
 * that none opens. Stand-alone pages named after their keys replace the app's real ones, and all
 * cases run on the same page stack.
 */
import { beforeAll, expect, it } from 'vitest'
import { page, startAt, topPage } from '@/phone/pages'
import { openContentLink, type LinkSource } from './content-links'
import { setUpLinkPages } from './link-pages'
import { dayText, today } from './days'

const home = page('home', { tab: true })
const names = ['article', 'course', 'golfPackage', 'plainPackage', 'combo', 'hotel', 'resort']
const rows = Object.fromEntries(names.map(name => [name, page(name)]))

beforeAll(() => {
  setUpLinkPages({ home, ...rows } as unknown as Parameters<typeof setUpLinkPages>[0])
  startAt(home)
})

const now = dayText(today())
const site = 'https://www.vantoro.example'

// Several rows pin the order of the checks in follow. A combo_detail link with id and date opens
// the course, as that pair is tested earlier. A landmark swaps the link's date for today and
// leaves the week empty. From 5=6 only 5 is kept.
it.each<[link: string, source: LinkSource, page: string, query: object]>([
  [`${site}/x.php?act=news_detail&news_id=7&id=1&date=2027-03-01`, 'post', 'article', { news_id: '7' }],
  [`${site}/x.php?act=combo_detail&id=1&date=2027-03-01`, 'post', 'course', { playDate: '2027-03-01' }],
  [`${site}/x.php?id=1&date=2027-03-01`, 'landmark', 'course', { playDate: now, week: '' }],
  [`${site}/x.php?id=1`, 'landmark', 'course', { golf_course_id: '1', playDate: now }],
  [`${site}/x.php?act=travel_info&id=4`, 'post', 'golfPackage', { tourism_id: '4' }],
  [`${site}/x.php?act=combo_detail&combo_id=5=6`, 'article', 'combo', { wxa_id: '5' }],
  [`${site}/x.php?act=product_detail&id=4`, 'post', 'plainPackage', { tourism_id: '4' }],
  [`${site}/tourism.php?act=product_detail&id=4`, 'article', 'plainPackage', { tourism_id: '4' }],
  [`${site}/hotel/88/2027-03-01/2027-03-04`, 'post', 'hotel', { hotel_id: '88', end_date: '2027-03-04' }],
  [
    `${site}/skiing.php?act=hotelDetail&hotelId=88&startDate=2027-03-01&endDate=2027-03-04`,
    'article',
    'hotel',
    { hotel_id: '88', start_date: '2027-03-01', end_date: '2027-03-04' },
  ],
  [`${site}/skiing.php?skiing_id=3`, 'post', 'resort', { skiing_id: '3', booking_date: now }],
  [`${site}/course.php?act=detail&golf_course_id=9`, 'post', 'course', { golf_course_id: '9', playDate: now }],
  [`${site}/course.php?act=list&id=9`, 'assistant', 'course', { golf_course_id: '9' }],
  [`${site}/`, 'assistant', 'home', {}],
])('%s from a %s opens the %s', async (link, source, opened, query) => {
  expect(openContentLink(link, source)).toBe(true)
  // Lets pending promise callbacks run before the top page is read.
  await Promise.resolve()
  expect([topPage.value?.row.address, topPage.value?.query]).toEqual([opened, expect.objectContaining(query)])
})

// The first two links do open a page from other sources. The third has three path parts like a
// hotel stay, but its last two are not days.
it.each<[link: string, source: LinkSource]>([
  [`${site}/x.php?act=product_detail&id=4`, 'article'],
  [`${site}/course.php?act=list&id=9`, 'post'],
  [`${site}/about/us/today`, 'post'],
  [`${site}/`, 'post'],
  ['mailto:help@vantoro.example?subject=Round', 'post'],
  ['', 'post'],
])('%s from a %s opens nothing', (link, source) => {
  expect(openContentLink(link, source)).toBe(false)
})
