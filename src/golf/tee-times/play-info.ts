import { stored, type Sparse } from '@/phone/storage'

/** Tee times and players, as stored for the order form. */

export interface Player {
  name: string
  /** The surname and the given name in Latin letters. */
  firstPinyin: string
  lastPinyin: string
}

interface TeeTime {
  playTeeTime: string
  /** The position in the list of tee times. */
  current: number
  playPeopleCount: number
  /** The names, joined by ",". */
  players: string
}

export interface SingleTeeTime extends TeeTime {
  names: Player[]
  player_pinyins: string[]
}

/** One of several tee times. `pinyins` has the players' surnames and given names, joined by "~#~". */
export interface TeeTimeGroup extends TeeTime {
  names: string[]
  pinyins: string[]
}

/** One tee time, or several for a group booking. */
export type PlayInfo = SingleTeeTime | TeeTimeGroup[]

export const playInfo = stored<Sparse<SingleTeeTime> | Sparse<TeeTimeGroup>[]>('playInfo', 'personal', {})

export const nameSeparator = '~#~'
