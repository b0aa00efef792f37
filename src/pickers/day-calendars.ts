import type { CourseListFields } from '@/golf/list/course-search'
import { chosenPlayDate } from '@/golf/play-date'
import { $t, type TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import { shortWeekday } from '@/service/dates'
import { addDays, today, unpaddedDay } from '@/service/days'
import { chosenSkiDay } from '@/ski/chosen-day'
import { chosenTravelDay } from '@/travel/chosen-days'
import { isSameDay, type DayLook } from '@/ui/calendar/month-grid'
import { pickersPages } from './pages'

interface DayCalendar {
  /** Whether words under the next three days say how near they are. */
  marked: () => boolean
  /** `below` is what the page that opened the calendar exposes. */
  handBack: (day: Date, below: Partial<CourseListFields>) => void
}

const inChinese = () => languageCode() === '1'

/** By address: one view, and what is done with the day. */
export const dayCalendars: Record<string, DayCalendar> = {
  [pickersPages.golfDay.address]: { marked: inChinese, handBack: day => chosenPlayDate.set(unpaddedDay(day)) },
  [pickersPages.golfDaySecond.address]: {
    marked: inChinese,
    handBack: (day, { newData }) =>
      newData && Object.assign(newData, { playDate: unpaddedDay(day), week: shortWeekday(day) }),
  },
  [pickersPages.travelDay.address]: { marked: () => true, handBack: day => chosenTravelDay.set(unpaddedDay(day)) },
  [pickersPages.skiDay.address]: { marked: inChinese, handBack: day => chosenSkiDay.set(unpaddedDay(day)) },
}

const marks: TextKey[] = ['today', 'tomorrow', 'afterTomorrow']

/** Any day can be chosen that has not passed. */
export const dayLook = (chosen: Date, marked: boolean) => {
  const now = today()
  const words = new Map(marked ? marks.map((mark, ahead) => [+addDays(now, ahead), [$t(mark)]]) : [])
  return (day: Date): DayLook => ({ off: day < now, chosen: isSameDay(day, chosen), notes: words.get(+day) })
}
