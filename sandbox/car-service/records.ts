/*
 * Converts routes, cars and rides into the fields and texts that the car service answers with.
 * Small helpers supply the fields that several answers share, and prices come from the same
 * functions in `cars` and `ride`, so that lists and totals agree. Callers pass `say`, which
 * decides the language.
 */
import type { DayCar, DayRoute, Package, RouteCard, RouteInfo, TripCar } from '@/car-service/route'
import type { TripCars, TripPrice } from '@/car-service/service'
import { dayText } from '@/service/days'
import { hundredths } from '@/service/money'
import { inVaryingFormat } from '../varying-format'
import { pictureAddress } from '../pictures/address'
import { placeLine } from '../places'
import { ratingOf } from '../reviews/generated'
import { plainPackages } from '../travel/catalogue'
import type { Say } from '../words'
import { carsOn, lowestPrice, priceOf, nextAvailableDay, type Car } from './cars'
import { carsFor, totalOf, type Ride, type RideDay } from './ride'
import { picturesOf, type Route } from './routes'
import { carRules } from './words'

/** Routes and cars as the service sends them, priced in CNY. */

const currency = 'CNY'

const about = (route: Route, say: Say) => ({
  route_id: String(route.id),
  route_name: say(route.name),
  route_addr: placeLine([route.town.name, route.town.within[0]!], say),
})

const ratingFields = ({ id }: Route) => {
  const { score, count } = ratingOf('route', id)
  return { score, eval_count: count }
}

/**
 * The price belongs to the route's next available day, which needn't be today.
 */
export const routeCard = (route: Route, say: Say): RouteCard =>
  inVaryingFormat(route.id, {
    ...about(route, say),
    ...ratingFields(route),
    route_img: picturesOf(route)[0]!,
    currency,
    price: lowestPrice(route, nextAvailableDay(route))!,
  })

/**
 * Up to three packages from the route's town, in catalogue order. A price of 0 is sent as an empty
 * text.
 */
const packagesAt = ({ town }: Route, say: Say): Package[] =>
  plainPackages
    .filter(({ place }) => place.id === town.id)
    .slice(0, 3)
    .map(({ id, name, subtitle, picture, price }) => ({
      activity_id: id,
      img: pictureAddress(picture),
      activity_name: say(name),
      subtitle: say(subtitle),
      play_ball_price: price || '',
    }))

/**
 * The `!` on `min_price` assumes that the route has a price on `day`, so callers should pass a day
 * on which it is available.
 */
export const dayRoute = (route: Route, day: Date, say: Say): DayRoute =>
  inVaryingFormat(route.id, {
    ...about(route, say),
    booking_date_str: dayText(day),
    eval_count: ratingFields(route).eval_count,
    route_explain: say(route.explain),
    route_img: picturesOf(route)[0]!,
    car_type: carsOn(route, day).map(({ name }) => say(name)),
    currency_code: currency,
    min_price: lowestPrice(route, day)!,
    recommend_list: packagesAt(route, say),
  })

/**
 * Sends the explanation as HTML and the whole picture list, where `dayRoute` sends plain text and
 * the first picture.
 */
export const routeInfo = (route: Route, say: Say): RouteInfo => ({
  ...about(route, say),
  score: ratingFields(route).score,
  route_explain: `<p>${say(route.explain)}</p>`,
  route_img: picturesOf(route),
  recommend_data: packagesAt(route, say),
})

const aboutCar = ({ id, name, people, luggage, pictures }: Car, say: Say) => ({
  route_car_id: String(id),
  car_title: say(name),
  people_num: people,
  res_num: luggage,
  img_list: pictures.map(pictureAddress),
})

/**
 * `price_sum` equals `price` here, because the answer covers one car on one day.
 */
export const dayCars = (route: Route, day: Date, say: Say): DayCar[] =>
  carsOn(route, day).map(car => {
    const price = priceOf(route, car, day)
    return { ...aboutCar(car, say), currency, price, price_sum: price }
  })

/**
 * Lists the cars that are free on all days. A car at 300 on the first day and 350 on the second
 * gets the `car_price_list` [300, 350] and the `price_sum` 650. At least one day is required, as
 * the first and last are read without a check.
 */
export const tripCars = (days: RideDay[], say: Say): TripCars => ({
  car_list: carsFor(days).map((car): TripCar => ({
    ...aboutCar(car, say),
    price_sum: totalOf({ days, cars: [{ car, count: 1 }] }),
    car_price_list: days.map(({ route, day }) => priceOf(route, car, day)),
  })),
  everyday_list: {
    days: days.length,
    place_name: say(days[0]!.route.town.name),
    start_date: dayText(days[0]!.day),
    end_date: dayText(days.at(-1)!.day),
    route_list: days.map(({ route }) => ({ route_name: say(route.name) })),
  },
})

/**
 * `real_price` is for one car on one day, while `price_all` includes counts and days: two cars at
 * 300 for one day show 300 and 600.
 */
export const tripPrice = (ride: Ride, say: Say): TripPrice => ({
  base_info: { car_rule: say(carRules.booking), car_rule_cancel: say(carRules.cancelling) },
  everyday_list: {
    price_list: ride.days.map(({ route, day }) => ({
      route_name: say(route.name),
      car_price_list: ride.cars.map(({ car, count }) => ({
        route_car_name: say(car.name),
        route_car_num: count,
        real_price: priceOf(route, car, day),
      })),
    })),
    price_all: hundredths(totalOf(ride)) / 100,
  },
})
