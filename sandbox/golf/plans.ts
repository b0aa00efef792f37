/*
 * Makes up the bookable plans of a golf course for any day, without storing them. Random choices
 * are seeded with the course and day, so asking again gives the same offers, prices and ids. An id
 * holds the course, the day and the position of the offer, which lets a plan be rebuilt from its
 * id alone. Only the state and the reason also depend on today's date.
 */
import { addDays, today } from '@/service/days'
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import { courseOf, courses, type Course } from './courses'
import { offers, type Offer } from './offers'
import { priceOn } from './prices'

/** One of a course's offers on one day, with its price in the currency of the course's country. */
export interface DayPlan {
  id: number
  course: Course
  day: Date
  offer: Offer
  price: number
  /** The original price of a special offer. */
  priceBefore?: number
  /**
   * Closed exactly when a reason is set; sold out and open plans have none.
   */
  state: 'open' | 'soldOut' | 'closed'
  /** Why it is closed. */
  reason?: Words
}

const oneDay = 86_400_000
/**
 * Ids count days from this local midnight, so moving it would make existing ids point to other
 * days.
 */
const firstDay = new Date(2025, 0, 1)
/**
 * Rounding absorbs the hour that a day gains or loses when the clocks change.
 */
const dayNumber = (day: Date) => Math.round((day.getTime() - firstDay.getTime()) / oneDay)
const daysAhead = (day: Date) => Math.round((day.getTime() - today().getTime()) / oneDay)

/** Positions in the table of offers, sorted by time of day. */
const chooseOffers = ({ id, offers: count, country }: Course) => {
  // The seed has no date in it, which keeps the choice the same every day. Ranks are drawn before
  // the filter, so leaving out an offer does not shift the ranks of the others.
  const { between } = seededRandom(`offers ${id}`)
  return (
    offers
      .map(({ pay }, position) => ({ pay, position, rank: between(0, 1) }))
      // Only Japan has bookings for groups: the app shows the amount due at the course in yen.
      .filter(({ pay }) => pay !== 'fee' || country.currency === 'JPY')
      .sort((one, other) => other.rank - one.rank)
      .slice(0, count)
      .map(({ position }) => position)
      .sort((one, other) => (offers[one]!.from < offers[other]!.from ? -1 : 1))
  )
}

/** A course has the same offers every day. */
const offersOf = new Map(courses.map(course => [course, chooseOffers(course)]))

const past: Words = [
  'This day is over',
  '该日期已过',
  'Dieser Tag ist vorbei',
  '終了した日付です',
  '지난 날짜입니다',
  'วันนี้ผ่านไปแล้ว',
  'Ce jour est passé',
  'Este día ya ha pasado',
  'Den dagen har passerat',
  'Deze dag is voorbij',
  'Ngày này đã qua',
  'Hari ini sudah berlalu',
  'Hari ini sudah lewat',
]
/**
 * Entries are told apart by position. The last two, Malay and Indonesian, read the same here but
 * both have to stay.
 */
const tooEarly: Words = [
  'Not yet on sale for this day',
  '该日期尚未开放预订',
  'Für diesen Tag noch nicht im Verkauf',
  'この日の予約はまだ受け付けていません',
  '아직 판매 전인 날짜입니다',
  'ยังไม่เปิดขายสำหรับวันนี้',
  'Pas encore en vente pour ce jour',
  'Aún no está a la venta para ese día',
  'Ännu inte till salu för den dagen',
  'Voor deze dag nog niet te koop',
  'Chưa mở bán cho ngày này',
  'Belum dijual untuk hari ini',
  'Belum dijual untuk hari ini',
]
const dayOff: Words = [
  'Closed for greenkeeping on this weekday',
  '每周养护日，球场休息',
  'An diesem Wochentag wegen Platzpflege geschlossen',
  'コース整備のため定休日',
  '코스 관리로 쉬는 요일입니다',
  'ปิดดูแลสนามในวันนี้ของสัปดาห์',
  'Fermé ce jour-là pour l’entretien du parcours',
  'Cerrado ese día de la semana por mantenimiento',
  'Stängt för banskötsel den veckodagen',
  'Die weekdag gesloten voor onderhoud',
  'Đóng cửa bảo dưỡng sân vào ngày này',
  'Ditutup pada hari ini untuk penyelenggaraan',
  'Tutup di hari ini untuk perawatan lapangan',
]
const reseeding: Words = [
  'Closed while the greens are reseeded',
  '果岭补种，暂停营业',
  'Wegen Neuansaat der Grüns geschlossen',
  'グリーン張り替えのため休業中',
  '그린 보수 공사로 휴장 중입니다',
  'ปิดเพื่อปลูกหญ้ากรีนใหม่',
  'Fermé pendant le regarnissage des greens',
  'Cerrado mientras se resiembran los greens',
  'Stängt medan greenerna sås om',
  'Gesloten tijdens het inzaaien van de greens',
  'Đóng cửa để gieo lại cỏ green',
  'Ditutup semasa green disemai semula',
  'Tutup selama green ditanami ulang',
]

const reasonToClose = ({ daysOnSale, closedOn, closedFor = 0 }: Course, day: Date, ahead: number) => {
  // Must come first: a day that is over has a negative distance, which is also below the default
  // closedFor of 0 and would be reported as reseeding.
  if (ahead < 0) return past
  if (ahead < closedFor) return reseeding
  // Today counts as the first day on sale, so with daysOnSale 30 the last bookable day is 29 days
  // ahead.
  if (ahead >= daysOnSale) return tooEarly
  return day.getDay() === closedOn ? dayOff : undefined
}

/** Weekends and good courses sell out first. */
const chanceToBeFull = ({ standing, fullFor = 0 }: Course, day: Date, ahead: number) =>
  ahead < fullFor ? 1 : (day.getDay() % 6 ? 0.05 : 0.18) * (0.5 + standing)

export const plansOn = (course: Course, day: Date): DayPlan[] => {
  const ahead = daysAhead(day)
  const reason = reasonToClose(course, day, ahead)
  const price = priceOn(course, day)
  // Course 1 on 11 January 2025, day 10, gives 10010, and the offer at position 3 gets id 100103.
  // This needs day numbers from 0 to 9,999 and at most ten offers in the table, or ids would run
  // into each other.
  const number = course.id * 10_000 + dayNumber(day)
  const { chance } = seededRandom(number)
  // With a standing of 0.8, a Saturday gives 0.18 × 1.3 = 0.234 and a Tuesday 0.05 × 1.3 = 0.065.
  const full = chanceToBeFull(course, day, ahead)
  return offersOf.get(course)!.map(position => {
    const offer = offers[position]!
    return {
      id: number * 10 + position,
      course,
      day,
      offer,
      price: price(offer.share),
      priceBefore: offer.before && price(offer.before),
      state: reason ? 'closed' : chance(full) ? 'soldOut' : 'open',
      reason,
    }
  })
}

export const planOf = (id: number | string) => {
  // Undoes the numbering of plansOn: 100103 becomes 10010, then course 1 and day 10.
  const key = Math.floor(Number(id) / 10)
  const course = courseOf(Math.floor(key / 10_000))
  // Comparing the whole id rejects positions that the course does not offer. An unknown course
  // gives undefined.
  return course && plansOn(course, addDays(firstDay, key % 10_000)).find(plan => plan.id === Number(id))
}

export interface DayPrice {
  day: Date
  price: number
}

/** The lowest price of each day that can still be booked. */
export const pricedDays = (course: Course, days: number): DayPrice[] =>
  Array.from({ length: Math.min(days, course.daysOnSale) }, (_, ahead) => addDays(today(), ahead)).flatMap(day => {
    const prices = plansOn(course, day)
      .filter(({ state }) => state === 'open')
      .map(({ price }) => price)
    // Days without an open plan are left out, as Math.min of nothing would be Infinity.
    return prices.length ? [{ day, price: Math.min(...prices) }] : []
  })
