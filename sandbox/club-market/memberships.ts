/*
 * Builds the memberships on sale from the golf courses when the module loads. Each chosen club
 * gets two memberships of different kinds, and each membership up to three price plans, with
 * random draws seeded by their ids. plan.stock is only the starting number; what remains is
 * counted from the orders elsewhere. A plan's id contains its membership's id, which lets offerOf
 * find both from the price id alone.
 */
import { payModes } from '@/club-market/service'
import { clubs as clubNames } from '../golf/clubs'
import { courses, type Course } from '../golf/courses'
import { convert } from '../money'
import { seededRandom } from '../random.mjs'
import { searchText } from '../search-text'
import type { Words } from '../words'
import { brands, type Brand } from './brands'
import { kinds, type Kind } from './kinds'

export interface Membership {
  id: number
  club: Course
  kind: Kind
  name: Words
  brand?: Brand
  plans: Plan[]
  /** Sold by a member, not by the club. */
  used: boolean
}

/** A price plan, in the club's currency. */
export interface Plan {
  id: number
  term: Term
  price: number
  payMode: number
  stock: number
}

interface Term {
  name: Words
  share: number
}
/**
 * The position here is the last digit of a plan's id, so plan 111 is the ten-year term of
 * membership 11.
 */
const terms: Term[] = [
  { name: ['For life', '终身', 'Auf Lebenszeit', '終身', '평생'], share: 1 },
  { name: ['Ten years', '10 年', 'Zehn Jahre', '10年', '10년'], share: 0.6 },
  { name: ['Three years', '3 年', 'Drei Jahre', '3年', '3년'], share: 0.25 },
]

/** The clubs with the smallest ids are the best known. */
const fameOf = ({ id, standing }: Course) => (id < 100 ? 2 - id / 100 : standing)

/** Twelve countries, with more clubs in China. */
const countries = ['CN', 'JP', 'KR', 'TH', 'VN', 'MY', 'ES', 'PT', 'GB', 'US', 'AU', 'AE']
/**
 * filter returns a new array, so sort leaves the shared courses in their order. A club's place in
 * the result decides its membership ids.
 */
const clubs = countries.flatMap(code =>
  courses
    .filter(({ country }) => country.code === code)
    .sort((one, other) => fameOf(other) - fameOf(one))
    .slice(0, code === 'CN' ? 12 : 5),
)

/** Rounds to two significant digits. */
const roundPrice = (price: number) => {
  // 1,234,567 has a step of 100,000 and becomes 1,200,000. Below 100 the step is 1, which gives a
  // whole number.
  const step = 10 ** Math.max(0, Math.floor(Math.log10(price)) - 1)
  return Math.round(price / step) * step
}

const depositFrom = 100_000

const planOf = ({ standing, country }: Course, kind: Kind, id: number, place: number): Plan => {
  // The draws are taken in sequence, so adding or moving one changes those after it.
  const { whole, chance } = seededRandom(`plan ${id}`)
  const term = terms[place]!
  // At standing 0.5 an individual plan for life costs 40,000 + 360,000 * 0.25 = 130,000 yuan and
  // takes a deposit. Three years cost a quarter of that, 32,500, and are paid in full.
  const yuan = (40_000 + 360_000 * standing ** 2) * kind.factor * term.share
  // Only weekday plans may be paid at the club, and this choice goes before the deposit rule.
  const later = kind.id === 4 && chance(0.3)
  return {
    id,
    term,
    price: roundPrice(convert(yuan, 'CNY', country.currency)),
    payMode: later ? payModes.later : yuan > depositFrom ? payModes.deposit : 1,
    stock: chance(0.15) ? 0 : whole(kind.minQuantity * 2, kind.minQuantity * 12),
  }
}

/** Without words like "Golf Club". */
const shortName = ({ id, town, name }: Course) =>
  clubNames[town.id]?.find(([, , own], position) => (own ?? town.id * 10 + position + 1) === id) ?? name

const membershipOf = (club: Course, place: number, kind: Kind, nth: number): Membership => {
  // Place 5 gives 11 and 12. The first membership of a club thus has an odd id, which marketFront
  // relies on.
  const id = place * 2 + nth + 1
  const { whole, chance } = seededRandom(`membership ${id}`)
  // Plans start at the term for life or at ten years. The upper bound of their number shrinks with
  // it, so that they don't run past the end of terms.
  const first = chance(0.5) ? 0 : 1
  const [en, zh] = shortName(club)
  return {
    id,
    club,
    kind,
    name: kind.name.map((word, language) => `${language === 1 ? zh : en}\u00a0· ${word}`) as unknown as Words,
    brand: brands[club.id % 7],
    plans: Array.from({ length: whole(1, 3 - first) }, (_, at) => planOf(club, kind, id * 10 + first + at, first + at)),
    used: chance(0.2),
  }
}

/** Each club sells two kinds of memberships. */
export const memberships = clubs.flatMap((club, place) =>
  [kinds[place % 4]!, kinds[(place + 1 + (place % 3)) % 4]!].map((kind, nth) => membershipOf(club, place, kind, nth)),
)

const byId = new Map(memberships.map(membership => [membership.id, membership]))
export const membershipOfId = (id: number | string) => byId.get(Number(id))

/**
 * Price id 111 leads to membership 11, where the plan is matched by its full id. An id that is
 * unknown or not a number gives undefined.
 */
export const offerOf = (priceId: number | string) => {
  const membership = membershipOfId(Math.floor(Number(priceId) / 10))
  const plan = membership?.plans.find(({ id }) => id === Number(priceId))
  return membership && plan ? { membership, plan } : undefined
}
export type Offer = NonNullable<ReturnType<typeof offerOf>>

/** The text that the search matches. */
export const membershipTexts = memberships.map(membership => ({
  membership,
  text: searchText([membership.name, membership.club.town.name, membership.club.region.name]),
}))
