import { nameSeparator, type PlayInfo, type SingleTeeTime, type TeeTimeGroup } from './play-info'

export const playersIn = (info: PlayInfo | '') => {
  if (!info) return 0
  return Array.isArray(info) ? info.reduce((count, group) => count + group.playPeopleCount, 0) : info.playPeopleCount
}

/** The tee times and numbers of players as a text, to compare them. */
export const startsIn = (info: PlayInfo | '') =>
  [info || []]
    .flat()
    .map(({ playTeeTime, playPeopleCount }) => `${playTeeTime} ${playPeopleCount}`)
    .join()

/** The players' names, or those in Latin letters if there are no others. */
export const namesIn = (time: SingleTeeTime | TeeTimeGroup) => {
  const inLatin = 'pinyins' in time ? time.pinyins : time.player_pinyins
  return time.names
    .map((player, index) => {
      const name = typeof player === 'string' ? player : player.name
      return name || (inLatin[index] ?? '').replace(nameSeparator, ' ').trim()
    })
    .filter(Boolean)
}
