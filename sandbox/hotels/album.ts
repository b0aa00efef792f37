/*
 * Builds a hotel's photo album from generated picture addresses, grouped under four tags. The
 * pictures of each tag are gathered first, then used both for the counters and for the flat image
 * list, so the two agree.
 */
import type { HotelPhotos } from '@/hotels/hotel'
import { pictureAddress } from '../pictures/address'
import type { PictureKind } from '../pictures/index.mjs'
import { seededRandom } from '../random.mjs'
import type { Say, Words } from '../words'
import type { Hotel } from './hotels'
import { roomsOf } from './rooms'

const tags: { code: string; name: Words; kind: PictureKind }[] = [
  { code: 'outside', name: ['The hotel', '酒店外观', 'Das Hotel', '外観', '외관'], kind: 'hotel' },
  { code: 'rooms', name: ['Rooms', '客房', 'Zimmer', '客室', '객실'], kind: 'room' },
  { code: 'food', name: ['Food and drink', '餐饮', 'Essen und Trinken', 'お食事', '식음료'], kind: 'food' },
  { code: 'around', name: ['Around the hotel', '周边环境', 'Umgebung', '周辺', '주변'], kind: 'town' },
]

/**
 * Room pictures are seeded by room id, one per room. Other kinds start at the hotel id and go up
 * in steps of 13: hotel 3 gets hotel-3, hotel-16 and so on, the first being the main picture in
 * its record.
 */
const picturesOf = (hotel: Hotel, kind: PictureKind) => {
  const seeds =
    kind === 'room'
      ? roomsOf(hotel).map(({ id }) => id)
      : Array.from(
          { length: seededRandom(`album ${kind} ${hotel.id}`).whole(1, 5) },
          (_, index) => hotel.id + index * 13,
        )
  return seeds.map(seed => pictureAddress(`${kind}-${seed}`))
}

export const albumOf = (hotel: Hotel, say: Say): HotelPhotos => {
  const groups = tags.map(tag => ({ ...tag, pictures: picturesOf(hotel, tag.kind) }))
  return {
    tag_list: groups.map(({ code, name, pictures }) => ({ code, tag_name: say(name), counter: pictures.length })),
    img_list: groups.flatMap(({ code, pictures }) => pictures.map(img_url => ({ tag: code, img_url }))),
  }
}
