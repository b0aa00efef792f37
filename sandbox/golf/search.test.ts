/*
 * Tests the course search through its command, with requests made of strings as the app would send
 * them. A helper fills in a complete default request, and each test overrides only the fields it
 * is about. Most tests then compare the listed courses with each other or with a second search, so
 * they depend on few fixed ids. The last one also changes the favourites of a member and has to
 * undo that.
 */
import { expect, it } from 'vitest'
import type { ListedCourse, Plan } from '@/golf/course'
import { addDays, dayText, today } from '@/service/days'
import type { Caller } from '../commands'
import { member } from '../member/commands'
import { distanceBetween } from '../places/distance'
import { golf } from './commands'

const guest: Caller = { token: '', language: '4', currency: 'CNY', method: 'POST', header: {}, path: '' }
const playDate = dayText(addDays(today(), 5))

/**
 * The filter is spread last and so wins over the defaults. A page size of 500 is meant to bring
 * all matches at once, so that tests need not turn pages.
 */
const search = async (filter: object, caller = guest) => {
  const request = {
    playDate,
    page: '1',
    page_size: '500',
    orderBy: 'DEFAULT',
    language_type: '4',
    currency_type: 'CNY',
    is_show_fee: '1',
    is_uniapp: '1',
    ...filter,
  }
  return golf.GOLF_LIST(request, caller)
}
const find = async (filter: object, caller = guest) => (await search(filter, caller)).golfList
/**
 * Sorted by number, so that results can be compared whatever order the search lists them in.
 */
const ids = (courses: ListedCourse[]) =>
  courses.map(course => Number(course.golf_course_id)).sort((one, other) => one - other)

it('finds the courses of a town by its name in any language, by its id, and by those of its region and country', async () => {
  const sanya = ids(await find({ region: '310' }))
  expect(sanya).toContain(1)
  // Covers lower case, a leading space with capitals, simplified and traditional Chinese, and
  // Korean.
  for (const keyword of ['sanya', ' SANYA', '三亚', '三亞', '싼야']) expect(ids(await find({ keyword }))).toEqual(sanya)
  // 46 and 1 are the region and country that contain the town, so they may list more courses but
  // must include these.
  for (const region of ['46', '1']) expect(ids(await find({ region }))).toEqual(expect.arrayContaining(sanya))
  expect(ids(await find({ keyword: '悬崖' }))).toEqual([1])
  expect(ids(await find({ keyword: 'malaga' }))).toEqual(ids(await find({ region: '3402' })))
  expect(await find({ region: '999999' })).toEqual([])
})

it('lists every course once across all pages, and nothing after the last', async () => {
  const all = await search({ region: '1', orderBy: 'PRICE_ASC' })
  // Filled until a page comes back empty, so the loop ends only if pages after the last have no
  // rows.
  const pages: ListedCourse[] = []
  for (
    let page = 1, rows;
    (rows = await find({ region: '1', orderBy: 'PRICE_ASC', page: String(page), page_size: '20' })).length;
    page++
  )
    pages.push(...rows)
  // Order matters here: courses with equal prices must also keep their places from one request to
  // the next.
  expect(pages.map(course => course.golf_course_id)).toEqual(all.golfList.map(course => course.golf_course_id))
  expect(new Set(ids(pages)).size).toBe(all.filter.course_total)
})

it('sorts by each criterion, with courses without a price last', async () => {
  // Each measure should rise down the list, so descending criteria are negated. A price that
  // converts to 0 becomes Infinity when ascending and stays 0 when descending, above all negative
  // values, which puts it last both ways.
  const steps: [string, (course: ListedCourse) => number][] = [
    ['PRICE_ASC', course => Number(course.price) || Infinity],
    ['PRICE_DESC', course => -Number(course.price)],
    ['GENERANCE_EVAL', course => -Number(course.general_eval_point)],
    ['DISTANCE_ASC', course => parseFloat(course.distance)],
    ['DISTANCE_DESC', course => -parseFloat(course.distance)],
  ]
  for (const [orderBy, measure] of steps) {
    const measures = (await find({ latitude: '13.7', longitude: '100.6', distance: '400000', orderBy })).map(measure)
    expect(measures.length).toBeGreaterThan(8)
    // Two courses without a price give Infinity - Infinity, which is NaN; sort takes that as equal
    // and keeps their order.
    expect(measures, orderBy).toEqual([...measures].sort((one, other) => one - other))
  }
})

it('finds the courses within a distance', async () => {
  const point = { latitude: 18.3, longitude: 109.5 }
  // Region 81 is Japan, but the point lies on Hainan: finding courses here shows that the distance
  // takes the place of the region.
  const near = await find({ latitude: '18.3', longitude: '109.5', distance: '30000', region: '81' })
  expect(near.length).toBeGreaterThan(0)
  for (const { golf_course_latitude: latitude, golf_course_longitude: longitude } of near) {
    expect(distanceBetween(point, { latitude: Number(latitude), longitude: Number(longitude) })).toBeLessThan(30_000)
  }
})

it('shows only plans that pass every filter', async () => {
  // Times compare correctly as text because they have two-digit hours. Price band 2 runs from 500
  // to just under 800, and band 4 starts at 1200.
  const filters: [object, (plan: Plan) => boolean][] = [
    [{ playTime: '1' }, plan => plan.time_begin < '12:00'],
    [
      { playTime: '2', price: '2' },
      plan => plan.time_begin >= '12:00' && Number(plan.show_price) >= 500 && Number(plan.show_price) < 800,
    ],
    [{ price: '4' }, plan => Number(plan.show_price) >= 1200],
    [{ payType: '1' }, plan => Number(plan.is_prepay) === 1],
    [{ payType: '2' }, plan => Number(plan.is_prepay) === 0],
  ]
  for (const [filter, passes] of filters) {
    const plans = (await find({ region: '1', ...filter })).map(course => course.comboList)
    expect(plans.length).toBeGreaterThan(3)
    // The length is checked as well because every() is true for an empty list. The filter is
    // passed as the message, to show which one failed.
    expect(
      plans.every(list => list.length > 0 && list.every(passes)),
      JSON.stringify(filter),
    ).toBe(true)
  }
})

it('marks the favourites of the member who searches, and refuses those of guests', async () => {
  const lin = { ...guest, token: 'member-1' }
  const mark = (caller: Caller, is_collection: string) =>
    member.UPDATE_COLLECTION_STATUS({ is_collection, collection_id: '2', collection_type: 'COURSE' }, caller)
  const marked = async (caller: Caller) =>
    (await find({ region: '513' }, caller)).filter(course => course.is_collection).map(course => course.golf_course_id)
  expect(await mark(guest, '1')).toMatchObject({ succeed: 0 })
  await mark(lin, '1')
  expect([await marked(lin), await marked({ ...guest, token: 'member-2' }), await marked(guest)]).toEqual([[2], [], []])
  // Removes the mark again, which tests the removal and leaves no favourite behind.
  await mark(lin, '0')
  expect(await marked(lin)).toEqual([])
})
