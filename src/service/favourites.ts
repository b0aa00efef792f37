/*
 * Holds the known favourites in one reactive map and changes them at the service. `noteFavourite`
 * fills the map, `isFavourite` reads it, and `toggleFavourite` sends the opposite of the known
 * state and notes it after an outcome has come back. The map is emptied when the session ends, so
 * one member's marks don't show for the next.
 */
import { shallowReactive } from 'vue'
import { listen } from '@/phone/events'
import { is, type Flag } from './flags'
import { hotelFields, type HotelFields } from './hotel-fields'
import { createChange } from './change'
import type { Answer, Outcome } from './requests'
import { $isLogin } from './sign-in'

export type FavouriteKind = 'COURSE' | 'HOTEL' | 'SKIING'

interface FavouriteChange {
  /** 1 adds the favourite, 0 removes it. */
  is_collection: 0 | 1
  collection_id: string | number
  collection_type: FavouriteKind
}

export interface FavouriteCommands {
  UPDATE_COLLECTION_STATUS: { sends: FavouriteChange; answers: Answer }
  /** The hotel API's command. */
  HTOTEL_ISCOLLECT: { sends: FavouriteChange & HotelFields; answers: Outcome }
}
export const changeFavourites = createChange<FavouriteCommands>({
  UPDATE_COLLECTION_STATUS: 'sets',
  HTOTEL_ISCOLLECT: 'sets',
})

/** The latest state of each favourite, shared so that all pages show the same. */
const favourites = shallowReactive(new Map<string, boolean>())
listen('sessionEnded', () => favourites.clear())

/**
 * A favourite that was never noted counts as not set, so toggling it sends 1. The key is text, so
 * the IDs 5 and "5" meet in the same entry.
 */
export const isFavourite = (kind: FavouriteKind, id: number | string) => favourites.get(`${kind} ${id}`) ?? false
/**
 * Without a mark, the favourite is noted as not set.
 */
export const noteFavourite = (kind: FavouriteKind, id: number | string, mark?: Flag) => {
  favourites.set(`${kind} ${id}`, is(mark, 1))
}

const send = (wanted: FavouriteChange): Promise<Outcome | undefined> => {
  const { collection_type: kind, collection_id } = wanted
  // Hotels have a command of their own, which also needs the hotel fields. The other kinds share
  // one command, so their ID includes the kind: "COURSE 5" and "SKIING 5" stay apart.
  return kind === 'HOTEL'
    ? changeFavourites('HTOTEL_ISCOLLECT', { id: collection_id })({ ...wanted, ...hotelFields() })
    : changeFavourites('UPDATE_COLLECTION_STATUS', { id: [kind, collection_id].join(' ') })(wanted)
}

/** Changes the heart once the service has confirmed. Guests are offered to sign in. */
export const toggleFavourite = async (kind: FavouriteKind, id: number | string) => {
  if (!$isLogin()) return
  const wanted = isFavourite(kind, id) ? 0 : 1
  if (await send({ is_collection: wanted, collection_id: id, collection_type: kind })) noteFavourite(kind, id, wanted)
}
