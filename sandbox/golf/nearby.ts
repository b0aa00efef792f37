/*
 * Finds hotels and car routes in the town of a course or another site. The site's id decides how
 * many hotels it has and whether it offers cars, so the answers stay the same from call to call.
 */
import type { CarRoute, NearbyHotel } from '@/golf/course'
import { isAvailable, lowestPrice } from '../car-service/cars'
import { picturesOf, routesIn } from '../car-service/routes'
import type { Customer } from '../customer'
import { hotelsIn } from '../hotels/hotels'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'

/** A course, or something else near a town. */
interface Site {
  id: number
  town: { id: number }
}

/** Up to five, and none for one course in six. */
const hotelsOf = ({ town, id }: Site) => hotelsIn(town.id).slice(0, (id * 5) % 6)

/**
 * Uses the same cut as nearbyHotels, so both agree: id 5 allows 25 % 6 = 1 hotel, id 6 allows
 * none.
 */
export const hasHotels = (site: Site) => hotelsOf(site).length > 0

export const nearbyHotels = (site: Site, { say, currency }: Customer): NearbyHotel[] =>
  hotelsOf(site).map(({ id, name, score, stars, price }) => ({
    hotel_id: id,
    img_url: pictureAddress(`hotel-${id}`),
    hotel_score: score.toFixed(1),
    hotel_name: say(name),
    star_rating: stars,
    currency_code: currency,
    reference_price: Math.round(convert(price, 'CNY', currency)),
  }))

/**
 * True for ids that end in 0, 1, 2, 5, 6 or 7. It doesn't look at the routes, so carRoutes can
 * still be empty.
 */
export const hasCar = ({ id }: Site) => id % 5 < 3

/** With the same prices as the routes' own pages. */
export const carRoutes = (course: Site, day: Date, { say }: Customer): CarRoute[] =>
  hasCar(course)
    ? routesIn(course.town.id)
        .filter(route => isAvailable(route, day))
        .slice(0, 2)
        .map(route => ({
          route_id: route.id,
          route_img: picturesOf(route)[0]!,
          route_name: say(route.name),
          currency: 'CNY',
          price: lowestPrice(route, day)!,
        }))
    : []
