/*
 * Builds the list of items that go with a theme, one kind of item per call. The theme's filter
 * selects holidays first. Kinds 1 and 2 return those holidays, split into ordinary ones and flash
 * sales, while kinds 3 to 5 use just their towns to choose golf courses, ski resorts or hotels.
 * Paging is passed in by the caller and runs after the choice but before the records are built.
 */
import type { Related } from '@/travel/search/service'
import type { Customer } from '../customer'
import { lowestPrice } from '../golf/course-detail'
import { courses, type Course } from '../golf/courses'
import { coverOf } from '../golf/pictures'
import { addressOf } from '../hotels/facts'
import { hotels, type Hotel } from '../hotels/hotels'
import { pictureAddress } from '../pictures/address'
import { seededRandom } from '../random.mjs'
import { placeLine, type Place } from '../places'
import { resorts, type Resort } from '../ski/resorts'
import { secondsLeft, type FlashSale, type Holiday } from './catalogue'
import { holidaysOf } from './search'
import type { Theme } from './themes'

/** Items related to a theme: its holidays, and courses, resorts and hotels in the same towns. */

const where = ({ name, within }: Place, { say }: Customer) => placeLine([name, ...within.slice(-1)], say)

const holidayRecord = ({ id, kind, picture, name, subtitle, price }: Holiday, { say }: Customer): Related => ({
  id,
  combo_type: kind,
  img: pictureAddress(picture),
  title: say(name),
  vice_title: say(subtitle),
  price,
})

const saleRecord = (sale: FlashSale, customer: Customer): Related => ({
  id: sale.id,
  img: pictureAddress(sale.picture),
  title: customer.say(sale.name),
  area_title: where(sale.place, customer),
  price: sale.price,
  original_price: sale.priceBefore,
  surplus_time: secondsLeft(sale),
})

const courseRecord = (course: Course, customer: Customer): Related => {
  // A missing or zero price becomes null below, not an object with a currency and no amount.
  const price = lowestPrice(course, customer)
  return {
    id: course.id,
    img: coverOf(course),
    area_title: customer.say(course.town.name),
    title: customer.say(course.name),
    score: course.score,
    review_num: course.reviews,
    price: price ? { currency_code: customer.currency, prepay_price: price } : null,
  }
}

const resortRecord = (resort: Resort, customer: Customer): Related => {
  // The seed contains the resort's ID, so a resort keeps its score and number of reviews from one
  // request to the next. Swapping the two draws would change both values.
  const { between, whole } = seededRandom(`liked ${resort.id}`)
  return {
    id: resort.id,
    img: pictureAddress(`ski-${resort.id}`),
    area_title: where(resort.town, customer),
    title: customer.say(resort.name),
    score: Number(between(3.9, 5).toFixed(1)),
    review_num: whole(8, 480),
    price: null,
  }
}

/**
 * The field title_en takes the first wording of the name, whatever language the customer uses.
 */
const hotelRecord = (hotel: Hotel, { say }: Customer): Related => ({
  id: hotel.id,
  img: pictureAddress(`hotel-${hotel.id}`),
  title: say(hotel.name),
  title_en: hotel.name[0],
  address: say(addressOf(hotel)),
  star_rating: hotel.stars,
  price: hotel.price,
})

/** Picks one item per town. */
const onePerTown = <Item>(items: Item[], townOf: (item: Item) => { id: number }, towns: Set<number>) => {
  // Works on a copy, because the filter below empties the set as it goes.
  const remaining = new Set(towns)
  // Set.delete returns true just once per ID, so the first item of a wanted town passes and later
  // ones fail, as do items in other towns. With towns 1 and 2 and items in towns 1, 1, 3, 2, the
  // first and the last item remain.
  return items.filter(item => remaining.delete(townOf(item).id))
}

/** Cuts a page out of a list before its records are built. */
type TakePage = <Item>(items: Item[]) => Item[]

export const relatedTo = (theme: Theme, kind: string, takePage: TakePage, customer: Customer): Related[] => {
  const found = holidaysOf(theme.has)
  const towns = new Set(found.map(({ place }) => place.id))
  // A type guard, so that filtering with it in case '2' yields the FlashSale items that saleRecord
  // needs.
  const isSale = (holiday: Holiday): holiday is FlashSale => holiday.kind === 'LIMIT_COMBO'
  switch (kind) {
    case '1':
      return takePage(found.filter(holiday => !isSale(holiday))).map(holiday => holidayRecord(holiday, customer))
    case '2':
      return takePage(found.filter(isSale)).map(sale => saleRecord(sale, customer))
    case '3':
      return takePage(onePerTown(courses, ({ town }) => town, towns)).map(course => courseRecord(course, customer))
    case '4':
      return takePage(onePerTown(resorts, ({ town }) => town, towns)).map(resort => resortRecord(resort, customer))
    case '5':
      return takePage(onePerTown(hotels, ({ town }) => town, towns)).map(hotel => hotelRecord(hotel, customer))
    default:
      // An unknown kind gives an empty list, not an error.
      return []
  }
}
