import { $t } from '@/locales'
import { readJsonList } from '@/service/read-json'

export interface Party {
  rooms: number
  /** Per room. */
  adults: number
  /** Of each child: "<1", "1" to "17", or "0" until it is chosen. */
  ages: string[]
}

export interface PartyQuery {
  room_count?: string
  adults?: string
  children_num?: string
  /** The ages, joined by commas. */
  children?: string
  /** The ages as JSON text. */
  addedChildrens?: string
}

const readAges = ({ addedChildrens, children = '' }: PartyQuery) =>
  addedChildrens === undefined ? children.split(',').filter(Boolean) : readJsonList(addedChildrens).map(String)

export const partyOf = (query: PartyQuery, defaultAdults = 1): Party => ({
  rooms: Number(query.room_count) || 1,
  adults: Number(query.adults) || defaultAdults,
  ages: readAges(query),
})

export const guestsIn = ({ rooms, adults, ages }: Party) => rooms * adults + ages.length

export const partyQuery = ({ rooms, adults, ages }: Party) => ({
  room_count: rooms,
  adults,
  children: ages.join(),
  children_num: ages.length,
  addedChildrens: JSON.stringify(ages),
})

/** Numbers stay beside their words. */
export const partyText = ({ rooms, adults, ages }: Party) =>
  [$t('roomCount', rooms), $t('adultCount', adults), $t('childCount', ages.length)]
    .map(part => part.replaceAll(' ', '\u00a0'))
    .join('\u00a0· ')

const youngest = '<1'
export const agesToChoose = [youngest, ...Array.from({ length: 17 }, (_, age) => String(age + 1))]
/** Until an age is chosen, the youngest is shown. */
export const shownAge = (age: string) => (agesToChoose.includes(age) ? age : youngest)

/** Added children have no age yet; the last child is removed first. */
export const withChildren = (party: Party, count: number): Party => ({
  ...party,
  ages: Array.from({ length: count }, (_, child) => party.ages[child] ?? '0'),
})
