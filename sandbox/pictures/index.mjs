import { seededRandom } from '../random.mjs'
import { golf } from './golf.mjs'
import { hotel } from './hotel.mjs'
import { room } from './room.mjs'
import { pistes } from './pistes.mjs'
import { ski } from './ski.mjs'
import { town } from './town.mjs'
import { food } from './food.mjs'
import { car } from './car.mjs'
import { membership } from './membership.mjs'
import { goods, goodsShown } from './goods.mjs'
import { mall } from './mall.mjs'
import { portrait } from './portrait.mjs'
import { map, plan } from './plan.mjs'

const kinds = {
  'golf-sea': random => golf('sea', random),
  'golf-forest': random => golf('forest', random),
  'golf-desert': random => golf('desert', random),
  'golf-mountain': random => golf('mountain', random),
  hotel,
  room,
  ski,
  pistes,
  town,
  food,
  car,
  'car-saloon': random => car(random, 'saloon'),
  'car-offroad': random => car(random, 'offroad'),
  'car-van': random => car(random, 'van'),
  goods,
  membership,
  mall,
  portrait,
  map,
  plan,
}

export const pictureKinds = Object.keys(kinds)

/**
 * An SVG drawing below 12 KB, always the same for the same kind and seed. Show it in an <img>: inlined into a page, its
 * ids would clash with those of other drawings.
 */
export const picture = (kind, seed = 1) => kinds[kind](seededRandom(kind + seed))

export { goodsShown }
