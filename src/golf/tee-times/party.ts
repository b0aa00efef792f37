import type { Sparse } from '@/phone/storage'
import { nameSeparator, playInfo, type Player, type PlayInfo, type SingleTeeTime, type TeeTimeGroup } from './play-info'
import { playersIn } from './players'

/** Players who start together, as entered on the page. */
export interface Party {
  /** The position of their tee time in the list. */
  slot?: number
  players: Player[]
}

const newPlayer = (): Player => ({ name: '', firstPinyin: '', lastPinyin: '' })

/** Keeps the first players. */
export const resized = (players: Player[], count: number) =>
  Array.from({ length: count }, (_, index) => players[index] ?? newPlayer())

const partyOf = ({ current: slot, names, pinyins }: TeeTimeGroup): Party => ({
  slot,
  players: pinyins.map((inLatin, index) => {
    const [firstPinyin = '', lastPinyin = ''] = inLatin.split(nameSeparator)
    return { name: names[index] ?? '', firstPinyin, lastPinyin }
  }),
})

export const partiesIn = (info: PlayInfo): Party[] =>
  Array.isArray(info) ? info.map(partyOf) : [{ slot: info.current, players: info.names }]

const noTime = { playTeeTime: '', current: -1, playPeopleCount: 0, players: '' }
const wholeTime = ({ names = [], ...stored }: Sparse<SingleTeeTime>): SingleTeeTime => {
  const time = { ...noTime, player_pinyins: [], ...stored }
  const players = names.map(player => ({ ...newPlayer(), ...player }))
  return { ...time, names: resized(players, time.playPeopleCount) }
}
const wholeGroup = (stored: Sparse<TeeTimeGroup>): TeeTimeGroup => ({ ...noTime, names: [], pinyins: [], ...stored })

/** The stored tee times, completed if fields are missing. Empty without players. */
export const chosenTeeTimes = (): PlayInfo | '' => {
  const stored = playInfo.get() || {}
  const info = Array.isArray(stored) ? stored.map(wholeGroup) : wholeTime(stored)
  return playersIn(info) ? info : ''
}

const inLatin = ({ firstPinyin, lastPinyin }: Player) => firstPinyin + nameSeparator + lastPinyin

const timeOf = ({ slot, players }: Party, times: string[]) => ({
  playTeeTime: times[slot!]!,
  current: slot!,
  playPeopleCount: players.length,
})

export const singleTeeTime = (party: Party, times: string[]): SingleTeeTime => ({
  ...timeOf(party, times),
  players: party.players.map(({ name }) => name).join(),
  names: party.players,
  player_pinyins: party.players.map(inLatin),
})

export const teeTimeGroup = (party: Party, times: string[]): TeeTimeGroup => ({
  ...timeOf(party, times),
  players: party.players.map(({ name, firstPinyin, lastPinyin }) => `${name}(${firstPinyin},${lastPinyin})`).join(),
  names: party.players.map(({ name }) => name),
  pinyins: party.players.map(inLatin),
})

/** Some plans need the names of all players in Latin letters; for the others, one name is enough. */
export const isComplete = (parties: Party[], times: string[], wantsLatin: boolean) => {
  const players = parties.flatMap(party => party.players)
  return (
    parties.every(({ slot }) => slot !== undefined && times[slot]) &&
    (wantsLatin
      ? players.every(({ firstPinyin, lastPinyin }) => firstPinyin && lastPinyin)
      : players.some(({ name }) => name.trim()))
  )
}
