import { dayIn } from '@/service/dates'
import { addDays, dayText, readDay, today } from '@/service/days'
import type { PackageOffer } from './service'

/** Dates of hotels and courses often have no year. */
const dayAfter = (begin: Date, text: string) => {
  const day = readDay(text) ?? dayIn(begin.getFullYear(), text)
  return day && day < begin ? dayIn(begin.getFullYear() + 1, text) : day
}

/** The first and last day of a package. */
export const tripDays = ({ travel_date, hotel_list, course_list }: PackageOffer) => {
  const begin = readDay(travel_date) ?? today()
  const lastDays = [
    ...hotel_list.hotel.map(({ check_out_date_m }) => check_out_date_m),
    ...course_list.map(({ play_date_m }) => play_date_m),
  ].flatMap(text => Number(dayAfter(begin, text ?? '')) || [])
  const end = lastDays.length ? new Date(Math.max(...lastDays)) : addDays(begin, 7)
  return { from: dayText(begin), to: dayText(end) }
}
