import { dayText, today } from '@/service/days'
import { seededRandom } from '../random.mjs'
import { isWeekend } from '../priced-days'
import { resortOf, type Resort } from './resorts'
import { comingDays, isInSeason } from './season'
import { ticketKinds, type TicketKind } from './ticket-kinds'

/** A ticket for one resort and day. Prices are in CNY. */
export interface Ticket {
  /** Identifies the price, which is different for each day. */
  id: number
  plan: number
  resort: Resort
  kind: TicketKind
  day: Date
  price: number
  soldOut: boolean
}

/** Some resorts only sell tickets on site. */
const sellsOnline = ({ id }: Resort) => id % 16 !== 15

const dayNumber = (day: Date) => Math.round(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / 86_400_000)
const dayOfNumber = (number: number) => {
  const day = new Date(number * 86_400_000)
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
}
const days = 100_000

/** Christmas, and the weeks around the Chinese new year. */
const isBusy = (day: Date) => {
  const [month, date] = [day.getMonth(), day.getDate()]
  return (month === 11 && date > 22) || (month === 0 && date < 4) || (month === 1 && date < 21)
}

const priceOn = ({ id }: Resort, { priceFactor }: TicketKind, day: Date) => {
  const plain = seededRandom(`ticket ${id}`).whole(21, 58) * 10
  const price = Math.round((plain * priceFactor * (isWeekend(day) ? 1.25 : 1) * (isBusy(day) ? 1.2 : 1)) / 10) * 10
  return id % 3 ? price : price - 0.1
}

/** Also outside the season. */
export const ticketOn = (resort: Resort, index: number, day: Date): Ticket => {
  const plan = resort.id * 10 + index
  const kind = ticketKinds[index]!
  return {
    id: plan * days + dayNumber(day),
    plan,
    resort,
    kind,
    day,
    price: priceOn(resort, kind, day),
    soldOut: seededRandom(`sold ${plan} ${dayText(day)}`).chance(isWeekend(day) ? 0.15 : 0.04),
  }
}

const isOffered = (resort: Resort, day: Date) => day >= today() && sellsOnline(resort) && isInSeason(resort, day)

const ticketsOn = (resort: Resort, day: Date) =>
  isOffered(resort, day)
    ? ticketKinds.flatMap(({ every }, index) => (resort.id % every ? [] : ticketOn(resort, index, day)))
    : []

export const openTickets = (resort: Resort, day: Date) => ticketsOn(resort, day).filter(({ soldOut }) => !soldOut)

/** 0 if no tickets are available. */
export const lowestOn = (resort: Resort, day: Date) => {
  const prices = openTickets(resort, day).map(({ price }) => price)
  return prices.length ? Math.min(...prices) : 0
}

export const bookableDays = (resort: Resort) => comingDays().filter(day => lowestOn(resort, day)).length

/** Finds a ticket by the identifier of its price. */
export const ticketOf = (id: number | string) => {
  const [plan, day] = [Math.floor(Number(id) / days), dayOfNumber(Number(id) % days)]
  const resort = resortOf(Math.floor(plan / 10))
  return resort && ticketsOn(resort, day).find(ticket => ticket.plan === plan)
}
