import { stored } from '@/phone/storage'

/** Tee times and players, as the page that chooses them leaves them for the order form. */

export interface Player {
  name: string
  /** The surname and the given name in Latin letters. */
  firstPinyin: string
  lastPinyin: string
}

interface TeeTime {
  playTeeTime: string
  /** Position in the list that it was chosen from. */
  current: number
  playPeopleCount: number
  /** The names, joined by ",". */
  players: string
}

export interface SingleTeeTime extends TeeTime {
  names: Player[]
  player_pinyins: string[]
}

/** One of several tee times; its players go by `pinyins`, surname and given name joined by "~#~". */
export interface TeeTimeGroup extends TeeTime {
  names: string[]
  pinyins: string[]
}

/** One tee time, or several where the plan is booked in groups. */
export type PlayInfo = SingleTeeTime | TeeTimeGroup[]

export const playInfo = stored<PlayInfo>('playInfo', 'personal', {})

export const nameSeparator = '~#~'
