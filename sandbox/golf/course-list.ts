/*
 * Finds the courses that match a search and sorts them. findCourses picks the candidates, then
 * searchCourses attaches the day's plans, drops courses that the filters leave without any, and
 * works out a price in CNY. That common currency lets price bands and price sorting compare
 * courses from different countries.
 */
import type { CourseSearch, SortCode } from '@/golf/service'
import { readDay, today } from '@/service/days'
import type { Arrived } from '../commands'
import { convert } from '../money'
import { courses, type Course } from './courses'
import { plansOn, type DayPlan } from './plans'
import { coursesIn, coursesNamed, coursesNear, type Found } from './search'

export interface Listed extends Found {
  plans: DayPlan[]
  /** The lowest bookable price, in CNY. */
  price?: number
}

type Search = Arrived<CourseSearch>

/** In metres. */
const defaultRadius = 150_000

const findCourses = ({ latitude, longitude, distance, region, keyword }: Search): Found[] => {
  // Coordinates win over region and keyword, which are then ignored. A distance that is missing,
  // zero or not a number falls back to the default radius.
  if (latitude && longitude)
    return coursesNear({ latitude: Number(latitude), longitude: Number(longitude) }, Number(distance) || defaultRadius)
  const found = region ? coursesIn(region) : keyword ? coursesNamed(keyword) : courses
  return found.map(course => ({ course }))
}

const inYuan = ({ price, course }: DayPlan) => convert(price, course.country.currency, 'CNY')

/** Lower bounds of the price bands 1 to 4. */
const bands = [0, 500, 800, 1200, Infinity]

const filtersOf = ({ playTime, price, payType }: Search) => {
  const filters: ((plan: DayPlan) => boolean)[] = []
  // Compares times as text, which works for two-digit hours: 09:30 sorts before 12:00. Value 1
  // keeps starts before noon, other non-zero numbers keep noon and later.
  if (Number(playTime)) filters.push(({ offer }) => offer.from < '12:00' === (playTime === '1'))
  // Band 2 keeps prices from 500 up to but not including 800, so a price on a boundary belongs to
  // the higher band.
  if (Number(price))
    filters.push(plan => inYuan(plan) >= bands[Number(price) - 1]! && inYuan(plan) < bands[Number(price)]!)
  if (Number(payType)) filters.push(({ offer }) => ['ahead', 'partly'].includes(offer.pay) === (payType === '1'))
  return filters
}

export const isRecommended = ({ score, reviews }: Course) => score >= 4.5 && reviews > 150

/**
 * Adding 10 keeps the logarithm finite without reviews. A score of 4.8 from 1236 reviews gives
 * about 14.9 and beats 4.9 from 954, about 14.6.
 */
const appeal = ({ score, reviews }: Course) => score * Math.log10(reviews + 10)

/** Courses without a price come last. */
const orders: Record<SortCode, (one: Listed, other: Listed) => number> = {
  DEFAULT: (one, other) =>
    Number(isRecommended(other.course)) - Number(isRecommended(one.course)) ||
    appeal(other.course) - appeal(one.course),
  // Two courses without a price give Infinity minus Infinity, which is NaN; the final 0 makes them
  // a tie.
  PRICE_ASC: (one, other) => (one.price ?? Infinity) - (other.price ?? Infinity) || 0,
  PRICE_DESC: (one, other) => (other.price ?? 0) - (one.price ?? 0),
  GENERANCE_EVAL: (one, other) => other.course.score - one.course.score || other.course.reviews - one.course.reviews,
  DISTANCE_ASC: (one, other) => (one.metres ?? 0) - (other.metres ?? 0),
  DISTANCE_DESC: (one, other) => (other.metres ?? 0) - (one.metres ?? 0),
}

/** The courses found, each with the day's plans that pass the filters. */
export const searchCourses = (search: Search): Listed[] => {
  const day = readDay(search.playDate) ?? today()
  const filters = filtersOf(search)
  return findCourses(search)
    .flatMap(found => {
      const plans = plansOn(found.course, day).filter(
        plan => filters.every(passes => passes(plan)) && (!filters.length || plan.state !== 'closed'),
      )
      // Without filters, a course with no plans stays in the list, just without a price.
      if (filters.length && !plans.length) return []
      // Only open plans set the price, though plans in other states can still be listed.
      const prices = plans.filter(({ state }) => state === 'open').map(inYuan)
      return [{ ...found, plans, price: prices.length ? Math.min(...prices) : undefined }]
    })
    .sort(orders[search.orderBy as SortCode] ?? orders.DEFAULT)
}
