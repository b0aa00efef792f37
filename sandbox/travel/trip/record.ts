/*
 * Turns a catalogue trip into the record of its detail page, in the language of the given say
 * function. Prices, places and the sale's end come from the trip and its terms, the daily
 * programme from daysOf, and the remaining texts are the same for all trips.
 */
import type { Trip } from '@/travel/trip/service'
import { pictureAddress } from '../../pictures/address'
import type { Say } from '../../words'
import { numberOf, type Holiday } from '../catalogue'
import { daysOf } from './programme'
import { depositOf, placesLeft, soldUntil } from './terms'
import { brief, cancelRule, costs, features, goodToKnow, included, praise, procedure } from './texts'

/**
 * Matched to the reviews by position, so there must be at least as many names as entries in
 * praise.
 */
const reviewers = ['Marguerite', '海风一号木', 'Ruairi']

export const tripRecord = (trip: Holiday, say: Say): Trip => {
  // Built once and used for the number of days, the short list and the full programme, which
  // therefore agree.
  const days = daysOf(trip)
  const title = say(trip.name)
  // Several values derive from the ID. Trip 100 shows 3700 % 3000 = 700 views and skips one
  // review, as 100 % 3 is 1. The picture of its third day gets the number 102. Amounts are sent as
  // text with two decimals, so 1280 becomes 1280.00.
  return {
    title,
    vice_title: say(trip.subtitle),
    img_slide_s: trip.pictures.map(pictureAddress),
    end_time: soldUntil(trip),
    agent_name: 'Vantoro Travel',
    product_number: numberOf(trip),
    browse_num: (trip.id * 37) % 3000,
    remain_num: placesLeft(trip),
    play_ball_price: trip.price.toFixed(2),
    book_amount: depositOf(trip).toFixed(2),
    days: days.length,
    brief: say(brief),
    item_info: included.map(item => ({ item_name: say(item) })),
    hotel_info: trip.hotels.map(({ name }) => ({ hotel_name: say(name) })),
    trips_list: days.map(({ name }) => ({ trips_name: say(name) })),
    characteristic: say(features),
    comment_list: praise.slice(trip.id % 3).map(({ title: heading, content, score }, index) => ({
      user_name: reviewers[index]!,
      title: say(heading),
      score,
      content: say(content),
    })),
    trip_info: days.map(({ name, text, picture }, index) => ({
      days: index + 1,
      trip_info: `<p><b>${say(name)}</b></p><p>${say(text)}</p><img src="${pictureAddress(`${picture}-${trip.id + index}`)}" alt="">`,
    })),
    cost_explain: say(costs),
    process: say(procedure),
    reservation_explain: say(goodToKnow),
    cancel_rule: say(cancelRule),
    share_info: {
      title,
      url: `/vantoro_wap/travel/${trip.id}`,
      content: say(trip.subtitle),
      image: pictureAddress(trip.picture),
    },
  }
}
