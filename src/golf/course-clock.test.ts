// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { createApp } from 'vue'
import { LivePage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { useCoursePage } from './detail/course-page'
import { useCourseList } from './list/course-list'
import { askGolf } from './service'

const inChina = { golf_course_id: 1, golf_course_longitude: '109.5', limit_discount_list: [] }
const answers: Record<string, object> = {
  COURSE_DETAIL: { data: { course_longitude: '109.5', limit_discount_list: [], combo_list: [] } },
  GOLF_LIST: { golfList: [inChina, { ...inChina, golf_course_id: 2, golf_course_longitude: '' }], filter: {} },
}
vi.mock('./service', () => ({
  askGolf: vi.fn((key: string) => Promise.resolve({ succeed: 1, data: [], ...answers[key] })),
}))
vi.mock('@/reviews/service', () => ({ askReviews: () => Promise.resolve({ succeed: 0 }) }))
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const playDate = '2027-01-01'
const useCourse = () => {
  const { playDate: day, plans } = useCoursePage({ golf_course_id: '1', playDate })
  return () => Array.isArray(plans.value) && day.value
}
const useList = () => {
  const { search, list } = useCourseList({ region: '310', playDate })
  return () => list.rows.length === 2 && search.value.playDate
}

it.each([
  ['a course', useCourse],
  ['a list of courses', useList],
])('moves %s to the course’s current day if the phone’s is over there', async (_, use) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 1, 18) })
  // Hawaii.
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(600)
  vi.mocked(askGolf).mockClear()
  let shownDay!: () => unknown
  const view = () => {
    shownDay = use()
    return () => null
  }
  const app = createApp({ setup: view }).provide(livePageKey, new LivePage(1, { address: 'course' }, {}))
  app.mount(document.createElement('div'))
  await vi.waitFor(() => expect(shownDay()).toBe('2027-01-02'))
  const days = vi.mocked(askGolf).mock.calls.flatMap(([, fields]) => ('playDate' in fields ? [fields.playDate] : []))
  expect(days).toEqual([playDate, '2027-01-02'])
  app.unmount()
})
