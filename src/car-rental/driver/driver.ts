import { dayText, readDay, today } from '@/service/days'
import type { Driver } from './service'

/** With the letters that the passport has, and before them the Chinese name. */
export const driverName = ({ chinese_name, surname, first_name }: Driver) =>
  [chinese_name, [surname, first_name].filter(Boolean).join('\u00a0 ')].filter(Boolean).join(' / ')

const youngest = 16

/** Nobody who was born later may drive. */
export const latestBirthday = (on = today()) =>
  dayText(new Date(on.getFullYear() - youngest, on.getMonth(), on.getDate()))

/** In whole years: on the birthday the new one counts. Nothing for what is no day. */
export const ageOf = ({ date_of_birth }: Pick<Driver, 'date_of_birth'>, on = today()) => {
  const born = readDay(date_of_birth)
  if (!born) return
  const before = on.getMonth() - born.getMonth() || on.getDate() - born.getDate()
  return on.getFullYear() - born.getFullYear() - (before < 0 ? 1 : 0)
}
