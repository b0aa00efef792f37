/*
 * Translates holidays and parties into the records that the app reads. `packageRecord` describes a
 * package before anybody has chosen a day, and `offerRecord` lists what one party can choose:
 * rooms by hotel, tee times by course, and services. Texts pass through `say` for the customer's
 * language. Amounts need care: the party's price and the cost of rooms are in hundredths and are
 * divided by 100, while prices of holidays, gifts and optional services are already in whole
 * units.
 */
import { dayText } from '@/service/days'
import type { GolfPackage, OptionalService, PackageOffer } from '@/travel/golf-package/service'
import { addressOf as addressOfCourse } from '../../golf/course-record'
import { addressOf as addressOfHotel } from '../../hotels/facts'
import { roomsOf } from '../../hotels/rooms'
import { serviceIcon } from '../../marks'
import { pictureAddress } from '../../pictures/address'
import type { Say } from '../../words'
import { numberOf, type Holiday } from '../catalogue'
import { costOfRooms } from './customised'
import { gifts } from './extras'
import { departures, type Optional, type Party, type Round, type Stay } from './party'
import { programme } from './programme'
import { costs, features, notice, policy, procedure } from './texts'

/**
 * `browse_num` is derived from the id, so it stays the same between calls: id 100 gives 5300 %
 * 4000 = 1300. The two texts at the end depend on the id as well: package 8 has no `book_process`,
 * package 10 no `clause_explain`, and package 20 neither of them.
 */
export const packageRecord = (holiday: Holiday, say: Say): GolfPackage => ({
  travel_info: {
    title: say(holiday.name),
    travel_sn: numberOf(holiday),
    browse_num: (holiday.id * 53) % 4000,
    lowest_price: holiday.price.toFixed(2),
    image: pictureAddress(holiday.picture),
    recom_reason: say(features),
    product_detail: programme(holiday, say),
    cost_explain: say(costs),
    book_notice: say(notice),
    // Some packages lack these texts.
    book_process: holiday.id % 4 ? say(procedure) : '',
    clause_explain: holiday.id % 5 ? say(policy) : '',
  },
  img_list: holiday.pictures.map(picture => ({ img: pictureAddress(picture) })),
  data_list: departures(holiday).map(({ day, price }) => ({ travel_date: dayText(day), share_price: price })),
})

/**
 * Cuts the first five characters off the day text, which leaves month and day without the year.
 */
const monthAndDay = (day: Date) => dayText(day).slice(5)

/** The cheapest double room. */
export const roomOf = ({ hotel }: Stay) => roomsOf(hotel)[0]!

/**
 * Returns a function for `map`, with party and language fixed. `room_num_price` has an entry for
 * each allowed number of rooms, from `minRooms` up to one room per person. Three people who need
 * at least two rooms get the keys 2 and 3. `party.people` must not be below `minRooms`, or the
 * list of prices would lack the minimum itself.
 */
const stayRecord = (party: Party, say: Say) => (stay: Stay) => ({
  travel_hotel_id: stay.id,
  city: say(stay.hotel.town.name),
  check_date_m: monthAndDay(stay.from),
  check_out_date_m: monthAndDay(stay.to),
  hotel_name: say(stay.hotel.name),
  address: say(addressOfHotel(stay.hotel)),
  image: pictureAddress(`hotel-${stay.hotel.id}`),
  room_name: say(roomOf(stay).name),
  bed_type: say(roomOf(stay).beds),
  is_breakfast: 1,
  room_num_min: party.minRooms,
  room_num_max: party.people,
  room_num_price: Object.fromEntries(
    Array.from({ length: party.people - party.minRooms + 1 }, (_, more) => party.minRooms + more).map(count => [
      count,
      costOfRooms(party, stay.room, count) / 100,
    ]),
  ),
})

/**
 * Also made for `map`. A tee time has no id of its own: `time_name` and `time` carry the same
 * text, and the tests send `time_name` back as the choice.
 */
const roundRecord = (say: Say) => (round: Round) => ({
  travel_course_id: round.id,
  city_name: say(round.course.town.name),
  play_num: 1,
  play_date_m: monthAndDay(round.day),
  course_name: say(round.course.name),
  address_detail: addressOfCourse(round.course, say),
  image: pictureAddress(`golf-${round.course.town.land}-${round.course.cover}`),
  service_content_img_arr_pc: ['flag', 'caddie', 'cart'].map(serviceIcon),
  tee_time: round.times.map(time => ({ time_name: time, time })),
})

/**
 * The part that products and outings share; `offerRecord` adds the id under a different field name
 * for each. A service is taken for the whole party or not at all: at a price of 80 for three
 * people, `unit_price` is "80.00" and `selected` is 3 or 0.
 */
const optionalRecord = ({ people }: Party, { kind, name, price, taken }: Optional, say: Say): OptionalService => ({
  type_name: say(kind),
  service_name: say(name),
  unit_count: people,
  total_unit: people,
  unit_price: price.toFixed(2),
  selected: taken ? people : 0,
})

/** For some packages, staff agree on the final price by phone. */
export const isPricedByPhone = ({ id }: Holiday) => id % 6 === 5

/** All options of a package. */
export const offerRecord = (party: Party, say: Say): PackageOffer => ({
  travel_info: {
    title: say(party.holiday.name),
    travel_sn: numberOf(party.holiday),
    price_type: isPricedByPhone(party.holiday) ? 1 : 2,
  },
  num: party.people,
  travel_date: dayText(party.day),
  total_price: (party.price / 100).toFixed(2),
  hotel_list: { hotel: party.stays.map(stayRecord(party, say)) },
  course_list: party.rounds.map(roundRecord(say)),
  service_arr: {
    give: gifts.map(({ kind, name, price }) => ({
      type_name: say(kind),
      service_name: say(name),
      unit_count: party.people,
      total_price: price * party.people,
    })),
    product: party.products.map(extra => ({
      ...optionalRecord(party, extra, say),
      travel_service_id: extra.id,
      total_price: (extra.price * party.people).toFixed(2),
      add_time: 0,
    })),
  },
  service_city: party.towns.map(({ place, outings }) => ({
    city_name: say(place.name),
    service_list: outings.map(extra => ({ ...optionalRecord(party, extra, say), city_id: extra.id })),
  })),
})
