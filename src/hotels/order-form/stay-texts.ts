import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { shortWeekday } from '@/service/dates'
import { readDay } from '@/service/days'
import { dayInFigures } from '../stay'

const dayIn = (text: string) => {
  const day = readDay(text)
  return day ? `${dayInFigures(day)}(${shortWeekday(day)})` : text
}

export const roomCount = (rooms: number) => phrase(rooms, $t('room', rooms))
export const nightCount = (nights: number | string) => phrase($t('ATotalOf'), nights, $t('night', Number(nights)))

/** "3-14(Sat) ~ 3-16(Mon) · 2 nights" */
export const stayText = (from: string, to: string, nights: number | string) =>
  `${dayIn(from)} ~ ${dayIn(to)} · ${nightCount(nights)}`

/** What the form explains, or lets choose, over the page. */
export type StayTopic = 'price' | 'rooms' | 'arrival' | 'names'
