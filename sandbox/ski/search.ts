/*
 * Answers a resort search: it picks resorts by a single ID or by region, orders them, and turns
 * one page of them into list records. The same day is used for the sort price and for the records,
 * and it falls back to today if the booking date can't be read.
 */
import { readDay, today } from '@/service/days'
import type { ResortSearch } from '@/ski/service'
import type { Arrived } from '../commands'
import type { Customer } from '../customer'
import { pageOf } from '../paging'
import { placeOf } from '../places'
import { listedResort, ratingOf } from './records'
import { resortOf, resorts, type Resort } from './resorts'
import { lowestOn } from './tickets'

const found = ({ region_id, skiing_id }: Arrived<ResortSearch>) => {
  if (skiing_id) return [resortOf(skiing_id) ?? []].flat()
  const towns = new Set(placeOf(region_id)?.towns.map(({ id }) => id))
  return resorts.filter(({ town }) => towns.has(town.id))
}

/** Sorts by a figure that is calculated once for each resort. Resorts without one come last. */
const sorted = (all: Resort[], figureOf: (resort: Resort) => number, order: string) => {
  const figures = new Map(all.map(resort => [resort, figureOf(resort)]))
  const direction = order === 'desc' ? -1 : 1
  // `sort` works in place. The array comes from `found`, which makes a new one each time, so the
  // shared `resorts` keep their order.
  return all.sort((one, other) => {
    const [first, second] = [figures.get(one)!, figures.get(other)!]
    // With 0 on one side, the direction is left out: 0 against 300 gives 300, so the 0 goes last
    // in both orders.
    return first && second ? direction * (first - second) : second - first
  })
}

export const searchResorts = (asked: Arrived<ResortSearch>, customer: Customer) => {
  const day = readDay(asked.booking_date) ?? today()
  const [{ sort_name, sort_order }] = asked.sort_param_list
  const figures: Record<string, (resort: Resort) => number> = {
    prcie: resort => lowestOn(resort, day),
    skiing_score: resort => ratingOf(resort).score,
  }
  // A `sort_name` without an entry in `figures` sorts by ID.
  const all = sorted(found(asked), figures[sort_name] ?? (({ id }) => id), sort_order)
  const { page_number, page_size } = asked.page_param
  return {
    skiing_total: all.length,
    skiing_list: pageOf(all, String(page_number), String(page_size)).map(resort => listedResort(resort, day, customer)),
  }
}
