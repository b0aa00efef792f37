import { continents, type Country, type Region, type Town } from '../places'
import { dice } from '../pictures/pen.mjs'
import type { Words } from '../words'
import { clubs, type ClubName } from './clubs'
import { examples } from './examples'
import { fullName } from './full-name'

export interface Course {
  id: number
  name: Words
  town: Town
  region: Region
  country: Country
  /** Nothing where nobody has measured it yet. */
  position?: { latitude: number; longitude: number }
  /** From 0, modest, to 1, among the best: prices and praise follow it. */
  standing: number
  /** 0 for a course that nobody has reviewed. */
  score: number
  reviews: number
  /** How many there are, and the seed of the first. */
  pictures: number
  cover: number
  filmed: boolean
  /** How many different plans it sells on an ordinary day. */
  offers: number
  /** For how many days ahead. */
  daysOnSale: number
  /** 0 for Sunday. */
  closedOn?: number
  closedFor?: number
  fullFor?: number
  /** Whether it also tells its prices in its own currency. */
  localPrices: boolean
  /** Whether the prepaid card makes it cheaper. */
  cardPartner: boolean
}

const metresPerDegree = 111_320

/** Some kilometres from the middle of the town, so that no two courses coincide. */
const placeNear = ({ latitude, longitude }: Town, position: number) => {
  const angle = position * 2.4 + latitude
  const distance = 1500 + position * 1100
  const north = (Math.cos(angle) * distance) / metresPerDegree
  const east = (Math.sin(angle) * distance) / metresPerDegree / Math.cos((latitude * Math.PI) / 180)
  return { latitude: Number((latitude + north).toFixed(5)), longitude: Number((longitude + east).toFixed(5)) }
}

const build = (country: Country, region: Region, town: Town, club: ClubName, position: number): Course => {
  const id = club[2] ?? town.id * 10 + position + 1
  const { between, whole, pick, chance } = dice(`course ${id}`)
  const standing = between(0, 1)
  const reviewed = !chance(0.07)
  return {
    id,
    name: fullName(club, country.code, town.land, id),
    town,
    region,
    country,
    position: chance(0.03) ? undefined : placeNear(town, position),
    standing,
    score: reviewed ? Number((3.5 + standing * 1.1 + between(0, 0.4)).toFixed(1)) : 0,
    reviews: reviewed ? Math.ceil(between(1, 25) ** 2) : 0,
    pictures: chance(0.04) ? 0 : whole(1, 8),
    cover: id,
    filmed: chance(0.06),
    offers: whole(2, 6),
    daysOnSale: pick([30, 60, 90, 120]),
    closedOn: chance(0.15) ? 1 : undefined,
    localPrices: country.code !== 'CN' && chance(0.5),
    cardPartner: chance(0.4),
    ...examples[id],
  }
}

export const courses = continents
  .flatMap(part => part.countries)
  .flatMap(country =>
    country.regions.flatMap(region =>
      region.towns.flatMap(town =>
        (clubs[town.id] ?? []).map((club, position) => build(country, region, town, club, position)),
      ),
    ),
  )

const byId = new Map(courses.map(course => [course.id, course]))
export const courseOf = (id: number | string) => byId.get(Number(id))
