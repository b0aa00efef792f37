import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'

/** Who stays. Adults are counted for one room. */
export interface Party {
  rooms: number
  adults: number
  /** One for each child: "<1" or "1" to "17"; "0" while nobody has told it. */
  ages: string[]
}

/** As pages hand it on. */
export interface PartyQuery {
  room_count?: string
  adults?: string
  children_num?: string
  /** The ages, joined by commas. */
  children?: string
  /** The same as JSON text. */
  addedChildrens?: string
}

const readAges = ({ addedChildrens: text, children = '' }: PartyQuery) => {
  if (text === undefined) return children.split(',').filter(Boolean)
  try {
    const ages: unknown = JSON.parse(text)
    return Array.isArray(ages) ? ages.map(String) : []
  } catch {
    return []
  }
}

/** `adults` is the number where the query does not tell it. */
export const partyOf = (query: PartyQuery, adults = 1): Party => ({
  rooms: Number(query.room_count) || 1,
  adults: Number(query.adults) || adults,
  ages: readAges(query),
})

export const partyQuery = ({ rooms, adults, ages }: Party) => ({
  room_count: rooms,
  adults,
  children: ages.join(),
  children_num: ages.length,
  addedChildrens: JSON.stringify(ages),
})

export const partyText = ({ rooms, adults, ages }: Party) =>
  [
    phrase(rooms, $t('room', rooms)),
    phrase(adults, $t('OfTheAdult', adults)),
    phrase(ages.length, $t('childCount', ages.length)),
  ].join(' · ')

const youngest = '<1'
export const agesToChoose = [youngest, ...Array.from({ length: 17 }, (_, age) => String(age + 1))]
/** An age that nobody has told shows as the youngest. */
export const shownAge = (age: string) => (agesToChoose.includes(age) ? age : youngest)

/** Whoever is added has no age yet, and the last goes first. */
export const withChildren = (party: Party, count: number): Party => ({
  ...party,
  ages: Array.from({ length: count }, (_, child) => party.ages[child] ?? '0'),
})
