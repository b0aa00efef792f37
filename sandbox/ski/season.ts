import { addDays, today } from '@/service/days'
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import type { Resort } from './resorts'

/** Month and day in one number: 1115 is the 15th of November. */
const mark = (day: Date) => (day.getMonth() + 1) * 100 + day.getDate()

/** In the southern hemisphere, the season is half a year later. */
const seasonOf = ({ id, latitude }: Resort) => {
  const { whole } = seededRandom(`season ${id}`)
  return latitude < 0
    ? { from: 608 + whole(0, 20), to: 920 + whole(0, 10) }
    : { from: 1112 + whole(0, 16), to: 320 + whole(0, 10) }
}

export const isInSeason = (resort: Resort, day: Date) => {
  const { from, to } = seasonOf(resort)
  const now = mark(day)
  return from < to ? now >= from && now <= to : now >= from || now <= to
}

const writers = ['en', 'zh-CN', 'de', 'ja', 'ko'].map(
  language => new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short' }),
)

export const seasonWords = (resort: Resort) => {
  const { from, to } = seasonOf(resort)
  const days = [from, to].map(day => new Date(2024, Math.floor(day / 100) - 1, day % 100))
  return writers.map(writer => days.map(day => writer.format(day)).join(' – ')) as unknown as Words
}

/** Tickets are sold this many days ahead. */
export const daysOnSale = 240
export const comingDays = () => Array.from({ length: daysOnSale }, (_, ahead) => addDays(today(), ahead))
