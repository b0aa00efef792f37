import { dayText, readDay, today } from '@/service/days'
import type { Driver } from './service'

/** The Chinese name, then the name in the passport: "林悦 / LIN YUE". */
export const driverName = ({ chinese_name, surname, first_name }: Driver) =>
  [chinese_name, [surname, first_name].filter(Boolean).join('\u00a0 ')].filter(Boolean).join(' / ')

const minAge = 16

export const latestBirthday = (on = today()) =>
  dayText(new Date(on.getFullYear() - minAge, on.getMonth(), on.getDate()))

/** In full years. Undefined for an invalid date. */
export const ageOf = ({ date_of_birth }: Pick<Driver, 'date_of_birth'>) => {
  const [born, on] = [readDay(date_of_birth), today()]
  if (!born) return
  const before = on.getMonth() - born.getMonth() || on.getDate() - born.getDate()
  return on.getFullYear() - born.getFullYear() - (before < 0 ? 1 : 0)
}
