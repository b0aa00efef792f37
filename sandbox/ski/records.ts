/*
 * Builds the records that the resort list, the detail page and the order preview send, from a
 * resort, a day and a customer. Generated facts, tickets, reviews, hotels and travel offers come
 * together here, and texts are put into the customer's language on the way. Small helpers such as
 * named, planRecord and offersNear are shared, so that a resort looks the same in the list and on
 * its own page. Tickets, hotels and offers are all requested in yuan.
 */
import type { ListedResort, ResortDetail, SkiPlan } from '@/ski/resort'
import type { HotResort } from '@/ski/service'
import type { Customer } from '../customer'
import { hasCar, hasHotels, nearbyHotels } from '../golf/nearby'
import { offerRecords } from '../golf/travel-offers'
import { inVaryingFormat } from '../varying-format'
import { serviceIcon } from '../marks'
import { pictureAddress } from '../pictures/address'
import { seededRandom } from '../random.mjs'
import { placeLine } from '../places'
import { ratingOf as generatedRating, otherReviews } from '../reviews/generated'
import { skiPackages, skiSales, type FlashSale, type Holiday } from '../travel/catalogue'
import type { Say } from '../words'
import { cancelRules } from './cancel-rules'
import { figuresOf, facilitiesOf, slopeInfo } from './facts'
import type { Resort } from './resorts'
import { seasonWords } from './season'
import { howToUse, inTicket } from './ticket-kinds'
import { bookableDays, lowestOn, openTickets, type Ticket } from './tickets'
import { introductionOf, shortIntroductionOf, directionsTo } from './introductions'

/** Tickets, and the offers beside them, are priced in CNY for all customers. */
const inYuan = (customer: Customer): Customer => ({ ...customer, currency: 'CNY' })

/**
 * Uses the same key, the word resort and the id, as featuredReviews, so score and reviews belong
 * to the same resort.
 */
export const ratingOf = ({ id }: Resort) => generatedRating('resort', id)

const coverOf = ({ id }: Resort) => pictureAddress(`ski-${id}`)

/**
 * The name of each icon is looked up in inTicket, so a service added to a ticket kind needs an
 * entry there.
 */
export const iconsOf = ({ kind }: Ticket, say: Say) =>
  kind.services.map(icon => ({ image: serviceIcon(icon), name: say(inTicket[icon]) }))

const cancelTypes = { REFUSE_CANCEL: '1', CONDITION_CANCEL: '2', FREE_CANCEL: '3' }

/** Short tickets have no introduction. */
export const introOf = ({ kind }: Ticket, say: Say) => (kind.services.includes('locker') ? say(howToUse) : '')

/**
 * Describes one ticket as a plan. The list, the detail page and the order preview all use it, so a
 * change of a field shows in all three.
 */
export const planRecord = (ticket: Ticket, say: Say): SkiPlan => ({
  skiing_id: ticket.resort.id,
  skiing_plan_id: ticket.plan,
  price_id: ticket.id,
  plan_name: say(ticket.kind.name),
  plan_options_icon: iconsOf(ticket, say),
  plan_options_str: ticket.kind.hours,
  booking_intro: introOf(ticket, say),
  cancel_type: cancelTypes[ticket.kind.cancel],
  cancel_rule: say(cancelRules[ticket.kind.cancel]),
  price_type: '1',
  show_price: ticket.price,
})

/**
 * Towns repeat every 20 resorts, so resorts 5, 25, 45 and 65 share one. Packages appear at 5 and
 * 45, where id % 40 is 5, and sales at 45 and 65, which are above 40. Resort 25 shows neither.
 */
const offersNear = ({ id, town }: Resort, customer: Customer) => {
  const { packageRecord, saleRecord } = offerRecords(inYuan(customer), true)
  const here = ({ place }: Holiday) => place.id === town.id
  // show_price has to come after the spread, or the value from saleRecord would replace the price
  // before the sale.
  const sale = (offer: FlashSale) => ({ ...saleRecord(offer), show_price: offer.priceBefore })
  // Resorts alternate, or all resorts of a town would show the same offers.
  return {
    trip_list: id % 40 < 20 ? skiPackages.filter(here).map(packageRecord) : [],
    limit_discount_list: id > 40 ? skiSales.filter(here).map(sale) : [],
  }
}

const named = (resort: Resort, say: Say) => ({
  skiing_id: resort.id,
  skiing_name: say(resort.name),
  skiing_name_en: resort.name[0],
  longitude: resort.longitude.toFixed(5),
  latitude: resort.latitude.toFixed(5),
})

/**
 * The day decides the plans and the lowest price; the bookable days and the season text depend on
 * the resort alone.
 */
export const listedResort = (resort: Resort, day: Date, customer: Customer): ListedResort => {
  const { say } = customer
  const [{ score, count }, figures] = [ratingOf(resort), figuresOf(resort)]
  return inVaryingFormat(resort.id, {
    ...named(resort, say),
    image: coverOf(resort),
    skiing_score: score,
    skiing_review_count: count,
    other_info: {
      number_of_slopes: figures.slopes,
      ski_length: `${figures.longest} km`,
      number_of_cables: figures.liftCount,
      maximum_slope: `${figures.steepest}°`,
    },
    have_nearby_hotel: hasHotels(resort),
    have_car_route: hasCar(resort),
    plan_list: openTickets(resort, day).map(ticket => planRecord(ticket, say)),
    days_of_setting_price: bookableDays(resort),
    open_skiing_date_explain: say(seasonWords(resort)),
    low_price: lowestOn(resort, day),
    currency_code: 'CNY',
    ...offersNear(resort, customer),
  })
}

/**
 * Needs only a language, not a customer, because it contains no prices. The order preview also
 * takes its image from here.
 */
export const hotResort = (resort: Resort, say: Say): HotResort => ({
  skiing_id: resort.id,
  image: coverOf(resort),
  skiing_name: say(resort.name),
  skiing_info: say(shortIntroductionOf(resort)),
})

const picturesOf = ({ id, town }: Resort) => {
  // Seeded with the id, so the gallery of a resort stays the same on each call.
  const more = seededRandom(`pictures ${id}`).whole(1, 6)
  // The first picture is the cover. Steps of 100 exceed the 70 resort ids, so no picture is the
  // cover of another resort: with three pictures, resort 7 shows ski-7, ski-107 and ski-207,
  // followed by one of food and one of the town.
  return [
    ...Array.from({ length: more }, (_, index) => pictureAddress(`ski-${id + index * 100}`)),
    ...(more > 2 ? [pictureAddress(`food-${id}`), pictureAddress(`town-${town.id}`)] : []),
  ]
}

/** The best reviews, without duplicate texts. */
const featuredReviews = ({ id }: Resort) =>
  [...new Map(otherReviews('resort', id).map(review => [review.text, review])).values()]
    .sort((one, other) => Number(other.overall) - Number(one.overall))
    .slice(0, 6)

/**
 * The plans depend on the day, the favourite mark on the member; for a guest the optional chain
 * gives undefined and the mark is 0. Of reviews with the same text the last one is kept, then the
 * six with the highest rating are shown.
 */
export const resortDetail = (resort: Resort, day: Date, customer: Customer): ResortDetail => {
  const { say, member } = customer
  // Used twice: in full as the introduction, and as the text for sharing. For the latter, tags are
  // replaced by spaces so that the paragraphs do not run together, and the text is cut to 80
  // characters.
  const introduction = say(introductionOf(resort))
  return inVaryingFormat(resort.id, {
    ...named(resort, say),
    skiing_score: ratingOf(resort).score,
    image: coverOf(resort),
    media_list: picturesOf(resort),
    full_address: placeLine([resort.town.name, ...resort.town.within], say),
    open_skiing_date_explain: say(seasonWords(resort)),
    open_skiing_time_explain: '08:30–16:30',
    skiing_traffic: say(directionsTo(resort)),
    skiing_info: introduction,
    plan_list: openTickets(resort, day).map(ticket => planRecord(ticket, say)),
    nearby_hotel_list: nearbyHotels(resort, inYuan(customer)),
    eval_list: featuredReviews(resort).map(({ avatar, author, overall, text }) => ({
      avatar,
      nick_name: author,
      rating_overall: overall,
      content: text,
    })),
    is_collection: member?.favourites.has(`SKIING ${resort.id}`) ? 1 : 0,
    share: {
      url: `/vantoro_wap/skiing/${resort.id}`,
      content: introduction
        .replace(/<[^>]+>/g, ' ')
        .trim()
        .slice(0, 80),
    },
    ski_info: slopeInfo(resort),
    ...facilitiesOf(resort, say),
    ...offersNear(resort, customer),
  })
}
