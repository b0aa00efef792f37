import { $t, type TextKey } from '@/locales'
import { addDays, today } from '@/service/days'
import { isSameDay, type DayLook } from './month-grid'

const marks: TextKey[] = ['today', 'tomorrow', 'afterTomorrow']

/** Any day can be chosen that has not passed. When marked, words under the next three days say how near they are. */
export const dayLook = (chosen: Date, marked: boolean) => {
  const now = today()
  const words = new Map(marked ? marks.map((mark, ahead) => [+addDays(now, ahead), [$t(mark)]]) : [])
  return (day: Date): DayLook => ({ off: day < now, chosen: isSameDay(day, chosen), notes: words.get(+day) })
}
