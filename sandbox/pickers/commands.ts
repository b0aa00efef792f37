import type { PickerCommands } from '@/pickers/service'
import { addDays, dayText, secondsOf, today } from '@/service/days'
import type { Answers, Caller } from '../commands'
import { customerOf } from '../customer'
import { courseOf } from '../golf/courses'
import { pricedDays } from '../golf/plans'
import { noSuchCourse } from '../golf/unknown'
import { convert } from '../money'
import { areaTree } from './area-tree'
import { countriesIn, popularCountriesIn } from './country-names'

const skiMonths = [0, 1, 2, 3, 10, 11]

/** A price for each of the coming days on which a thing is sold. */
const pricedTable = (caller: Caller, days: number, priceOn: (day: Date) => number) => {
  const { currency } = customerOf(caller)
  const priced = Array.from({ length: days }, (_, ahead) => addDays(today(), ahead)).flatMap(day => {
    const price = priceOn(day)
    return price
      ? [[dayText(day), { currency_code: currency, price: convert(price, 'CNY', currency).toFixed(2) }] as const]
      : []
  })
  return { succeed: 1, data: Object.fromEntries(priced) }
}

const isWeekend = (day: Date) => day.getDay() % 6 === 0

export const pickers: Answers<PickerCommands> = {
  COURSE_PRICE_LIST: ({ course_id }, caller) => {
    const course = courseOf(course_id)
    if (!course) return noSuchCourse(caller)
    const { currency } = customerOf(caller)
    return {
      succeed: 1,
      data: {
        combo_list: pricedDays(course, course.daysOnSale).map(({ day, price }) => ({
          bdate: secondsOf(day),
          result: convert(price, course.country.currency, currency).toFixed(2),
          currency_code: currency,
        })),
      },
    }
  },
  GET_SKIING_DATE_PRICE: ({ skiing_id }, caller) =>
    pricedTable(caller, 240, day =>
      skiMonths.includes(day.getMonth()) ? 260.5 + (Number(skiing_id) % 12) * 25 + (isWeekend(day) ? 120 : 0) : 0,
    ),
  GET_ROUTE_PRICE: ({ route_id }, caller) =>
    pricedTable(caller, 120, day => 180 + (Number(route_id) % 9) * 30 + (isWeekend(day) ? 40 : 0)),
  GET_COUNTRY_PHONE_CODE: (_, { language }) => ({
    succeed: 1,
    data: { hot_country_list: popularCountriesIn(language), phone_code_list: countriesIn(language) },
  }),
  GET_AREA_DATA: () => ({ succeed: 1, data: areaTree }),
}
