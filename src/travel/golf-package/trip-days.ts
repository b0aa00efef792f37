import { addDays, dayText, readDay, today } from '@/service/days'
import type { PackageOffer } from './service'

/** Of the days at the hotels and courses only month and day are told. */
const dayAfter = (begin: Date, monthAndDay: string) => {
  const day = readDay(`${begin.getFullYear()}-${monthAndDay}`)
  return day && day < begin ? readDay(`${begin.getFullYear() + 1}-${monthAndDay}`) : day
}

/** The first and the last day of a package. */
export const tripDays = ({ travel_date, hotel_list, course_list }: PackageOffer) => {
  const begin = readDay(travel_date) ?? today()
  const told = [
    ...hotel_list.hotel.map(({ check_out_date_m }) => check_out_date_m),
    ...course_list.map(({ play_date_m }) => play_date_m),
  ].map(text => Number(dayAfter(begin, text) ?? begin))
  const end = told.length ? new Date(Math.max(...told)) : addDays(begin, 7)
  return { from: dayText(begin), to: dayText(end) }
}
