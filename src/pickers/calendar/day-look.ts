import { $t, type TextKey } from '@/locales'
import { addDays, today } from '@/service/days'
import { isSameDay, type DayLook } from './month-grid'

const keys: TextKey[] = ['today', 'tomorrow', 'afterTomorrow']

/** Enables all days from today on. `marked` labels today and the next two days. */
export const dayLook = (chosen: Date, marked: boolean) => {
  const now = today()
  const labels = new Map(marked ? keys.map((mark, ahead) => [+addDays(now, ahead), [$t(mark)]]) : [])
  return (day: Date): DayLook => ({ disabled: day < now, chosen: isSameDay(day, chosen), notes: labels.get(+day) })
}
