/*
 * Finds a viewed hotel by its type and ID and shapes it into an entry with picture, score and
 * number of reviews.
 */
import type { ViewedItem } from '@/home/service'
import { pictureAddress } from '../pictures/address'
import { ratingOf } from '../reviews/generated'
import type { Say } from '../words'
import { hotelOf } from './hotels'

/** The home tab's entry for "HOTEL 12"; undefined for other types. */
export const viewedHotel = (thing: string, say: Say): ViewedItem | undefined => {
  // The defaults keep both parts strings even if the text has no space.
  const [type = '', id = ''] = thing.split(' ')
  const hotel = type === 'HOTEL' && hotelOf(id)
  if (!hotel) return
  const img = pictureAddress(`hotel-${hotel.id}`)
  return { type, id: hotel.id, name: say(hotel.name), img, score: hotel.score, review_num: ratingOf('hotel', id).count }
}
