/*
 * Answers the requests of the car service with a driver, from keyword search to placing an order.
 * The handlers share one pattern: read the ids and dates of the request, refuse with a reason in
 * the caller's language if they make no sense, and otherwise leave the building of the records to
 * helpers. Looking things up is open to everyone, while submitting an order is wrapped in
 * `forMembers`.
 */
import type { CarOrder, CarServiceCommands } from '@/car-service/service'
import { addDays, dayText, daysBetween, readDay, today } from '@/service/days'
import { answerFor } from '../booking/listed'
import { forMembers, refuse, type Answers } from '../commands'
import { memberOf, noteViewed } from '../members'
import { placeOf } from '../places'
import { foundRegions } from '../places/search'
import { pricedDays } from '../priced-days'
import { matcher } from '../search-text'
import { sayIn } from '../words'
import { isAvailable, lowestPrice } from './cars'
import { takeRide } from './order/place-order'
import { dayCars, dayRoute, routeCard, routeInfo, tripCars, tripPrice } from './records'
import { readCars, readDays } from './ride'
import { cities, routeOf, routesIn, routeTexts } from './routes'
import { carReasons } from './words'

const maxPerDay = 12

/**
 * A known route wins over the region. Without one, the routes of all towns in the region are
 * taken, and an unknown region gives an empty list.
 */
const routesOf = ({ route_id, region_id }: { route_id?: string; region_id?: string }) => {
  const route = routeOf(route_id ?? '')
  return route ? [route] : (placeOf(region_id ?? '')?.towns ?? []).flatMap(({ id }) => routesIn(id))
}

export const carService: Answers<CarServiceCommands> = {
  CAR_KEYWORD_SEARCH: ({ keyword }, { language }) => {
    const [say, matches] = [sayIn(language), matcher(keyword)]
    return {
      succeed: 1,
      data: {
        place_list: foundRegions(keyword, say),
        route_list: routeTexts
          .filter(({ text }) => matches(text))
          .slice(0, 20)
          .map(({ route: { id, name } }) => ({ route_id: String(id), route_name: say(name) })),
      },
    }
  },
  ORDER_CAR_INFO: answerFor<CarOrder>('car'),
  GET_CAR_INDEX: (_, { language }) => {
    const say = sayIn(language)
    return {
      succeed: 1,
      data: cities.map(({ id, name }) => ({
        title: say(name),
        list: routesIn(id).map(route => routeCard(route, say)),
      })),
    }
  },
  GET_ROUTE_PRICE: ({ route_id }, caller) => {
    const route = routeOf(route_id)
    // The caller's currency is overridden, because route prices are in CNY. A day without a price
    // counts as 0, and so does every day of an unknown route.
    return {
      succeed: 1,
      data: pricedDays({ ...caller, currency: 'CNY' }, 365, day => (route && lowestPrice(route, day)) ?? 0),
    }
  },
  GET_ROUTE_INFO: ({ route_id, start_date }, caller) => {
    const [route, say, member] = [routeOf(route_id), sayIn(caller.language), memberOf(caller)]
    if (!route) return refuse(say(carReasons.noRoute))
    // Comes after the refusal, so that only routes that exist are noted.
    if (member) noteViewed(member, `CAR ${route.id}`)
    const day = readDay(start_date)
    // If the date cannot be read, the route is still described, but without cars.
    return { succeed: 1, data: { route_info: routeInfo(route, say), car_list: day ? dayCars(route, day, say) : [] } }
  },
  SEARCH_ROUTE_LIST: ({ start_date, end_date, ...where }, { language }) => {
    const [from, say] = [readDay(start_date) ?? today(), sayIn(language)]
    // Both ends count: the 3rd to the 5th gives 2 + 1 = 3 days. Without a readable end it is one
    // day, and an end before the start gives none.
    const count = daysBetween(from, readDay(end_date) ?? from) + 1
    const days = Array.from({ length: count }, (_, index) => addDays(from, index))
    const routes = routesOf(where)
    // Availability is checked before the cut to `maxPerDay`, so booked-out routes do not use up
    // places. Days left without a route are then dropped from the answer.
    const offered = days.map(day => [day, routes.filter(route => isAvailable(route, day))] as const)
    return {
      succeed: 1,
      data: Object.fromEntries(
        offered
          .filter(([, routes]) => routes.length)
          .map(([day, routes]) => [dayText(day), routes.slice(0, maxPerDay).map(route => dayRoute(route, day, say))]),
      ),
    }
  },
  SEARCH_CAR_LIST: (trip, { language }) => {
    const [days, say] = [readDays(trip), sayIn(language)]
    return days ? { succeed: 1, data: tripCars(days, say) } : refuse(say(carReasons.noRoute))
  },
  BEFORE_ORDER_DATA: ({ route_car_list, ...trip }, { language }) => {
    const [days, say] = [readDays(trip), sayIn(language)]
    const cars = days && readCars(days, route_car_list)
    // `cars` is also missing when `days` is, so the reason depends on `days` alone.
    if (!days || !cars) return refuse(say(carReasons[days ? 'noCar' : 'noRoute']))
    return { succeed: 1, data: tripPrice({ days, cars }, say) }
  },
  SUBMIT_ROUTE_CAR_ORDER: forMembers(takeRide),
}
