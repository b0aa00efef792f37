import { addDays, dayText, today } from '@/service/days'
import type { WeatherDay } from '@/ski/resort'
import { weatherIcons } from '../marks'
import { seededRandom } from '../random.mjs'
import { weekdayIn } from './weekday'

/** On the mountain: about -7 °C in the middle of the winter, and 13 °C half a year later. */
const meanOn = (latitude: number, day: Date) => {
  const sinceWinter = day.getMonth() + day.getDate() / 31 - (latitude < 0 ? 6.5 : 0.5)
  return 3 - 10 * Math.cos((sinceWinter / 6) * Math.PI)
}

/** The forecast for a place, which is the same at each request. */
export const weatherAt = (latitude: number, longitude: number, language: string): WeatherDay[] =>
  Array.from({ length: 7 }, (_, ahead) => {
    const day = addDays(today(), ahead)
    const { between, whole, chance } = seededRandom(`weather ${latitude} ${longitude} ${dayText(day)}`)
    const mean = Math.round(meanOn(latitude, day) + between(-3, 3))
    const rain = chance(0.45) ? whole(1, 14) : 0
    return {
      date_str: dayText(day).slice(5),
      work_str: weekdayIn(language, day),
      weather_icon_url: weatherIcons,
      weather_icon: rain ? (mean < 2 ? 'snow' : 'cloud') : chance(0.5) ? 'sun' : 'fair',
      temp: mean + 1,
      temp_min: mean - whole(3, 6),
      temp_max: mean + whole(2, 5),
      wind_speed: Number(between(0.8, 7).toFixed(1)),
      rain,
    }
  })
