// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { createApp } from 'vue'
import { LivePage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { askGolf } from '../service'
import { useCoursePage } from './course-page'

vi.mock('../service', () => ({
  askGolf: vi.fn((key: string) =>
    Promise.resolve({
      succeed: 1,
      data: key === 'COURSE_DETAIL' ? { course_longitude: '109.5', limit_discount_list: [], combo_list: [] } : [],
    }),
  ),
}))
vi.mock('@/reviews/service', () => ({ askReviews: () => Promise.resolve({ succeed: 0 }) }))
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

it('turns to the day at the course where today has passed there', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 1, 18) })
  // Hawaii; the course lies in China.
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(600)
  let course!: ReturnType<typeof useCoursePage>
  const view = () => {
    course = useCoursePage({ golf_course_id: '1' })
    return () => null
  }
  const app = createApp({ setup: view }).provide(livePageKey, new LivePage(1, { address: 'course' }, {}))
  app.mount(document.createElement('div'))
  await vi.waitFor(() => expect(course.course.value).toBeDefined())
  const days = vi.mocked(askGolf).mock.calls.flatMap(([, fields]) => ('playDate' in fields ? [fields.playDate] : []))
  expect([days, course.playDate.value, course.plans.value]).toEqual([['2027-01-01', '2027-01-02'], '2027-01-02', []])
  app.unmount()
})
