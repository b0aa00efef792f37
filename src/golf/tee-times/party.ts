import { nameSeparator, type Player, type PlayInfo, type SingleTeeTime, type TeeTimeGroup } from './play-info'

/** Players who start together, while they are being chosen. */
export interface Party {
  /** The position of their tee time among those on offer. */
  slot?: number
  players: Player[]
}

const nobody = (): Player => ({ name: '', firstPinyin: '', lastPinyin: '' })

/** The first ones stay. */
export const resized = (players: Player[], count: number) =>
  Array.from({ length: count }, (_, place) => players[place] ?? nobody())

const partyOf = ({ current: slot, names, pinyins }: TeeTimeGroup): Party => ({
  slot,
  players: pinyins.map((inLatin, place) => {
    const [firstPinyin = '', lastPinyin = ''] = inLatin.split(nameSeparator)
    return { name: names[place] ?? '', firstPinyin, lastPinyin }
  }),
})

export const partiesIn = (info: PlayInfo): Party[] =>
  Array.isArray(info) ? info.map(partyOf) : [{ slot: info.current, players: info.names }]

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

/** Some plans want every player's name, in Latin letters; for the others one is enough. */
export const isComplete = (parties: Party[], times: string[], wantsLatin: boolean) => {
  const players = parties.flatMap(party => party.players)
  return (
    parties.every(({ slot }) => slot !== undefined && times[slot]) &&
    (wantsLatin
      ? players.every(({ firstPinyin, lastPinyin }) => firstPinyin && lastPinyin)
      : players.some(({ name }) => name.trim()))
  )
}
