import type { CourseListFields } from '@/golf/list/course-search'
import { chosenPlayDate } from '@/golf/play-date'
import { chosenCarDay } from '@/car-service/chosen-day'
import { dayText, readDay, today, unpaddedDay } from '@/service/days'
import { chosenSkiDay } from '@/ski/chosen-day'
import { chosenPackageDay } from '@/travel/chosen-days'
import { isSameDay, type DayLook } from '@/ui/calendar/month-grid'
import { pickersPages } from './pages'
import { askPicker, type PricedDays } from './service'

export interface PriceQuery {
  id?: string
  name?: string
  seldate?: string
  data_list?: string
}

interface PricedDay {
  day: Date | undefined
  code: string
  price: string | number
}

interface PriceCalendar {
  prices: (query: PriceQuery) => Promise<PricedDay[]>
  /** Days without a price can be chosen too, and the choice so far is marked. */
  open?: boolean
  /** `below` is what the page that opened the calendar exposes. */
  handBack: (day: Date, below: Partial<CourseListFields>) => void
}

const courseDays = async ({ id = '0' }: PriceQuery) => {
  const { data } = await askPicker('COURSE_PRICE_LIST', { course_id: id })
  return (data?.combo_list ?? []).map(({ bdate, result, currency_code }) => ({
    day: readDay(dayText(new Date(Number(bdate) * 1000))),
    code: currency_code,
    price: result,
  }))
}

const ofTable = (table: PricedDays | undefined) =>
  Object.entries(table ?? {}).map(([text, { currency_code, price }]) => ({
    day: readDay(text),
    code: currency_code,
    price,
  }))

interface PackageDate {
  travel_date: string
  share_price: string | number
}

/** The package's page sends them month by month, filled up with empty ones. */
const packageDays = async ({ data_list = '[]' }: PriceQuery) =>
  (JSON.parse(data_list) as PackageDate[][])
    .flat(Infinity as 1)
    .map(({ travel_date, share_price }) => ({ day: readDay(travel_date), code: 'CNY', price: share_price }))

/** By address: one view, where its prices come from, and what is done with the day. */
export const priceCalendars: Record<string, PriceCalendar> = {
  [pickersPages.golfPriceDay.address]: {
    prices: courseDays,
    handBack: (day, { prevDateFun }) => {
      const date = unpaddedDay(day)
      prevDateFun?.({ date })
      chosenPlayDate.set(date)
    },
  },
  [pickersPages.skiPriceDay.address]: {
    prices: async ({ id = '0' }) => ofTable((await askPicker('GET_SKIING_DATE_PRICE', { skiing_id: id })).data),
    handBack: day => chosenSkiDay.set(dayText(day)),
  },
  [pickersPages.carPriceDay.address]: {
    prices: async ({ id = '0' }) => ofTable((await askPicker('GET_ROUTE_PRICE', { route_id: id })).data),
    handBack: day => chosenCarDay.set(dayText(day)),
  },
  [pickersPages.travelPriceDay.address]: {
    prices: packageDays,
    open: true,
    handBack: day => chosenPackageDay.set(dayText(day)),
  },
}

const monthOf = (day: Date) => day.getFullYear() * 12 + day.getMonth()

/** What each day shows. The lowest price of a month stands out; while prices are on their way, no day can be chosen. */
export const priceLook = (priced: PricedDay[], chosen?: Date, open = false) => {
  const now = today()
  const byDay = new Map<number, PricedDay>()
  const lowest = new Map<number, number>()
  for (const entry of priced) {
    if (!entry.day) continue
    byDay.set(+entry.day, entry)
    lowest.set(monthOf(entry.day), Math.min(Number(entry.price), lowest.get(monthOf(entry.day)) ?? Infinity))
  }
  return (day: Date): DayLook => {
    const found = byDay.get(+day)
    return {
      off: open ? day < now : !found,
      chosen: isSameDay(day, chosen),
      notes: found ? [found.code, String(found.price).split('.')[0]!] : ['', ''],
      best: Number(found?.price) === lowest.get(monthOf(day)),
    }
  }
}
