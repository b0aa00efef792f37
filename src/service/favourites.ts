import { shallowReactive } from 'vue'
import { listen } from '@/phone/events'
import { is, type Flag } from './flags'
import { successOrShowFault } from './success-or-fault'
import { hotelFields, type HotelFields } from './hotel-fields'
import { $classHeader, createAsk, type Answer, type Outcome } from './requests'
import { $isLogin } from './sign-in'

/** What the service calls the kinds of things that can be favourites. */
export type FavouriteKind = 'COURSE' | 'HOTEL' | 'SKIING'

/** Makes something a favourite (1) or no longer (0). */
interface Mark {
  is_collection: 0 | 1
  collection_id: string | number
  collection_type: FavouriteKind
}

export interface FavouriteCommands {
  UPDATE_COLLECTION_STATUS: { sends: Mark; answers: Answer }
  /** Hotels have a service of their own. */
  HTOTEL_ISCOLLECT: { sends: Mark & HotelFields; answers: Outcome }
}
const ask = createAsk<FavouriteCommands>()

/** What the service said last of each thing, so that no two pages ever differ. */
const favourites = shallowReactive(new Map<string, boolean>())
listen('sessionEnded', () => favourites.clear())

export const isFavourite = (kind: FavouriteKind, id: number | string) => favourites.get(`${kind} ${id}`) ?? false
export const noteFavourite = (kind: FavouriteKind, id: number | string, mark: Flag) => {
  favourites.set(`${kind} ${id}`, is(mark, 1))
}

const send = (mark: Mark): Promise<Outcome> =>
  mark.collection_type === 'HOTEL'
    ? ask('HTOTEL_ISCOLLECT', { ...mark, ...hotelFields() }, { header: $classHeader() })
    : ask('UPDATE_COLLECTION_STATUS', mark)

/** Marks a thing, or takes the mark away, once the service has agreed. Only members have favourites. */
export const toggleFavourite = async (kind: FavouriteKind, id: number | string) => {
  if (!$isLogin()) return
  const wanted = isFavourite(kind, id) ? 0 : 1
  const asked = send({ is_collection: wanted, collection_id: id, collection_type: kind })
  if (await successOrShowFault(asked)) noteFavourite(kind, id, wanted)
}
