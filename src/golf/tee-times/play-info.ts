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

export const playersIn = (info: PlayInfo | '') => {
  if (!info) return 0
  return Array.isArray(info) ? info.reduce((count, group) => count + group.playPeopleCount, 0) : info.playPeopleCount
}

/** Who starts when, but for their names. */
export const startsIn = (info: PlayInfo | '') =>
  [info || []]
    .flat()
    .map(({ playTeeTime, playPeopleCount }) => `${playTeeTime} ${playPeopleCount}`)
    .join()

/** The players' names as people read them, in whichever form they were given. */
export const namesIn = (time: SingleTeeTime | TeeTimeGroup) => {
  const inLatin = 'pinyins' in time ? time.pinyins : time.player_pinyins
  return time.names
    .map((player, place) => {
      const name = typeof player === 'string' ? player : player.name
      return name || inLatin[place]!.replace(nameSeparator, ' ').trim()
    })
    .filter(Boolean)
}
